import type { OrderFragment } from '@/generated/graphql-gateway';
import { isDelivery } from '@/state/service-mode/modes';

import type { PricedOrder, Progress } from './machine';

type Looked = Pick<OrderFragment, 'status' | 'updatedAt'> & {
  cart: Pick<OrderFragment['cart'], 'serviceMode'>;
  delivery?: { status?: string | null } | null;
};

const FAILED = /^(PRICE|VALIDATION|PAYMENT|INSERT)_ERROR$/;
/** A change comes after the restaurant has had the order. */
const AT_RESTAURANT = /^(INSERT_SUCCESSFUL|UPDATE_)/;
const NOT_DELIVERED = /^(QUOTE_ERROR|QUOTE_UNAVAILABLE|ORDER_ERROR|ORDER_TIMEOUT)$/;

/** How far an order is, a second after the commit or the next morning. */
export function progressOf({ status, cart, delivery }: Omit<Looked, 'updatedAt'>): Progress {
  const courier = isDelivery(cart.serviceMode) ? (delivery?.status ?? 'QUOTE_REQUESTED') : '';
  if (FAILED.test(status) || NOT_DELIVERED.test(courier)) return 'failed';
  if (status.startsWith('PRICE_')) return 'priced';
  // No courier comes any more; the order's page tells of the money.
  if (status.startsWith('REFUND_')) return 'placed';
  return AT_RESTAURANT.test(status) && !courier.startsWith('QUOTE_') ? 'placed' : 'under way';
}

/** How far this payment has brought it: what an earlier one has left there doesn't count. */
export function progressSince({ failedAt }: PricedOrder, order: Looked): Progress {
  const progress = progressOf(order);
  return progress === 'failed' && order.updatedAt === failedAt ? 'priced' : progress;
}
