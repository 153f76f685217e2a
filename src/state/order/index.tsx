import { createContext, useContext, type ReactNode } from 'react';

import type { CartEntry } from '@/state/ordering/cart-entry';
import { noop } from '@/utils/noop';

interface OrderContextValue {
  /** Reports that cart, restaurant and service mode go because nobody was here for hours. */
  logCartStoreAndTimeout: (hours: number, elapsedMs: number) => void;
  clearCartStoreServiceModeTimeout: () => void;
  recent: {
    /** An item of an earlier order that the restaurant can't make. */
    unavailablePendingRecentItem: CartEntry | null;
    setUnavailablePendingRecentItem: (entry: CartEntry | null) => void;
  };
}

const OrderContext = createContext<OrderContextValue>({
  logCartStoreAndTimeout: noop,
  clearCartStoreServiceModeTimeout: noop,
  recent: { unavailablePendingRecentItem: null, setUnavailablePendingRecentItem: noop },
});
export const useOrderContext = (): OrderContextValue => useContext(OrderContext);

/** Holds the order in progress. Ordering is still to come. */
export function OrderProvider({ children }: { children: ReactNode }) {
  return children;
}
