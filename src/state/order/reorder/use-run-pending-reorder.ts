import { usePathname, useRouter } from 'expo-router';
import { useEffect, useRef } from 'react';

import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useFeatureMenu } from '@/state/menu/feature-menu';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useIsMenuMissing } from '@/state/menu/restaurant-menu/use-is-menu-missing';
import { useStoreContext } from '@/state/store';
import { toaster } from '@/state/ui/toaster';
import { TRANSITION_ANIMATION_TIME_MS } from '@/utils/constants';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';
import { routes } from '@/utils/routing/routes';

import { useOrderContext } from '..';
import type { ReorderableOrder } from '../order-details';
import { useMapToFrontendCartEntry, type MappedLine } from './map-to-cart-entry';

/** The guest reads what came into the cart before the cart opens. */
const ROUTE_DELAY_MS = 2000;

const isAvailable = ({ status }: MappedLine) => status === ItemAvailabilityStatus.AVAILABLE;
const isExtra = ({ status }: MappedLine) => status === ItemAvailabilityStatus.CART_EXTRA;

/** Puts what the restaurant has of an earlier order into the cart, and leads there. */
function useHandleReorder() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const pathname = usePathname();
  const mapToCartEntry = useMapToFrontendCartEntry();
  const { addItemToCart } = useCartOperations();
  const { setUnavailableCartEntries, reorder } = useOrderContext();
  const areExtrasOn = useFlag(LaunchDarklyFlag.ENABLE_ADD_EXTRAS);
  const { featureMenu } = useFeatureMenu();

  const arrive = useStableCallback((route: string) => {
    reorder.setReordering(false);
    reorder.setReorderedOrderId(null);
    // The guest may have gone elsewhere while the menu was asked.
    if (route !== pathname) router.replace(route);
  });
  /**
   * Not cancelled when the screen closes: the guest has asked for it. Until then the button is busy,
   * or a second press would bring everything twice.
   */
  const leadTo = (route: string, delay = ROUTE_DELAY_MS) =>
    void setTimeout(() => arrive(route), delay);

  return async (order: ReorderableOrder, fallbackRoute: string): Promise<void> => {
    const lines = (order.cart.reorderCartEntries ?? []) as GatewayLine[];
    let mapped: MappedLine[];
    try {
      mapped = await Promise.all(lines.map((line) => mapToCartEntry(line, lines)));
    } catch (error) {
      logger.error({ error, message: 'Error mapping the lines of an earlier order' });
      return leadTo(fallbackRoute);
    } finally {
      reorder.setPendingReorder(null);
    }
    const available = mapped.filter(isAvailable);
    available.forEach(({ cartEntry }) => addItemToCart(cartEntry));
    if (available.length === 0) {
      // There is no list to show of an order that held nothing but an offer.
      if (lines.length === 0) {
        toaster.negative(formatMessage({ id: 'itemCurrentlyNotAvailable' }));
      }
      setUnavailableCartEntries(mapped.map(({ cartEntry }) => cartEntry));
      // The list of them shows at once, and its button leads on: nothing may call the guest back then.
      // Whoever comes from choosing a restaurant is still on the way to its menu.
      return leadTo(fallbackRoute, reorder.reordering ? 0 : ROUTE_DELAY_MS);
    }
    const hasExtras =
      areExtrasOn && mapped.some(isExtra) && Boolean(featureMenu?.cartAddOnSections?.length);
    return hasExtras
      ? leadTo(routes.cartAddExtras, TRANSITION_ANIMATION_TIME_MS + ROUTE_DELAY_MS)
      : leadTo(routes.cart);
  };
}

const CHOOSING: readonly string[] = [routes.storeLocator, routes.deliveryAddress];

/** Runs `onLeft` when the guest comes back from choosing a restaurant without one. */
function useLeftWithoutStore(onLeft: () => void): void {
  const pathname = usePathname();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const wasChoosing = useRef(false);
  const look = useStableCallback((isChoosing: boolean) => {
    if (wasChoosing.current && !isChoosing && !isStoreOpenAndAvailable) onLeft();
    wasChoosing.current = isChoosing;
  });
  const isChoosing = CHOOSING.some((route) => pathname.startsWith(route));
  useEffect(() => look(isChoosing), [isChoosing, look]);
}

/** Runs an order that waits to be ordered again as soon as the restaurant is ready; once. */
export function useRunPendingReorder(): void {
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const { reorder, recent } = useOrderContext();
  const { pendingReorder, shouldHandleReorder, reorderFallbackRoute } = useAppSelector(
    ({ orderDetails }) => orderDetails,
  );
  const handleReorder = useHandleReorder();
  const { isLoaded, arePricesSettled } = useRestaurantMenu();
  const isDue = Boolean(pendingReorder) && shouldHandleReorder && isStoreOpenAndAvailable;
  const isReady = isDue && isLoaded && arePricesSettled;
  // With no menu to come, the button would turn for ever.
  const isTurning = isDue && reorder.reordering;
  const isInVain = useIsMenuMissing() && isTurning;

  const run = useStableCallback(() => {
    if (!pendingReorder) return;
    dispatch(
      actions.orderDetails.setOrderDetails({
        shouldHandleReorder: false,
        reordering: true,
        reorderedOrderId: pendingReorder.tovarOrderId,
      }),
    );
    void handleReorder(pendingReorder, reorderFallbackRoute);
  });
  useEffect(() => {
    if (isReady) run();
  }, [isReady, run]);
  const giveUp = useStableCallback(() => {
    reorder.resetPendingReorder();
    toaster.negative(formatMessage({ id: 'menuLoadError' }));
  });
  useEffect(() => {
    if (isInVain) giveUp();
  }, [isInVain, giveUp]);
  // Offline the menu comes with the network, which may be in an hour.
  useEffect(() => {
    if (!isTurning) return undefined;
    const timer = setTimeout(giveUp, PRESS_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isTurning, giveUp]);
  useLeftWithoutStore(() => {
    reorder.resetPendingReorder();
    recent.setPendingRecentItem(null);
  });
}
