import type { CartEntry } from '@/state/cart/cart-entry';
import { findRewardBenefitFromHydratedCartEntry } from '@/state/cart/minimal/map-hydrated-cart';
import { getParentIdFromUrl } from '@/state/cart/selection-labels';
import { selectors, useAppSelector } from '@/state/global-state';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';

import { useRewardsEvaluation } from './rewards-evaluation';

/** Finds the reward that could pay for a line of the cart. */
export function useGetAvailableRewards() {
  const available = useAppSelector(selectors.loyalty.selectAvailableLoyaltyRewardsMap);
  const { rewardsEvaluationMap } = useRewardsEvaluation();

  const getAvailableRewardFromCartEntry = (
    entry: CartEntry | null | undefined,
    /** Also one that can't be redeemed now. */
    { includeUnavailable = false } = {},
  ): EngineReward | undefined => {
    if (!entry) return undefined;
    const reward = available[entry._id];
    if (reward) {
      const isBlocked = rewardsEvaluationMap && reward.id in rewardsEvaluationMap;
      return isBlocked && !includeUnavailable ? undefined : reward;
    }
    const benefit = findRewardBenefitFromHydratedCartEntry(entry);
    return available[benefit?._id ?? ''] ?? available[getParentIdFromUrl(entry.url) ?? ''];
  };
  return { getAvailableRewardFromCartEntry };
}
