import {
  buildInCooldownEvaluationResult,
  buildOutOfDayPartEvaluationResult,
  buildVendorEvaluationResult,
  type IncentiveEvaluationResult,
  type IncentiveFeedbackMap,
} from '@/state/loyalty/incentives';
import type { RewardContent } from '@/state/loyalty/offers/types';
import {
  findEngineReward,
  type EngineRewardsMap,
} from '@/state/loyalty/rewards/parse-engine-rewards';
import type { DayPartDefinition } from '@/state/menu/day-parts';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import type { RestaurantMenu } from '@/state/menu/restaurant-menu/types';

/** What the rules ask of the chosen restaurant's menu. */
export type RewardsMenu = Pick<RestaurantMenu, 'isListed' | 'getStatus'>;

/**
 * What is in the way of each reward, by all of its ids at the loyalty engine. A reward that the
 * engine doesn't give this guest has an empty list; what can be redeemed has no entry.
 */
export function buildEvaluationResultsMap({
  rewards,
  engineRewardsMap,
  menu,
  dayParts,
  isCooldownActive,
}: {
  rewards: readonly RewardContent[];
  engineRewardsMap: EngineRewardsMap;
  menu: RewardsMenu;
  /** All that the restaurant has. */
  dayParts: readonly DayPartDefinition[];
  isCooldownActive: boolean;
}): IncentiveFeedbackMap {
  const { AVAILABLE, STORE_NOT_SELECTED, OUT_OF_DAYPART } = ItemAvailabilityStatus;

  const evaluate = (reward: RewardContent): IncentiveEvaluationResult | undefined => {
    if (!menu.isListed(reward)) return buildVendorEvaluationResult();
    const benefit = reward.incentives?.[0];
    const status = menu.getStatus(benefit && '_id' in benefit ? benefit : null, 'reward');
    if (status === OUT_OF_DAYPART) return buildOutOfDayPartEvaluationResult(reward, dayParts);
    if (status !== AVAILABLE && status !== STORE_NOT_SELECTED) return buildVendorEvaluationResult();
    return isCooldownActive ? buildInCooldownEvaluationResult() : undefined;
  };

  const results: IncentiveFeedbackMap = {};
  for (const reward of rewards) {
    const engineReward = findEngineReward(engineRewardsMap, reward);
    const isGiven = engineReward && !engineReward.locked;
    const result = isGiven ? evaluate(reward) : undefined;
    if (isGiven && !result) continue;
    for (const id of [reward.loyaltyEngineId, engineReward?.id]) {
      if (id) results[id] = result ? [result] : [];
    }
  }
  return results;
}
