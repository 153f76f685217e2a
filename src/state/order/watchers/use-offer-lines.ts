import { useEffect } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { selectors, store, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { getCmsOffersMapByCmsId } from '@/state/loyalty/offers/lookups';
import { toaster } from '@/state/ui/toaster';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { isOfferType, validateCartEntries } from '../unavailable-entries';
import { useRemoveAppliedOffer } from '../use-remove-applied-offer';

/** Lines that an offer has brought leave the cart when the offer is gone. */
export function useOfferLines(): void {
  const formatMessage = useFormatMessage();
  const { removeFromCart } = useCartOperations();
  const removeAppliedOffer = useRemoveAppliedOffer();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const incentiveIds = useAppSelector(selectors.loyalty.selectIncentivesIds);
  const cmsOffers = useAppSelector(selectors.loyalty.selectCmsOffers);
  const offersLoading = useAppSelector(selectors.loyalty.selectOffersLoading);
  const { areOffersKnown } = useLoyaltyContext();
  // After a start they come in parts, and an offer that is still to come isn't gone.
  const isComplete = areOffersKnown && !offersLoading && cmsOffers.length > 0;

  useEffect(() => {
    if (!isComplete) return;
    const known = getCmsOffersMapByCmsId(cmsOffers);
    for (const offer of selectors.loyalty.selectAppliedOffers(store.getState())) {
      if (offer.cartId && !known[offer.cmsId]) removeAppliedOffer(offer);
    }
  }, [isComplete, cmsOffers, removeAppliedOffer]);

  const remove = useStableCallback((entry: CartEntry): void => {
    removeFromCart(entry);
    // The guest has added it for itself, before the app knew better, and would miss it in the bag.
    if (!isOfferType(entry.type)) {
      toaster.negative(formatMessage({ id: 'removeFromCartSuccess' }, { itemName: entry.name }));
    }
  });
  useEffect(() => {
    if (incentiveIds.size === 0) return;
    validateCartEntries(cartEntries, appliedOffers, incentiveIds, remove);
  }, [appliedOffers, cartEntries, incentiveIds, remove]);
}
