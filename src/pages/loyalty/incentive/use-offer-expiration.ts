import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

/** What never ends has its end in that year. */
const NEVER = '9999';

/** Gives what says until when an offer can be had, unless it has no end or its caller hides it. */
export function useOfferExpiration() {
  const formatMessage = useFormatMessage();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_OFFER_EXPIRATION_DISPLAY);
  return (endDate: unknown, isHidden = false): string | undefined => {
    if (!isEnabled || isHidden || typeof endDate !== 'string') return undefined;
    // A day without a time is that day on the guest's calendar.
    const end = parseISO(endDate);
    if (!isValid(end) || endDate.startsWith(NEVER)) return undefined;
    return formatMessage({ id: 'offerExpires' }, { date: format(end, 'MM/dd/yy') });
  };
}
