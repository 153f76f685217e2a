import { addMonths } from 'date-fns/addMonths';

import { Icon } from '@/ruv/components/icon';
import { Span } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { format } from '@/utils/intl/format-date';

import { CardText, ExpirationStrip } from './frame';

const MONTHS_AHEAD = 3;

/** The engine means the day as it is in UTC, wherever the guest is. */
export function formatLastDay(end: Date, language: string): string {
  const day = new Date(end.getUTCFullYear(), end.getUTCMonth(), end.getUTCDate());
  return format(day, language === 'fr' ? 'do MMMM' : 'MMMM do', language);
}

/** The day on which points end; empty while that is far off. */
export function formatExpirationDay(expirationDate: string, language: string, now = new Date()) {
  const end = new Date(expirationDate);
  if (Number.isNaN(end.getTime()) || end > addMonths(now, MONTHS_AHEAD)) return '';
  return formatLastDay(end, language);
}

interface Props {
  pointsToExpire: number;
  expirationDate: string;
}

export function ExpirationWarning({ pointsToExpire, expirationDate }: Props) {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const date = formatExpirationDay(expirationDate, language);
  if (!date) return null;
  const youHave = formatMessage({ id: 'youHave' });
  const points = `${pointsToExpire} ${formatMessage({ id: 'mirels' })}`;
  const expiring = formatMessage({ id: 'expiring' });
  return (
    <ExpirationStrip
      role="alert"
      aria-live="polite"
      accessible
      aria-label={[youHave, points, expiring, date].join(' ')}
    >
      <Icon variant="infoFill" size="5" aria-hidden />
      <CardText flexShrink={1} fontSize={14} lineHeight={20}>
        {youHave} <Span bold>{points}</Span> {expiring} {date}.
      </CardText>
    </ExpirationStrip>
  );
}
