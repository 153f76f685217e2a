import type { OrderFragment } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import { emptyCart, readCartEntries } from '@/state/cart/operations/lines';
import { wantsMeals } from '@/state/cart/wanted-lines';
import { actions, store } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';

/**
 * Takes the lines of a placed order out of the cart, with their offers and rewards, and gives them.
 * What the guest has put in since the press is for the next order.
 */
export function takeOutOrdered({ cart }: Pick<OrderFragment, 'cart'>): CartEntry[] {
  const entries = readCartEntries();
  const ordered = new Set(cart.cartEntries?.map(({ lineId }) => lineId));
  const isNamed = ({ cartId, lineId }: CartEntry) => ordered.has(lineId ?? cartId);
  // Nobody gives or gets a discount twice for having added a pie.
  const isTaken = (entry: CartEntry) =>
    isNamed(entry) || entry.isDonation || entry.cartId === DISCOUNT_OFFER_CART_ID;
  const { minimalCartEntries } = store.getState().ordering.cart;
  const stays = {
    cartEntries: entries.filter((entry) => !isTaken(entry)),
    // Also what the gateway has yet to build, with the offer that brings it.
    minimalCartEntries: minimalCartEntries.filter(({ cartId }) => !ordered.has(cartId)),
  };
  if (!entries.some(isNamed) || !wantsMeals(stays)) {
    emptyCart();
    return entries;
  }
  const taken = entries.filter(isTaken);
  const cartIds = [...taken.map(({ cartId }) => cartId), DISCOUNT_OFFER_CART_ID];
  store.dispatch(actions.ordering.removeCartEntries(cartIds));
  store.dispatch(actions.loyalty.removeAppliedRewards({ cartIds }));
  for (const cartId of cartIds) {
    store.dispatch(actions.loyalty.removeAppliedOfferByCartEntry({ cartId }));
  }
  return taken;
}
