import { useEffect, useEffectEvent } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway/types';
import { useAuthContext } from '@/state/auth';
import { useCart } from '@/state/cart/use-cart';
import { selectors, useAppSelector } from '@/state/global-state';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { IncentiveEvaluationErrorCodes } from '@/state/loyalty/incentives';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { useCartContext } from '../context';
import { useCartHasUnavailableOffers } from './use-cart-has-unavailable-offers';

const UNAVAILABLE_OFFER = 'An item in your offer is not available at this restaurant.';
const BELOW_MINIMUM = 'Your cart does not meet the minimum price required';

/** The order for the log, which needn't know whose it is, where it goes and what pays it. */
function withoutGuest({ delivery: _delivery, cart, ...order }: OrderFragment) {
  const { customerName: _name, payment: _payment, ...bill } = cart;
  return { ...order, cart: bill };
}

/** What the offers and rewards on the cart have against going on. */
export function useOfferProblems() {
  const { user } = useAuthContext();
  const { serverOrder } = useCartContext();
  const { cartEntries, calculateCartTotalWithDiscount } = useCart();
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  const selectedOffer = useAppSelector(selectors.loyalty.selectSelectedOffer);
  // The way of paying is chosen on the next page.
  const { length: errorCount } = useAppSelector((state) =>
    selectors.loyalty.selectIncentiveErrorsFilteredByCode(
      state,
      IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD,
    ),
  );
  const rewardsFeedback = useAppSelector(selectors.loyalty.selectRewardsFeedbackMap);
  const cartHasUnavailableOffers = useCartHasUnavailableOffers();
  // Only for the log: an offer that the guest has picked and then left alone is in nobody's way.
  const isSelectedOfferAvailable = !selectedOffer || checkLoyaltyOfferAvailability(selectedOffer);
  const { isCartTotalNegative } = calculateCartTotalWithDiscount();

  const severity = LogUserErrorSeverity.Recoverable;
  useLogUserErrorMessage({
    message: UNAVAILABLE_OFFER,
    severity,
    logWhenTrue: cartHasUnavailableOffers,
  });
  useLogUserErrorMessage({
    message: BELOW_MINIMUM,
    severity,
    logWhenTrue: isCartTotalNegative,
    context: { serverOrder: serverOrder && withoutGuest(serverOrder) },
  });
  const warn = useEffectEvent((message: string) =>
    logger.warn({
      message,
      cognitoId: user?.cognitoId,
      cartEntries,
      isSelectedLoyaltyOfferAvailable: isSelectedOfferAvailable,
      cartHasUnavailableOffers,
      selectedLoyaltyOffer: selectedOffer,
      localStorageAppliedOffers: WebLocalStorage.getItem(StorageKeys.APPLIED_LOYALTY_OFFERS),
      localStorageAppliedRewards: WebLocalStorage.getItem(StorageKeys.APPLIED_LOYALTY_REWARDS),
    }),
  );
  useEffect(() => {
    if (cartHasUnavailableOffers) warn(`Displaying "${UNAVAILABLE_OFFER}"`);
  }, [cartHasUnavailableOffers, cartEntries, selectedOffer, user?.cognitoId]);
  useEffect(() => {
    if (errorCount > 0) {
      warn('There is an Offer with errors in the filteredOfferErrorList array');
    }
  }, [errorCount, cartEntries, selectedOffer, user?.cognitoId]);

  return {
    offerIsValid: !cartHasUnavailableOffers,
    disabled:
      errorCount > 0 ||
      Object.keys(rewardsFeedback).length > 0 ||
      cartHasUnavailableOffers ||
      isCartTotalNegative,
  };
}
