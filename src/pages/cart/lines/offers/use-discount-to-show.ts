import { selectors, useAppSelector } from '@/state/global-state';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { IncentiveEvaluationErrorCodes } from '@/state/loyalty/incentives';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';

/** Of several discounts on the order the one that keeps the guest from going on: its row says why. */
export function useDiscountToShow(): LoyaltyOffer | undefined {
  const discounts = useAppSelector(selectors.loyalty.selectAppliedDiscounts);
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap);
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  const getProblems = ({ loyaltyEngineId }: LoyaltyOffer) => feedback[loyaltyEngineId ?? ''] ?? [];

  const isInTheWay = (offer: LoyaltyOffer) =>
    !checkLoyaltyOfferAvailability(offer) ||
    getProblems(offer).some(
      ({ code }) => code !== IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD,
    );
  return (
    discounts.find(isInTheWay) ??
    // The way of paying is in the way on the next page only.
    discounts.find((offer) => getProblems(offer).length > 0) ??
    discounts[0]
  );
}
