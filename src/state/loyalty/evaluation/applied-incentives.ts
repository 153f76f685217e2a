import type { LoyaltyAppliedIncentiveInput } from '@/generated/graphql-gateway';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';

import type { AppliedLoyaltyReward, AppliedOffer } from '../incentives';

/** What is on the cart already, as the loyalty engine is told when it judges the rest. */
export type EvaluationAppliedIncentive = LoyaltyAppliedIncentiveInput;

export const parseOffer = ({
  id,
  cartId,
}: Pick<AppliedOffer, 'id' | 'cartId'>): EvaluationAppliedIncentive | null =>
  id ? { id, lineId: cartId, type: LoyaltyPromotionType.OFFER } : null;

export const parseOffers = (
  appliedOffers: readonly Pick<AppliedOffer, 'id' | 'cartId'>[],
): EvaluationAppliedIncentive[] =>
  appliedOffers.map(parseOffer).filter((incentive) => incentive !== null);

export const parseReward = (
  { rewardId }: Pick<AppliedLoyaltyReward, 'rewardId'>,
  cartId: string,
): EvaluationAppliedIncentive => ({
  id: rewardId,
  lineId: cartId,
  type: LoyaltyPromotionType.REWARD,
});
