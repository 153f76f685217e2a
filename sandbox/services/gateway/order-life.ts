import type { Guest } from './guest';
import { isPlaced, statusAt, totalOf, type OrderRecord, type Timeline } from './records';

const MINUTE = 60_000;

type Step = readonly [status: string, milliseconds: number];

const from = (now: number, steps: readonly Step[]): Timeline =>
  steps.map(([status, milliseconds]) => ({ status, at: now + milliseconds }));

const PLACING: readonly Step[] = [
  ['PAYMENT_REQUESTED', 0],
  ['PAYMENT_SUCCESSFUL', 400],
  ['INSERT_REQUESTED', 700],
];
/** From the payment until the till has the order or refuses it. */
export const PLACING_MS = 1000;

/** From the payment to the till, or to where it fails. */
export function placingRoad(now: number, failure?: string): Timeline {
  const isPaid = !failure || failure === 'INSERT_ERROR';
  const last: Step = [failure ?? 'INSERT_SUCCESSFUL', PLACING_MS];
  return from(now, [...(isPaid ? PLACING : PLACING.slice(0, 1)), last]);
}

const DELIVERY: readonly Step[] = [
  ['ORDER_CREATED', 0],
  ['DRIVER_ASSIGNED', 2 * MINUTE],
  ['DRIVER_STARTING', 3 * MINUTE],
  ['DRIVER_AT_STORE', 8 * MINUTE],
  ['ORDER_PICKED_UP', 12 * MINUTE],
  ['DRIVER_AT_CUSTOMER', 22 * MINUTE],
  ['ORDER_DROPPED_OFF', 24 * MINUTE],
];
const DELIVERY_ENDS = /^ORDER_(ABANDONED|CANCELLED|DROPPED_OFF|ERROR|TIMEOUT)$/;

/** Postal codes where the delivery ends badly once a driver is on the way, and how. */
const FAILED_DELIVERIES: Record<string, string> = {
  '90001': 'ORDER_CANCELLED',
  '90002': 'ORDER_TIMEOUT',
  '90003': 'ORDER_ERROR',
  '90004': 'ORDER_ABANDONED',
};

export function deliveryRoad(zip: unknown, now: number): Timeline {
  const failure = FAILED_DELIVERIES[String(zip)];
  return from(now, failure ? [...DELIVERY.slice(0, 3), [failure, 5 * MINUTE]] : DELIVERY);
}

const GIVEN_BACK = /^REFUND_(REQUESTED|SUCCESSFUL)$/;

/** Why the guest can't have the money back now. */
export function refundRefusal(order: OrderRecord, now: number): string | null {
  if (!isPlaced(order, now)) return 'INVALID_ORDER_STATUS';
  if (GIVEN_BACK.test(statusAt(order.timeline, now))) return 'ALREADY_REFUNDED';
  const { delivery } = order;
  const isOnTheWay = delivery && !DELIVERY_ENDS.test(statusAt(delivery.timeline, now));
  return isOnTheWay ? 'ORDER_BEING_DELIVERED' : null;
}

/** Nothing can be given back to this card. */
const NO_REFUND_CARD = '0259';

/** The restaurant gives the money back, and the points go the other way. False when there is none. */
export function refund(order: OrderRecord, guest: Guest, now: number): boolean {
  if (!isPlaced(order, now) || GIVEN_BACK.test(statusAt(order.timeline, now))) return false;
  const isPossible = order.payment?.ccLast4 !== NO_REFUND_CARD;
  order.timeline = from(now, [
    ['REFUND_REQUESTED', 0],
    [isPossible ? 'REFUND_SUCCESSFUL' : 'REFUND_ERROR', 500],
  ]);
  if (!isPossible) return true;
  if (order.giftCardId) guest.chargeGiftCard(order.giftCardId, -totalOf(order));
  guest.book({
    channel: 'SUPPORT',
    pointsEarned: order.pointsUsed,
    pointsDeducted: order.pointsEarned + order.bonusPointsEarned,
    additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
  });
  return true;
}

/** For tests: puts an order straight into a status. */
export function forceStatus(order: OrderRecord, status: string, now: number): void {
  const timeline = /^(ORDER|DRIVER|QUOTE)_/.test(status) && order.delivery ? order.delivery : order;
  timeline.timeline = [{ status, at: now }];
}
