import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { isDeliveryRunning } from '@/state/order/latest-order';
import { OrderStatus } from '@/state/order/statuses';
import { isDelivery, ServiceMode } from '@/state/service-mode/modes';

export type OrderActionKind = 'track' | 'finish' | 'reorder';

/** What a guest is most likely to want with an order, by how far it is. */
export function getOrderAction(order: UserOrderFragment, now = Date.now()): OrderActionKind {
  const { cart, createdAt, fireOrderIn, status } = order;
  if (isDelivery(cart.serviceMode) && isDeliveryRunning(order)) return 'track';
  const isHeld =
    cart.serviceMode === ServiceMode.TAKEOUT &&
    status === OrderStatus.INSERT_SUCCESSFUL &&
    Boolean(fireOrderIn) &&
    Date.parse(createdAt) + fireOrderIn! * 1000 > now;
  return isHeld ? 'finish' : 'reorder';
}
