import { useAuthContext } from '@/state/auth';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { getChoiceLabels, type SelectionLabel } from '@/state/cart/selection-labels';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useOrderContext } from '@/state/order';
import { useIsOrderInProgress, useLatestOrder } from '@/state/order/latest-order';
import type { ReorderableOrder } from '@/state/order/order-details';
import { useReorderEntries } from '@/state/order/reorder/use-reorder-entries';
import { useReorderableOrders } from '@/state/order/reorder/use-reorderable-orders';
import { OrderStatus } from '@/state/order/statuses';
import { useStoreContext } from '@/state/store';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { noop } from '@/utils/noop';

/** A line of the last order as the restaurant has it now. */
export interface OrderEntry extends CartEntry {
  isAvailable: boolean;
  itemSelections: SelectionLabel[];
}
export type LastOrder = ReorderableOrder & { orderEntries: OrderEntry[] };

const AVAILABLE: readonly unknown[] = [
  ItemAvailabilityStatus.AVAILABLE,
  ItemAvailabilityStatus.CART_EXTRA,
];
const LATEST = {
  limit: 1,
  orderStatuses: [OrderStatus.INSERT_SUCCESSFUL, OrderStatus.PAYMENT_SUCCESSFUL],
};
const NO_LINES: GatewayLine[] = [];

/** With less than half of it, nobody would call it the same order. */
export const hasSufficientAvailability = (entries: readonly { isAvailable: boolean }[]): boolean =>
  entries.filter(({ isAvailable }) => !isAvailable).length * 2 <= entries.length;

/** The guest's last order when it can be had again here and now; 'loading' while it may come. */
export function useLastOrderAvailableToReorder(): LastOrder | 'loading' | undefined {
  const { isAuthenticated } = useAuthContext();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const isOrderInProgress = useIsOrderInProgress();
  const latestOrder = useLatestOrder();
  const { reorderableOrders, isLoading, refetch } = useReorderableOrders(LATEST);
  const [order] = reorderableOrders;
  const placedOrderId = useOrderContext().serverOrder?.tovarOrderId;
  // The menu stays open beneath the checkout, and would go on offering the order before.
  useEffectOnUpdates(() => {
    if (placedOrderId) void refetch().catch(noop);
  }, [placedOrderId]);
  const lines = (order?.cart.reorderCartEntries ?? NO_LINES) as GatewayLine[];
  const { reorderEntriesMap, checkingAvailability } = useReorderEntries(lines);

  const mayBeOffered = isAuthenticated && isStoreOpenAndAvailable && !isOrderInProgress;
  if (!mayBeOffered || latestOrder === null) return undefined;
  if (isLoading || checkingAvailability) return 'loading';
  if (!order) return undefined;
  const orderEntries = lines.flatMap(({ lineId }): OrderEntry[] => {
    const mapped = reorderEntriesMap[lineId];
    if (!mapped) return [];
    const { cartEntry, status } = mapped;
    return [
      {
        ...cartEntry,
        isAvailable: AVAILABLE.includes(status),
        itemSelections: getChoiceLabels(cartEntry),
      },
    ];
  });
  const isWorthIt = orderEntries.length > 0 && hasSufficientAvailability(orderEntries);
  return isWorthIt ? { ...order, orderEntries } : undefined;
}
