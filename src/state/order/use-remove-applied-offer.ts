import { useHydrateWaitingLines } from '@/state/cart/hydration/use-hydrate-waiting-lines';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { wantedLines } from '@/state/cart/wanted-lines';
import { actions, selectors, store } from '@/state/global-state';
import type { AppliedOffer } from '@/state/loyalty/incentives';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/**
 * Takes one offer off the order, with the line that it brought. All discounts share a line: it goes
 * with the last of them, and until then stands for one that is left.
 */
export function useRemoveAppliedOffer() {
  const { removeFromCart } = useCartOperations();
  const { addDiscountOfferToMinimalCart } = useMinimalCart();
  const hydrateWaitingLines = useHydrateWaitingLines();

  return useStableCallback((offer: Pick<AppliedOffer, 'id' | 'cartId'>): void => {
    const { cartId } = offer;
    store.dispatch(actions.loyalty.removeAppliedOffer(offer));
    if (!cartId) return;
    const state = store.getState();
    const isShared = selectors.loyalty
      .selectAppliedOffers(state)
      .some((other) => other.cartId === cartId);
    if (!isShared) return removeFromCart({ cartId });

    // Restaurants with the older menu have no such line.
    if (!wantedLines(state.ordering.cart).some((line) => line.cartId === cartId)) return;
    store.dispatch(actions.ordering.removeCartEntries([cartId]));
    const next = selectors.loyalty.selectDiscountAppliedCmsOffer(state);
    if (!next) return;
    addDiscountOfferToMinimalCart(next);
    void hydrateWaitingLines({ cartIds: [cartId] });
  });
}
