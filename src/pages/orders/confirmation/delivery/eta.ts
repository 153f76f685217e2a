import { useEffect, useState } from 'react';

import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { DeliveryStatus } from '@/state/order/statuses';
import { formatDistanceToNow } from '@/utils/intl/format-date';

interface Arrival {
  arrivalTime?: string | null;
  beforeTime?: string | null;
}

const REFRESH_INTERVAL_MS = 60_000;

const FAILURES: readonly unknown[] = [
  DeliveryStatus.QUOTE_ERROR,
  DeliveryStatus.QUOTE_UNAVAILABLE,
  DeliveryStatus.ORDER_ABANDONED,
  DeliveryStatus.ORDER_CANCELLED,
  DeliveryStatus.ORDER_ERROR,
  DeliveryStatus.ORDER_TIMEOUT,
];

/** Nobody comes any more, though the delivery keeps the time that was promised. */
export const hasFailed = (status: DeliveryStatus | null | undefined): boolean =>
  FAILURES.includes(status);

/**
 * When the food will be there, in milliseconds; the later of two promises, until the courier has it
 * and the first one counts. Undefined when nobody can say.
 */
export function getArrival(
  status: DeliveryStatus | null | undefined,
  { arrivalTime, beforeTime }: Arrival = {},
  now = Date.now(),
): number | undefined {
  if (!status || !arrivalTime || !beforeTime) return undefined;
  const arrival = Date.parse(arrivalTime);
  const time =
    status === DeliveryStatus.ORDER_PICKED_UP ? arrival : Math.max(arrival, Date.parse(beforeTime));
  return time >= now ? time : undefined;
}

/** The time that is left, in words that stay true. */
export function useEtaCounter(
  status: DeliveryStatus | null | undefined,
  dropoff: Arrival | null | undefined,
): string {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), REFRESH_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
  if (status === DeliveryStatus.ORDER_DROPPED_OFF) return formatMessage({ id: 'delivered' });
  const arrival = getArrival(status, dropoff ?? {}, now);
  return arrival ? formatDistanceToNow(arrival, language) : formatMessage({ id: 'calculatingEta' });
}
