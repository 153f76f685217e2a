import type { OrderFragment } from '@/generated/graphql-gateway';
import { isDelivery } from '@/state/service-mode/modes';

import type { DeliveryStatus, OrderStatus } from './statuses';

type Some<T> = T | readonly T[];

/** Statuses in which whoever waits for an order stops waiting. */
export interface EndStates {
  /** Of the restaurant's till. */
  pos: Some<OrderStatus>;
  delivery: Some<DeliveryStatus>;
}

type Order = OrderFragment | null | undefined;

const isAmong = (status: string | null | undefined, wanted: Some<string>): boolean =>
  Boolean(status) && ([] as string[]).concat(wanted).includes(status!);

/** A delivery needs both the restaurant and the courier. */
export function orderPollSuccessful({
  order,
  orderSuccessStatus,
  deliverySuccessStatus,
}: {
  order: Order;
  orderSuccessStatus: Some<OrderStatus>;
  deliverySuccessStatus: Some<DeliveryStatus>;
}): boolean {
  if (!order || !isAmong(order.status, orderSuccessStatus)) return false;
  return (
    !isDelivery(order.cart.serviceMode) || isAmong(order.delivery?.status, deliverySuccessStatus)
  );
}

/** A delivery fails with either. */
export function orderPollFailure({
  order,
  orderFailureStatus,
  deliveryFailureStatus,
}: {
  order: Order;
  orderFailureStatus: Some<OrderStatus>;
  deliveryFailureStatus: Some<DeliveryStatus>;
}): boolean {
  if (!order) return false;
  const hasNoCourier =
    isDelivery(order.cart.serviceMode) && isAmong(order.delivery?.status, deliveryFailureStatus);
  return hasNoCourier || isAmong(order.status, orderFailureStatus);
}

export const statusHasChanged = (order: OrderFragment, before: Order): boolean =>
  order.status !== before?.status ||
  (isDelivery(order.cart.serviceMode) && order.delivery?.status !== before.delivery?.status);
