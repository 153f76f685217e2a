import type { RewardsSectionFragment } from '@/generated/sanity-graphql';
import { IncentiveEvaluationErrorCodes } from '@/state/loyalty/incentives';
import { findEngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useRewardsEvaluation } from '@/state/order/rewards-evaluation';

type RewardsList = RewardsSectionFragment['rewardsList'];
type RewardDocument = NonNullable<NonNullable<NonNullable<RewardsList>[number]>['reward']>;

export type CarouselReward = RewardDocument & {
  locked: boolean;
  pointCost: number;
  rewardBenefitId: string;
  /** Sold at the chosen restaurant now. */
  isAvailable: boolean;
  isAvailabilityLoading: boolean;
};

const NOT_SOLD_NOW: readonly string[] = [
  IncentiveEvaluationErrorCodes.NOT_AVAILABLE_IN_STORE,
  IncentiveEvaluationErrorCodes.OUT_OF_DAY_PART,
];

/** The rewards of a list that the loyalty engine knows, with what it says of them. */
export function useCarouselRewards({ rewards }: { rewards: RewardsList }): CarouselReward[] {
  const { engineRewardsMap, rewardsEvaluationMap } = useRewardsEvaluation();
  return (rewards ?? []).flatMap((entry) => {
    const reward = entry?.reward;
    const known = reward && findEngineReward(engineRewardsMap, reward);
    if (!known) return [];
    const results = rewardsEvaluationMap?.[reward.loyaltyEngineId ?? ''] ?? [];
    return {
      ...reward,
      locked: known.locked ?? false,
      pointCost: known.pointCost ?? 0,
      rewardBenefitId: known.rewardBenefitId ?? '',
      isAvailable: !results.some(({ code }) => NOT_SOLD_NOW.includes(code)),
      isAvailabilityLoading: rewardsEvaluationMap === undefined,
    };
  });
}
