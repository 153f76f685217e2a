import { useRouter } from 'expo-router';

import { actions, useAppDispatch } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useIsMenuMissing } from '@/state/menu/restaurant-menu/use-is-menu-missing';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import type { ReorderableOrder } from '../order-details';
import { hasNothingToReorder } from './reorderable';
import { useMakeReorderable } from './use-make-reorderable';

/**
 * What a button for ordering again does. The order waits in the global state until the restaurant
 * is chosen and its menu is there; `useRunPendingReorder` takes it from there.
 */
export function useReorder(
  order: ReorderableOrder | null | undefined,
  fallbackRoute: string = routes.orders,
) {
  const router = useRouter();
  const dispatch = useAppDispatch();
  const { isStoreOpenAndAvailable, noStoreSelected } = useStoreContext();
  const { isDelivery } = useServiceModeContext();
  const { reload } = useRestaurantMenu();
  const isMenuMissing = useIsMenuMissing();
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_REORDER);
  const { excluded, makeReorderable } = useMakeReorderable();

  const handleReorderClick = useStableCallback((): void => {
    if (!order) return;
    // It may have failed long ago.
    if (isStoreOpenAndAvailable && isMenuMissing) void reload();
    const pendingReorder = order.cart.reorderCartEntries ? order : makeReorderable(order);
    dispatch(
      actions.orderDetails.setOrderDetails({
        pendingReorder,
        reorderFallbackRoute: isStoreOpenAndAvailable ? fallbackRoute : routes.orders,
        shouldHandleReorder: true,
        // The button shows at once that it was heard.
        reordering: isStoreOpenAndAvailable,
        reorderedOrderId: isStoreOpenAndAvailable ? order.tovarOrderId : null,
      }),
    );
    if (isStoreOpenAndAvailable) return;
    router.replace(isDelivery ? routes.deliveryAddress : routes.storeLocator);
  });

  return {
    handleReorderClick,
    isReorderingDisabled:
      !isOn ||
      (!isStoreOpenAndAvailable && !noStoreSelected) ||
      hasNothingToReorder(order, excluded),
  };
}
