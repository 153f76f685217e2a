import { useAuthContext } from '@/state/auth';
import { emptyCart } from '@/state/cart/operations/lines';
import { actions, store } from '@/state/global-state';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';

import { placement } from '../placement/placement';

/** The order goes with its guest: the next one must not find a stranger's address in it. */
export function useSignOut(): void {
  const { isAuthenticated, isReAuthenticating } = useAuthContext();
  const hasGuest = isAuthenticated || isReAuthenticating;
  useEffectOnUpdates(() => {
    if (hasGuest) return;
    placement.drop();
    emptyCart();
    store.dispatch(actions.ordering.resetMinimalCart());
    store.dispatch(actions.orderDetails.resetOrderDetails());
  }, [hasGuest]);
}
