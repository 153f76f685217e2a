import { useEffect, useState } from 'react';

import { toaster } from '@/components/toaster';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyOfferAvailabilityEvaluation } from '@/state/loyalty/availability/use-offer-availability';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { isFree } from '@/state/order/placement/machine';
import { usePlacementState } from '@/state/order/placement/placement';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Takes an offer out of the cart that can't be had any more: one each time the cart is opened. */
export function useRemoveExpiredOfferFromCart(): void {
  const formatMessage = useFormatMessage();
  const removeAppliedOffer = useRemoveAppliedOffer();
  const { isOfferUnavailable } = useLoyaltyOfferAvailabilityEvaluation();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const discountOffer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const [hasRemoved, setHasRemoved] = useState(false);

  const onLine = appliedOffers.find(({ cartId }) =>
    cartEntries.some((entry) => entry.cartId === cartId),
  );
  const candidate = onLine ?? discountOffer;
  // An order that is being placed uses its offer up, and takes it along.
  const isTaken = !isFree(usePlacementState());
  const isExpired =
    !hasRemoved && !isTaken && candidate !== undefined && isOfferUnavailable(candidate);

  const remove = useStableCallback(() => {
    const id = discountOffer?.loyaltyEngineId ?? '';
    removeAppliedOffer(onLine ?? { id, cartId: DISCOUNT_OFFER_CART_ID });
    toaster.informative(formatMessage({ id: 'removeExpiredOfferItem' }));
    setHasRemoved(true);
  });
  useEffect(() => {
    if (isExpired) remove();
  }, [isExpired, remove]);
}
