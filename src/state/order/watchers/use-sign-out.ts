import { useEffect } from 'react';

import { isGuestKnown } from '@/remote/auth/cognito/session';
import { useAuthContext } from '@/state/auth';
import { emptyCart } from '@/state/cart/operations/lines';
import { actions, store, useAppSelector } from '@/state/global-state';
import { usePaymentContext } from '@/state/payment';
import { useServiceModeContext } from '@/state/service-mode';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { placement } from '../placement/placement';
import { forgetStoredOrderId } from '../stored-order-id';

/** The order goes with its guest: the next one must not find a stranger's address in it. */
export function useSignOut(): void {
  const { isAuthenticated, isReAuthenticating } = useAuthContext();
  const { clearPaymentDetails } = usePaymentContext();
  const { isDelivery, selectServiceMode } = useServiceModeContext();
  const hasGuest = isAuthenticated || isReAuthenticating;

  const dropOrder = useStableCallback(() => {
    placement.drop();
    emptyCart();
    store.dispatch(actions.ordering.resetMinimalCart());
    store.dispatch(actions.orderDetails.resetOrderDetails());
    forgetStoredOrderId();
    WebLocalStorage.removeItem(StorageKeys.VEHICLE_DESCRIPTION);
    clearPaymentDetails();
    // Its address went with the order, and without one nothing can be delivered.
    if (isDelivery) selectServiceMode(null);
  });
  useEffectOnUpdates(() => {
    if (!hasGuest) dropOrder();
  }, [hasGuest]);

  // A session may also end while the app is closed: then the order waits for its guest.
  const presentGuest = useCognitoId();
  const guest = useAppSelector(({ orderDetails }) => orderDetails.guest);
  const isEmpty = useAppSelector(
    ({ ordering: { cart } }) => cart.cartEntries.length + cart.minimalCartEntries.length === 0,
  );
  useEffect(() => {
    if (presentGuest === guest) return;
    if (presentGuest) {
      if (guest) dropOrder();
      store.dispatch(actions.orderDetails.setOrderDetails({ guest: presentGuest }));
    } else if (isEmpty && !hasGuest && !isGuestKnown()) {
      // The next line may be anybody's.
      dropOrder();
    }
  }, [presentGuest, guest, isEmpty, hasGuest, dropOrder]);
}
