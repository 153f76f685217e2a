import { useMemo } from 'react';

import { createCartEntry } from '@/state/cart/build-entry';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCart } from '@/state/cart/use-cart';
import { selectors, useAppSelector } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID, type AppliedOffer } from '@/state/loyalty/incentives';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { mapEntryTypeToOfferType } from './map-entry-type-to-offer-type';

/** What stands for an offer on the whole order. The gateway knows it by an id of its own. */
const toDiscountLine = (offer: LoyaltyOffer): CartEntry => {
  const { _id, _type, name } = offer;
  const { vendorConfigs: _none, ...line } = createCartEntry({ item: { _id, _type, name } });
  return { ...line, cartId: DISCOUNT_OFFER_CART_ID, offerVendorConfigs: offer.vendorConfigs };
};

/** The lines that have an offer on them say so. */
export function markOfferLines(
  cartEntries: readonly CartEntry[],
  appliedOffers: readonly AppliedOffer[],
): CartEntry[] {
  const withOffer = new Set(appliedOffers.map(({ cartId }) => cartId));
  return cartEntries.map((entry) =>
    withOffer.has(entry.cartId) ? { ...entry, type: mapEntryTypeToOfferType(entry.type) } : entry,
  );
}

/** The lines that a price is asked for, and what they come to. */
export function usePricedEntries() {
  const { cartEntries, repriceCartEntries, calculateCartTotalWithDiscount } = useCart();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const discountOffer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);
  const isUnified = useEnableUnifiedMenu();

  // The gateway builds this line itself for restaurants with the unified menu.
  const hasDiscountLine = !isUnified && cartEntries.length > 0;
  const discountLine = useMemo(
    () => (hasDiscountLine && discountOffer ? toDiscountLine(discountOffer) : undefined),
    [hasDiscountLine, discountOffer],
  );
  const marked = useMemo(() => {
    const lines = markOfferLines(cartEntries, appliedOffers);
    if (!discountLine) return lines;
    // The cart may have one from a restaurant with the unified menu.
    return [...lines.filter(({ cartId }) => cartId !== DISCOUNT_OFFER_CART_ID), discountLine];
  }, [cartEntries, appliedOffers, discountLine]);

  const pricedEntries = useMemoAll(repriceCartEntries(marked));
  const { cartTotal, isCartTotalNegative } = calculateCartTotalWithDiscount(pricedEntries);
  return { pricedEntries, requestedAmountCents: Math.max(cartTotal, 0), isCartTotalNegative };
}
