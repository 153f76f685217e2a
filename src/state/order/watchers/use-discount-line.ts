import { useEffect } from 'react';

import { useHydrateWaitingLines } from '@/state/cart/hydration/use-hydrate-waiting-lines';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { wantedLines } from '@/state/cart/wanted-lines';
import { selectors, useAppSelector } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

/**
 * Restaurants with the unified menu know a discount on the whole order by its line. One that was put
 * on the cart at a restaurant with the older menu has none yet.
 */
export function useDiscountLine(isCartBeingRebuilt: boolean): void {
  const isUnified = useEnableUnifiedMenu();
  const offer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);
  const hasLine = useAppSelector(({ ordering }) =>
    wantedLines(ordering.cart).some(({ cartId }) => cartId === DISCOUNT_OFFER_CART_ID),
  );
  const { addDiscountOfferToMinimalCart } = useMinimalCart();
  const hydrateWaitingLines = useHydrateWaitingLines();

  useEffect(() => {
    if (!isUnified || isCartBeingRebuilt || !offer || hasLine) return;
    addDiscountOfferToMinimalCart(offer);
    void hydrateWaitingLines({ cartIds: [DISCOUNT_OFFER_CART_ID] });
  }, [
    isUnified,
    isCartBeingRebuilt,
    offer,
    hasLine,
    addDiscountOfferToMinimalCart,
    hydrateWaitingLines,
  ]);
}
