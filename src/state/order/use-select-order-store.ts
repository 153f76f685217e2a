import { useState } from 'react';

import { logAddRecentItemToCartEvent } from '@/state/amplitude/commerce';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { wantedLines } from '@/state/cart/wanted-lines';
import { actions, selectors, store as appState } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { isSameStoreAndServiceMode, type Store } from '@/state/store/record';
import type { StoreChoice } from '@/state/store/use-store-selection';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { preloadedStoreInfo } from '@/utils/store-info';

import type { useCartHydration } from './restaurant-change/use-cart-hydration';
import { claimPendingRecentItem } from './reorder/pending-recent-item';
import { useFindUnsoldLines } from './use-find-unsold-lines';

export interface OrderStoreSelection {
  newStore: Store;
  requestedServiceMode?: ServiceMode | null;
  skipChangeStoreMessage?: boolean;
}

/** An offer that was picked for a product has no meaning at another restaurant. */
function forgetSelectedOffer(): void {
  const state = appState.getState();
  const isApplied = selectors.loyalty.selectAppliedOffers(state).length > 0;
  if (!isApplied && selectors.loyalty.selectSelectedOffer(state)) {
    appState.dispatch(actions.loyalty.setSelectedOffer(null));
  }
}

/** Also when all of it still waits to be built. A discount alone is nothing to ask about. */
const hasCartItems = (): boolean =>
  wantedLines(appState.getState().ordering.cart).some(
    ({ cartId }) => cartId !== DISCOUNT_OFFER_CART_ID,
  );

/** Chooses a restaurant with regard to the cart. What the cart needs for it stands after the choice. */
export function useSelectOrderStore({
  prepareCartEntries,
}: Pick<ReturnType<typeof useCartHydration>, 'prepareCartEntries'>) {
  const { store, selectStore, isSelectingStore } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const isCartRebuilt = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const findUnsoldLines = useFindUnsoldLines();
  const { addItemToCart, removeAllFromCart } = useCartOperations();
  const [isFetchingPrices, setIsFetchingPrices] = useState(false);

  const findUnavailable = async (
    entries: readonly CartEntry[],
    newStore: Store,
    mode: ServiceMode | null,
  ) => {
    setIsFetchingPrices(true);
    try {
      return await findUnsoldLines(entries, newStore, mode);
    } finally {
      setIsFetchingPrices(false);
    }
  };

  /** An item of an earlier order that has waited for a restaurant. */
  const addRecentItem = (item: CartEntry, newStore: Store, isUnavailable: boolean) => {
    if (isUnavailable) {
      const unavailablePendingRecentItem = item;
      appState.dispatch(actions.orderDetails.setOrderDetails({ unavailablePendingRecentItem }));
      return;
    }
    addItemToCart(item);
    logAddRecentItemToCartEvent(item.name, newStore);
  };

  const selectWithAvailableLines = async (selection: OrderStoreSelection): Promise<StoreChoice> => {
    const { newStore, ...wishes } = selection;
    const mode = selection.requestedServiceMode ?? serviceMode;
    const cartEntries = selectors.ordering.selectCartEntries(appState.getState());
    const { pendingRecentItem } = selectors.orderDetails.selectOrderDetails(appState.getState());
    const isSame = isSameStoreAndServiceMode(store, newStore, mode, serviceMode);

    // What the guest has had here stays. An empty cart changes the restaurant without a question.
    const checked = isSame ? [] : cartEntries;
    const recentItem = pendingRecentItem && cartEntries.length > 0 ? [pendingRecentItem] : [];
    const unavailable = await findUnavailable([...checked, ...recentItem], newStore, mode);
    const choice = await selectStore({
      ...wishes,
      sanityStore: newStore,
      hasCartItems: hasCartItems(),
      unavailableCartEntries: unavailable,
    });
    if (choice !== 'chosen') return choice;

    // The guest has agreed to just these.
    const removed = unavailable.filter((entry) => entry !== pendingRecentItem);
    if (removed.length > 0) removeAllFromCart(removed);
    forgetSelectedOffer();
    if (pendingRecentItem && claimPendingRecentItem()) {
      addRecentItem(pendingRecentItem, newStore, unavailable.includes(pendingRecentItem));
    }
    return choice;
  };

  const selectAndRebuildCart = async (selection: OrderStoreSelection): Promise<StoreChoice> => {
    const { newStore, ...wishes } = selection;
    const before = store;
    const choice = await selectStore({
      ...wishes,
      sanityStore: newStore,
      hasCartItems: hasCartItems(),
      unavailableCartEntries: [],
    });
    if (choice !== 'chosen') return choice;
    forgetSelectedOffer();
    const { requestedServiceMode } = selection;
    // Which menu the restaurant has, it has told only now: not every list knows.
    const { store: chosen = newStore } = preloadedStoreInfo<Store>();
    // The guest goes on: what the cart shows and asks waits for it.
    void prepareCartEntries({ store: before, newStore: chosen, requestedServiceMode });
    return choice;
  };

  const selectOrderStore = useStableCallback(
    (selection: OrderStoreSelection): Promise<StoreChoice> =>
      isCartRebuilt ? selectAndRebuildCart(selection) : selectWithAvailableLines(selection),
  );
  return { selectOrderStore, fetchingPosData: isFetchingPrices || isSelectingStore };
}
