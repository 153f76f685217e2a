import { selectors, store } from '@/state/global-state';

/**
 * A page's first effects run after its load has begun, but before it is drawn as loading. They ask
 * here, or they would decide by the account as it was.
 */
export const isLoyaltyUserLoading = (): boolean =>
  selectors.loyalty.selectLoyaltyUser(store.getState()).loading;
