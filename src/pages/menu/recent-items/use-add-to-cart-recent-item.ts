import { useRouter } from 'expo-router';
import { useDeferredValue, useEffect } from 'react';

import { useSwitchCartMethodDialog } from '@/components/loyalty/add-incentive/use-switch-cart-method-dialog';
import { randomUUID } from '@/platform/random';
import { logAddRecentItemToCartEvent } from '@/state/amplitude/commerce';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { restaurantAttributes } from '@/state/amplitude/restaurant-attributes';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { useMenuOptionsContext } from '@/state/menu/documents/menu-options-context';
import { useGetMenuObjectLazyQuery } from '@/state/menu/documents/use-menu-object';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/state/menu/menu-utils';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useOrderContext } from '@/state/order';
import { comesOnlyWithOffer } from '@/state/order/reorder/map-to-cart-entry';
import { claimPendingRecentItem } from '@/state/order/reorder/pending-recent-item';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

/** Where the guest found the product. */
export type RecentItemSource = 'recents' | 'favorites';

/** What has waited for a restaurant goes into the cart as soon as that one can price it. */
function usePendingRecentItem(add: (entry: CartEntry) => Promise<void>) {
  const { isStoreOpenAndAvailable, prices } = useStoreContext();
  const { pendingRecentItem } = useOrderContext().recent;
  const { arePricesSettled } = useRestaurantMenu();
  const isPriced = isStoreOpenAndAvailable && arePricesSettled && Boolean(prices);
  // What can be ordered there is known a moment later. Until then nothing counts as sold.
  const isReady = useDeferredValue(Boolean(pendingRecentItem) && isPriced);
  const addPending = useStableCallback(() => {
    const entry = claimPendingRecentItem();
    if (entry) void add(entry);
  });
  useEffect(() => {
    if (isReady) addPending();
  }, [isReady, addPending]);
}

/** Puts one product of an earlier order or a favourite into the cart, if need be after a restaurant. */
export function useAddToCartRecentItem() {
  const router = useRouter();
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  const { recent } = useOrderContext();
  const { addItemToCart } = useCartOperations();
  const { checkItemAvailability } = useMenuOptionsContext();
  const getMenuObject = useGetMenuObjectLazyQuery();
  const { switchCartMethodDialog, openSwitchCartMethod } = useSwitchCartMethodDialog();

  const report = ({ name }: CartEntry, source: RecentItemSource) => {
    if (source === 'recents') return logAddRecentItemToCartEvent(name, store);
    logEvent(CustomEventNames.ADD_FAVORITE_TO_CART, EventTypes.Other, {
      productName: name,
      ...restaurantAttributes(store),
    });
  };

  /** It waits while the guest looks for a restaurant that is open. */
  const keepForRestaurant = async (entry: CartEntry) => {
    const id = maybeMapCartEntryToMenuObjectIdentifier(entry);
    const product = id && (await getMenuObject(id).catch(() => undefined));
    const vendorConfigs = product && 'vendorConfigs' in product && product.vendorConfigs;
    if (!vendorConfigs || comesOnlyWithOffer(entry)) {
      return recent.setUnavailablePendingRecentItem(entry);
    }
    recent.setPendingRecentItem({ ...entry, vendorConfigs });
    router.navigate(routes.storeLocator);
  };

  const addToCart = useStableCallback(async (entry: CartEntry, source?: RecentItemSource) => {
    if (!(await openSwitchCartMethod(RewardRedemptionMethod.MOBILE))) return;
    if (!isStoreOpenAndAvailable) return keepForRestaurant(entry);
    if (source) report(entry, source);
    // A second press brings a second one.
    const cartId = randomUUID();
    addItemToCart({ ...entry, cartId, lineId: cartId });
  });

  /** For what has waited: the guest hears when the restaurant doesn't have it. */
  const addToCartIfAvailable = useStableCallback(async (entry: CartEntry) => {
    const id = maybeMapCartEntryToMenuObjectIdentifier(entry);
    const answer = id ? await checkItemAvailability(id).catch(() => undefined) : undefined;
    if (answer?.availabilityStatus === ItemAvailabilityStatus.AVAILABLE) await addToCart(entry);
    else recent.setUnavailablePendingRecentItem(entry);
  });
  usePendingRecentItem(addToCartIfAvailable);

  return { addToCart, addToCartIfAvailable, switchCartMethodDialog };
}
