import type { RewardContent } from '../offers/types';
import type { ParsedEngineRewards } from './parse-engine-rewards';

/** Content of rewards: this guest's own also by their ids at the engine. */
export type SanityRewardsMap = Record<string, RewardContent>;

/** The content of the rewards that the engine offers this guest. */
export function joinRewards(
  { engineRewardsMap, personalizedRewardMap }: ParsedEngineRewards,
  allRewards: readonly RewardContent[],
  personalizedRewards: readonly RewardContent[],
): { rewards: RewardContent[]; sanityRewardsMap: SanityRewardsMap } {
  const rewards = [
    ...allRewards.filter(({ loyaltyEngineId }) => (loyaltyEngineId ?? '') in engineRewardsMap),
    ...personalizedRewards,
  ];
  const sanityRewardsMap = Object.fromEntries(rewards.map((reward) => [reward._id, reward]));
  for (const [engineId, { sanityId }] of Object.entries(personalizedRewardMap)) {
    const content = sanityRewardsMap[sanityId ?? ''];
    if (content) sanityRewardsMap[engineId] = content;
  }
  return { rewards, sanityRewardsMap };
}
