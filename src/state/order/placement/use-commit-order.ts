import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { isBusy, isFree } from './machine';
import { placement, placeOrder, usePlacementState, type OrderToPlace } from './placement';

type CommitContext = Pick<OrderToPlace, 'distanceToStore' | 'checkoutData'>;

/**
 * Places orders, for a checkout. What came of it is told by `PlacementOutcome`, above all screens,
 * so a checkout shows only whether something is under way.
 */
export function useCommitOrder(context: CommitContext = {}) {
  const state = usePlacementState();

  /** One press. It can't do harm twice: only the first one counts until the order has its outcome. */
  const commitOrder = useStableCallback((order: Omit<OrderToPlace, keyof CommitContext>): void =>
    placeOrder({ ...context, ...order }),
  );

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
