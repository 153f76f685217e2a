import { useAuthContext } from '@/state/auth';
import { selectors, store as appState } from '@/state/global-state';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { isBusy, isFree } from './machine';
import { placement, placeOrder, usePlacementState, type OrderToPlace } from './placement';

type CommitContext = Pick<OrderToPlace, 'distanceToStore' | 'checkoutData'>;

interface Order extends Omit<OrderToPlace, keyof CommitContext | 'handover'> {
  /** Whether the checkout has let the guest choose a time for it. */
  isTimed: boolean;
}

/**
 * Places orders, for a checkout. What came of it is told by `PlacementOutcome`, above all screens,
 * so a checkout shows only whether something is under way.
 */
export function useCommitOrder(context: CommitContext = {}) {
  const state = usePlacementState();
  const { user } = useAuthContext();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();

  /** One press. It can't do harm twice: only the first one counts until the order has its outcome. */
  const commitOrder = useStableCallback(({ isTimed, ...order }: Order): void => {
    const details = selectors.orderDetails.selectOrderDetails(appState.getState());
    const handover = {
      store,
      serviceMode,
      // One that was chosen for a pickup would put off a delivery.
      pickupDate: isTimed ? details.pickupDate : null,
      deliveryAddress: details.deliveryAddress,
      deliveryInstructions: details.deliveryInstructions,
      addressKeeping: details.addressKeeping,
      phoneNumber: details.orderPhoneNumber || (user?.details?.phoneNumber ?? ''),
    };
    placeOrder({ ...context, ...order, handover });
  });

  return {
    commitOrder,
    /** From the press until everything is known. The button turns. */
    loading: isBusy(state),
    /** Nobody knows yet what became of the last order; the button looks again. */
    isUnsure: state.at === 'unsure',
    /** Whether the cart and the way of paying may be changed. */
    isCartFree: isFree(state),
    /** Gives up an order of which nobody knows, so that the guest can order anew. */
    letGo: () => placement.happen({ type: 'let go' }),
    state,
  };
}
