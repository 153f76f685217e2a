import { useEffect, useState } from 'react';

import { toaster } from '@/components/toaster';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyOfferAvailabilityEvaluation } from '@/state/loyalty/availability/use-offer-availability';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Takes an offer out of the cart that can't be had any more: one each time the cart is opened. */
export function useRemoveExpiredOfferFromCart(): void {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const { removeFromCart } = useCartOperations();
  const { isOfferUnavailable } = useLoyaltyOfferAvailabilityEvaluation();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const discountOffer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const [hasRemoved, setHasRemoved] = useState(false);

  const onLine = appliedOffers.find(({ cartId }) =>
    cartEntries.some((entry) => entry.cartId === cartId),
  );
  const candidate = onLine ?? discountOffer;
  const isExpired = !hasRemoved && candidate !== undefined && isOfferUnavailable(candidate);

  const remove = useStableCallback(() => {
    if (onLine) {
      dispatch(actions.loyalty.removeAppliedOffer(onLine));
      removeFromCart(onLine);
    } else dispatch(actions.loyalty.resetAppliedDiscountOffers());
    toaster.informative(formatMessage({ id: 'removeExpiredOfferItem' }));
    setHasRemoved(true);
  });
  useEffect(() => {
    if (isExpired) remove();
  }, [isExpired, remove]);
}
