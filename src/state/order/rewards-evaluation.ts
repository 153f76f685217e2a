import { useLoyaltyContext } from '@/state/loyalty';
import type { IncentiveFeedbackMap } from '@/state/loyalty/incentives';
import { createLateProvider } from '@/utils/create-late-provider';
import { createStrictContext } from '@/utils/create-strict-context';
import { useEvaluateRewards } from './use-evaluate-rewards';

export interface RewardsEvaluation {
  /**
   * What is in the way of each reward at the chosen restaurant, by its id at the loyalty engine;
   * absent while nobody knows, which isn't the same as nothing.
   */
  rewardsEvaluationMap?: IncentiveFeedbackMap;
}

const [RewardsEvaluationContext, useRewardsEvaluationContext] =
  createStrictContext<RewardsEvaluation>('RewardsEvaluationContext');

/** Works it out once for all lines of the cart and all screens. */
export const RewardsEvaluationProvider = createLateProvider(RewardsEvaluationContext, {}, () =>
  useEvaluateRewards(),
);

/** Which rewards can be redeemed now, with what the engine and the content service say of them. */
export function useRewardsEvaluation() {
  const { rewardsEvaluationMap } = useRewardsEvaluationContext();
  const { engineRewardsMap, sanityRewardsMap } = useLoyaltyContext();
  return { rewardsEvaluationMap, engineRewardsMap, sanityRewardsMap };
}
