import { createContext, useContext, type ReactNode } from 'react';

import type { PageViewStore } from '@/state/amplitude/page-views';
import type { CartEntry } from '@/state/ordering/cart-entry';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

/** Notes when the guest last chose a restaurant or was here; a long absence resets both. */
export function resetLastTimeStoreUpdated(time = Date.now()): void {
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, time);
}

/** A change of restaurant that waits until the guest gives up what the new one can't make. */
export interface PendingStoreChange {
  newStore: PageViewStore;
  callback: () => void;
  unavailableCartEntries: readonly CartEntry[];
}

interface StoreContextValue {
  store: PageViewStore;
  onConfirmStoreChangeParams: PendingStoreChange | null;
  onConfirmStoreChange: (change: PendingStoreChange) => void;
  clearOnConfirmStoreChangeParams: () => void;
}

const StoreContext = createContext<StoreContextValue>({
  store: {},
  onConfirmStoreChangeParams: null,
  onConfirmStoreChange: noop,
  clearOnConfirmStoreChangeParams: noop,
});
export const useStoreContext = (): StoreContextValue => useContext(StoreContext);

/** Holds the chosen restaurant. Restaurants are still to come. */
export function StoreProvider({ children }: { children: ReactNode }) {
  return children;
}
