import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { computeCartTotal } from '@/state/loyalty/discounts';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { deepEqual } from '@/utils/equality';

import type { CartEntry } from './cart-entry';
import { useCartOperations } from './operations/use-cart-operations';
import { useRepriceCartEntries } from './reprice';
import { countMeals, wantedLines, wantsMeals } from './wanted-lines';

/** Prices lines without storing them; those whose price still holds stay the same objects. */
function useReprice() {
  const reprice = useRepriceCartEntries();
  const isHydratedOnStoreChange = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  return (entries: CartEntry[]): CartEntry[] => {
    if (!isHydratedOnStoreChange) return reprice(entries);
    const repriced = reprice(entries, { fromScratch: true }).map((entry, at) =>
      deepEqual(entry, entries[at]) ? entries[at]! : entry,
    );
    return repriced.every((entry, at) => entry === entries[at]) ? entries : repriced;
  };
}

function useTotals(cartEntries: readonly CartEntry[]) {
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const offer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);

  /** Cents, after rewards and the discount on the whole order. */
  const calculateCartTotalWithDiscount = (entries = cartEntries) => {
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

/** The cart, and what a guest can do to it. Who only does takes `useCartOperations`. */
export function useCart() {
  const cart = useAppSelector(({ ordering }) => ordering.cart);
  const operations = useCartOperations();
  const repriceCartEntries = useReprice();
  const totals = useTotals(cart.cartEntries);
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
