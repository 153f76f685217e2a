import {
  FixableEvaluationErrors,
  IncentiveEvaluationErrorCodes,
  type IncentiveEvaluationResult,
} from '@/state/loyalty/incentives';

interface Situation {
  isOffer: boolean;
  /** The guest lacks points for it. */
  isLocked: boolean;
  /** Why it can't be had at all; empty when it can. */
  errorMessage: string;
  isOffersCooldownActive: boolean;
  evaluationResults: readonly Pick<IncentiveEvaluationResult, 'code'>[];
  isMobileOrderOnly: boolean;
  /** The chosen restaurant takes My Code. */
  isCodeTakenHere: boolean;
  isCodeOpenToRewards: boolean;
}

/** How an offer or a reward can be redeemed now. */
export function getRedemptionWays({
  isOffer,
  isLocked,
  errorMessage,
  isOffersCooldownActive,
  evaluationResults,
  isMobileOrderOnly,
  isCodeTakenHere,
  isCodeOpenToRewards,
}: Situation): { onOrder: boolean; inRestaurant: boolean } {
  const isBlocked =
    errorMessage !== '' ||
    (isOffer && isOffersCooldownActive) ||
    evaluationResults.some(
      ({ code }) =>
        !FixableEvaluationErrors.has(code) ||
        // The guest would have to choose another way of getting the order first.
        code === IncentiveEvaluationErrorCodes.INVALID_SERVICE_MODE,
    );
  const onOrder = !isLocked && !isBlocked;
  const isForCode = isCodeTakenHere && !isMobileOrderOnly && (isOffer || isCodeOpenToRewards);
  return { onOrder, inRestaurant: onOrder && isForCode };
}
