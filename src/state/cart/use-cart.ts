import { selectors, useAppSelector } from '@/state/global-state';
import { computeCartTotal } from '@/state/loyalty/discounts';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';

import { CartEntryType, type CartEntry } from './cart-entry';
import type { CartState } from './hydration/queue';
import { calculateEntryTotalPrice } from './minimal/prices';
import { useCartOperations } from './operations/use-cart-operations';
import { useRepriceCartEntries } from './reprice';
import { countMeals, wantedLines, wantsMeals } from './wanted-lines';

/** A new line costs what its page said until it is built, a change what the line has cost so far. */
function toPricedLines({ cartEntries, minimalCartEntries }: CartState): CartEntry[] {
  const standing = new Set(cartEntries.map(({ cartId }) => cartId));
  const added = minimalCartEntries.filter(
    ({ cartId }) => !standing.has(cartId) && cartId !== DISCOUNT_OFFER_CART_ID,
  );
  const priced = added.map((line): CartEntry => {
    const { cartId, id: _id, name, quantity, isDonation } = line;
    const price = calculateEntryTotalPrice(line);
    return {
      cartId,
      _id,
      type: CartEntryType.item,
      name,
      quantity,
      isDonation,
      price,
      children: [],
    };
  });
  return [...cartEntries, ...priced];
}

function useTotals(cart: CartState) {
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const offer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);

  /** Cents, after rewards and the discount on the whole order. */
  const calculateCartTotalWithDiscount = (entries = toPricedLines(cart)) => {
    const appliedLoyaltyOfferDiscount = offer?.incentives?.[0];
    const cartTotal = computeCartTotal(entries, {
      loyaltyEnabled,
      appliedLoyaltyRewards,
      appliedLoyaltyOfferDiscount,
    });
    // While the lines are still being built, an offer hasn't taken off too much.
    return { cartTotal, isCartTotalNegative: entries.length > 0 && cartTotal < 0 };
  };
  const calculateCartTotal = () => Math.max(0, calculateCartTotalWithDiscount().cartTotal);
  return { calculateCartTotalWithDiscount, calculateCartTotal };
}

/** The cart, and what a guest can do to it. For the commands alone there is `useCartOperations`. */
export function useCart() {
  const cart = useAppSelector(({ ordering }) => ordering.cart);
  const operations = useCartOperations();
  const repriceCartEntries = useRepriceCartEntries();
  const totals = useTotals(cart);
  return {
    ...operations,
    ...totals,
    repriceCartEntries,
    cartEntries: cart.cartEntries,
    /** New lines and changes that the gateway has yet to build. No order goes out without them. */
    waitingCartEntries: cart.minimalCartEntries,
    isCartEmpty: wantedLines(cart).length === 0,
    /** What waits counts too. */
    hasItemsOrCombos: wantsMeals(cart),
    numberOfItemsInCart: countMeals(cart),
  };
}
