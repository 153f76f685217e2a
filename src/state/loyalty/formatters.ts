import { useFormatMessage } from '@/state/intl/format-message';
import { useLocale } from '@/state/intl';

import type { IncentiveFormatters } from './day-parts';

/** How the guest's language writes what loyalty has to say. */
export function useIncentiveFormatters(): IncentiveFormatters {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  const date = new Intl.DateTimeFormat(locale, {
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
  });
  const time = new Intl.DateTimeFormat(locale, { hour: 'numeric', minute: '2-digit' });
  const dollars = new Intl.NumberFormat(locale, { useGrouping: false });
  return {
    formatMessage,
    formatDate: (moment) => date.format(moment),
    formatTime: (moment) => time.format(moment),
    formatDollars: (cents) => dollars.format(cents / 100),
  };
}
