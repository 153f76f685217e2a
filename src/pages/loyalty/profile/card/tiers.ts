import type { EngineRewardsMap } from '@/state/loyalty/rewards/parse-engine-rewards';
import type { RewardCategory } from '@/state/loyalty/rewards/use-reward-categories';

/** One rung of the ladder that a guest climbs with points. */
export interface RewardTier {
  points: number;
  label: string;
}

interface Rewards {
  engineRewardsMap: EngineRewardsMap;
  rewardCategories: readonly RewardCategory[];
}

/** What the first reward of each category costs, the cheapest first. */
export function getTiers({ engineRewardsMap, rewardCategories }: Rewards): RewardTier[] {
  return rewardCategories
    .filter(({ label }) => Boolean(label?.en))
    .flatMap(({ rewards }) => {
      const known = rewards.find(({ loyaltyEngineId: id }) => id && id in engineRewardsMap);
      const points = engineRewardsMap[known?.loyaltyEngineId ?? '']?.pointCost;
      return typeof points === 'number' ? [{ points, label: String(points) }] : [];
    })
    .toSorted((one, other) => one.points - other.points);
}
