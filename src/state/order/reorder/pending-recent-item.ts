import type { CartEntry } from '@/state/cart/cart-entry';
import { actions, selectors, store } from '@/state/global-state';

/**
 * Takes the item that has waited for a restaurant. The choice of the restaurant and the lists of
 * recent items and favourites look for it: only the first of them gets it, or it would be ordered
 * twice.
 */
export function claimPendingRecentItem(): CartEntry | null {
  const { pendingRecentItem } = selectors.orderDetails.selectOrderDetails(store.getState());
  if (pendingRecentItem) {
    store.dispatch(actions.orderDetails.setOrderDetails({ pendingRecentItem: null }));
  }
  return pendingRecentItem;
}
