import {
  useLoyaltyUserOffersLazyQuery,
  useLoyaltyUserRewardsLazyQuery,
  type LoyaltyOffersInput,
  type LoyaltyRewardsInput,
} from '@/generated/graphql-gateway';
import {
  LoyaltyOfferRedemptionType,
  LoyaltyPromotionType,
} from '@/generated/graphql-gateway/enums';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import type { AppliedLoyaltyRewards, AppliedOffer, IncentiveFeedbackMap } from '../incentives';
import { parseOffers, parseReward } from './applied-incentives';
import { createAppliedFeedbackMap } from './feedback-maps';

/** The cart, the restaurant and the way of paying, as far as they are known. */
type Circumstances = Pick<
  LoyaltyOffersInput & LoyaltyRewardsInput,
  'cartEntries' | 'paymentMethod' | 'serviceMode' | 'storeId' | 'subtotalAmount'
>;

export type IncentivesEvaluationInput = Circumstances & { loyaltyId: string } & (
    | {
        incentiveType: typeof LoyaltyPromotionType.OFFER;
        appliedIncentives: readonly Pick<AppliedOffer, 'id' | 'cartId'>[];
      }
    | {
        incentiveType: typeof LoyaltyPromotionType.REWARD;
        appliedIncentives: AppliedLoyaltyRewards;
      }
  );

/** Asks the loyalty engine whether what the guest has applied still holds. */
export function useLoyaltyIncentivesEvaluation() {
  const [askOffers] = useLoyaltyUserOffersLazyQuery({ fetchPolicy: 'no-cache' });
  const [askRewards] = useLoyaltyUserRewardsLazyQuery({ fetchPolicy: 'no-cache' });

  /**
   * Gives what is in the way of the applied incentives, or nothing when the engine's answer holds no
   * list of them. Throws when the engine can't be asked.
   */
  const evaluateLoyaltyIncentives = useStableCallback(
    async (input: IncentivesEvaluationInput): Promise<IncentiveFeedbackMap | undefined> => {
      const { incentiveType, appliedIncentives, loyaltyId, ...circumstances } = input;
      const common = { ...circumstances, omitInvalids: false, isTransactionCreation: true };

      if (incentiveType === LoyaltyPromotionType.OFFER) {
        const applied = parseOffers(appliedIncentives);
        const ids = applied.map(({ id }) => id);
        const redemptionTypes = [LoyaltyOfferRedemptionType.STANDARD];
        const where = { ...common, appliedIncentives: applied, ids, redemptionTypes };
        const { data, error } = await askOffers({ variables: { loyaltyId, where } });
        if (error) throw report('Offers', error);
        const offers = data?.loyaltyUserV2?.offers;
        return offers ? createAppliedFeedbackMap('offer', ids, offers) : undefined;
      }

      const applied = Object.entries(appliedIncentives).map(([cartId, reward]) =>
        parseReward(reward, cartId),
      );
      const rewardIds = applied.map(({ id }) => id);
      const where = { ...common, appliedIncentives: applied, rewardIds };
      const { data, error } = await askRewards({ variables: { loyaltyId, where } });
      if (error) throw report('Rewards', error);
      const rewards = data?.loyaltyUserV2?.rewards;
      return rewards ? createAppliedFeedbackMap('reward', rewardIds, rewards) : undefined;
    },
  );
  return { evaluateLoyaltyIncentives };
}

function report(kind: 'Offers' | 'Rewards', error: Error): Error {
  logger.error(`${kind} evaluation error: ${String(error)}`);
  return error;
}
