import { createContext, useContext, useState, type ReactNode } from 'react';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import type { Store } from '@/state/store/record';
import type { StoreSelectionCallback } from '@/state/store/use-store-selection';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

const HOUR_MS = 3_600_000;

export interface OrderStoreSelection {
  newStore: Store;
  requestedServiceMode?: ServiceMode | null;
  skipChangeStoreMessage?: boolean;
  callback?: StoreSelectionCallback;
}

interface OrderContextValue {
  /** Chooses a restaurant with regard to the cart. */
  selectOrderStore: (selection: OrderStoreSelection) => Promise<void>;
  /** A choice of restaurant is under way. */
  fetchingPosData: boolean;
  /** Reports that cart, restaurant and service mode go because nobody was here for hours. */
  logCartStoreAndTimeout: (hours: number, elapsedMs: number) => void;
  clearCartStoreServiceModeTimeout: () => void;
  reorder: {
    /** An earlier order that waits for a restaurant. */
    pendingReorder: unknown;
    reordering: boolean;
    setShouldHandleReorder: (shouldHandle: boolean) => void;
  };
  recent: {
    /** An item of an earlier order that the restaurant can't make. */
    unavailablePendingRecentItem: CartEntry | null;
    setUnavailablePendingRecentItem: (entry: CartEntry | null) => void;
  };
}

const NO_REORDER: OrderContextValue['reorder'] = {
  pendingReorder: undefined,
  reordering: false,
  setShouldHandleReorder: noop,
};
const NO_RECENT_ITEM: OrderContextValue['recent'] = {
  unavailablePendingRecentItem: null,
  setUnavailablePendingRecentItem: noop,
};

export const OrderContext = createContext<OrderContextValue>({
  selectOrderStore: () => Promise.resolve(),
  fetchingPosData: false,
  logCartStoreAndTimeout: noop,
  clearCartStoreServiceModeTimeout: noop,
  reorder: NO_REORDER,
  recent: NO_RECENT_ITEM,
});
export const useOrderContext = (): OrderContextValue => useContext(OrderContext);

/** Holds the order in progress. Reorders and the check of the cart at a restaurant are to come. */
export function OrderProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { store, selectStore, resetStore } = useStoreContext();
  const { selectServiceMode } = useServiceModeContext();
  const [fetchingPosData, setFetchingPosData] = useState(false);

  const selectOrderStore = useStableCallback(
    async ({ newStore, ...selection }: OrderStoreSelection) => {
      setFetchingPosData(true);
      try {
        await selectStore({
          ...selection,
          sanityStore: newStore,
          hasCartItems: cartEntries.length > 0,
          unavailableCartEntries: [],
        });
      } finally {
        setFetchingPosData(false);
      }
    },
  );

  const logCartStoreAndTimeout = useStableCallback((hours: number, elapsedMs: number) => {
    const itemNames = JSON.stringify(cartEntries.map(({ name }) => name));
    logEvent(CustomEventNames.SESSION_RESET_FROM_INACTIVITY, EventTypes.Other, {
      storeDetails: `cartEntriesTotal: ${cartEntries.length}, storeId: ${store._id}, itemNames: ${itemNames} `,
      resetStoreTimeoutSeconds: hours,
      hoursSinceLastVisit: Math.trunc(elapsedMs / HOUR_MS + 0.05),
    });
  });

  const clearCartStoreServiceModeTimeout = useStableCallback(() => {
    selectServiceMode(null);
    dispatch(actions.ordering.resetCart());
    resetStore();
    WebLocalStorage.removeItem(StorageKeys.LAST_TIME_STORE_UPDATED);
  });

  const value = useMemoAll<OrderContextValue>({
    selectOrderStore,
    fetchingPosData,
    logCartStoreAndTimeout,
    clearCartStoreServiceModeTimeout,
    reorder: NO_REORDER,
    recent: NO_RECENT_ITEM,
  });
  return <OrderContext.Provider value={value}>{children}</OrderContext.Provider>;
}
