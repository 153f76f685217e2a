import type { OrderFragment } from '@/generated/graphql-gateway';
import { isCalledOff } from '@/state/order/latest-order';
import type { EndStates } from '@/state/order/order-polls';
import { DeliveryStatus, OrderStatus } from '@/state/order/statuses';
import { isDelivery } from '@/state/service-mode/modes';

const REFUNDS: readonly OrderStatus[] = [
  OrderStatus.REFUND_REQUESTED,
  OrderStatus.REFUND_SUCCESSFUL,
  OrderStatus.REFUND_ERROR,
];
const WITH_THE_RESTAURANT: readonly OrderStatus[] = [
  OrderStatus.INSERT_SUCCESSFUL,
  OrderStatus.UPDATE_REQUESTED,
  OrderStatus.UPDATE_ERROR,
  OrderStatus.UPDATE_SUCCESSFUL,
];

/**
 * Where there is no more to wait for, however late the guest looks: the tracking of a delivery asks
 * by itself.
 */
export const SETTLED: EndStates = {
  pos: [...WITH_THE_RESTAURANT.filter((one) => one !== OrderStatus.UPDATE_REQUESTED), ...REFUNDS],
  delivery: [
    DeliveryStatus.QUOTE_UNAVAILABLE,
    DeliveryStatus.ORDER_CREATED,
    DeliveryStatus.DRIVER_ASSIGNED,
    DeliveryStatus.DRIVER_UNASSIGNED,
    DeliveryStatus.DRIVER_STARTING,
    DeliveryStatus.DRIVER_AT_STORE,
    DeliveryStatus.ORDER_PICKED_UP,
    DeliveryStatus.DRIVER_AT_CUSTOMER,
    DeliveryStatus.ORDER_DROPPED_OFF,
    DeliveryStatus.ORDER_ABANDONED,
    DeliveryStatus.ORDER_CANCELLED,
  ],
};

type OrderView = 'loading' | 'confirming' | 'confirmed' | 'delivery' | 'refunded';

/** What the confirmation has to say of an order. */
export function getOrderView(order: OrderFragment | undefined, isLoading: boolean): OrderView {
  if (!order) return 'loading';
  // A courier may still be asked for, in vain.
  if (isCalledOff(order)) return 'refunded';
  if (isLoading) return 'confirming';
  if (isDelivery(order.cart.serviceMode)) return 'delivery';
  return WITH_THE_RESTAURANT.includes(order.status) ? 'confirmed' : 'confirming';
}
