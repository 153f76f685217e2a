import type { MessageId } from '@/state/intl/format-message';
import { DeliveryStatus } from '@/state/order/statuses';

/** How much of the way a delivery has behind it; one that hasn't begun or has failed has none. */
export const STATUS_PERCENTS: Readonly<Partial<Record<DeliveryStatus, number>>> = {
  [DeliveryStatus.QUOTE_SUCCESSFUL]: 10,
  [DeliveryStatus.ORDER_CREATED]: 33,
  [DeliveryStatus.DRIVER_ASSIGNED]: 33,
  [DeliveryStatus.DRIVER_UNASSIGNED]: 33,
  [DeliveryStatus.DRIVER_STARTING]: 33,
  [DeliveryStatus.DRIVER_AT_STORE]: 50,
  [DeliveryStatus.ORDER_PICKED_UP]: 66.7,
  [DeliveryStatus.DRIVER_AT_CUSTOMER]: 83.3,
  [DeliveryStatus.ORDER_DROPPED_OFF]: 100,
};

export const STATUS_MESSAGES = {
  [DeliveryStatus.QUOTE_SUCCESSFUL]: 'deliveryStatusQuoteSuccessful',
  [DeliveryStatus.QUOTE_ERROR]: 'deliveryStatusQuoteError',
  [DeliveryStatus.QUOTE_REQUESTED]: 'deliveryStatusQuoteRequested',
  [DeliveryStatus.QUOTE_UNAVAILABLE]: 'deliveryStatusQuoteUnavailable',
  [DeliveryStatus.ORDER_CREATED]: 'deliveryStatusOrderCreated',
  [DeliveryStatus.DRIVER_ASSIGNED]: 'deliveryStatusDriverAssigned',
  [DeliveryStatus.DRIVER_UNASSIGNED]: 'deliveryStatusDriverUnassigned',
  [DeliveryStatus.DRIVER_STARTING]: 'deliveryStatusDriverStarting',
  [DeliveryStatus.DRIVER_AT_STORE]: 'deliveryStatusDriverAtStore',
  [DeliveryStatus.ORDER_PICKED_UP]: 'deliveryStatusOrderPickedUp',
  [DeliveryStatus.DRIVER_AT_CUSTOMER]: 'deliveryStatusDriverAtCustomer',
  [DeliveryStatus.ORDER_DROPPED_OFF]: 'deliveryStatusOrderDroppedOff',
  [DeliveryStatus.ORDER_ABANDONED]: 'deliveryStatusOrderAbandoned',
  [DeliveryStatus.ORDER_CANCELLED]: 'deliveryStatusOrderCancelled',
  [DeliveryStatus.ORDER_ERROR]: 'deliveryStatusOrderError',
  [DeliveryStatus.ORDER_TIMEOUT]: 'deliveryStatusOrderTimeout',
} as const satisfies Record<DeliveryStatus, MessageId>;

const hasReached = (status: DeliveryStatus, milestone: DeliveryStatus): boolean =>
  (STATUS_PERCENTS[status] ?? 0) >= (STATUS_PERCENTS[milestone] ?? 0);

/** A delivery that has failed keeps the first heading: its message says what has happened. */
export function getDeliveryHeading({ deliveryStatus }: { deliveryStatus: DeliveryStatus }) {
  const percent = STATUS_PERCENTS[deliveryStatus] ?? 0;
  if (percent <= STATUS_PERCENTS.ORDER_CREATED!) return 'deliveryOrderPlaced';
  if (!hasReached(deliveryStatus, DeliveryStatus.ORDER_PICKED_UP)) {
    return 'deliveryOrderBeingPrepared';
  }
  return hasReached(deliveryStatus, DeliveryStatus.ORDER_DROPPED_OFF)
    ? 'deliveryDelivered'
    : 'deliveryDriverEnroute';
}

const CHECKPOINTS = [
  ['orderPlaced', DeliveryStatus.ORDER_CREATED],
  ['deliveryOrderBeingPrepared', DeliveryStatus.DRIVER_ASSIGNED],
  ['deliveryDriverEnroute', DeliveryStatus.ORDER_PICKED_UP],
  ['deliveryDelivered', DeliveryStatus.ORDER_DROPPED_OFF],
] as const;

export const getCheckpoints = (status: DeliveryStatus) =>
  CHECKPOINTS.map(([id, milestone]) => ({ id, isActive: hasReached(status, milestone) }));
