import type { RewardFragment as EngineReward } from '@/generated/graphql-gateway';
import { LoyaltyRewardType } from '@/generated/graphql-gateway/enums';

export type { EngineReward };
export type EngineRewardsMap = Record<string, EngineReward>;

export interface ParsedEngineRewards {
  /** Of the rewards for everybody. */
  engineRewardIds: string[];
  /** All rewards: those for everybody by their own ids, this guest's by the ids of their content. */
  engineRewardsMap: EngineRewardsMap;
  /** `_id` of the content of this guest's own rewards. */
  personalizedRewardIds: string[];
  /** This guest's own rewards by their ids at the engine. */
  personalizedRewardMap: EngineRewardsMap;
}

export function parseEngineRewards(
  rewards: readonly EngineReward[] | null | undefined,
): ParsedEngineRewards {
  const parsed: ParsedEngineRewards = {
    engineRewardIds: [],
    engineRewardsMap: {},
    personalizedRewardIds: [],
    personalizedRewardMap: {},
  };
  for (const reward of rewards ?? []) {
    const { id, type, sanityId } = reward;
    if (!id) continue;
    if (type === LoyaltyRewardType.PERSONALIZED && sanityId) {
      parsed.personalizedRewardIds.push(sanityId);
      parsed.engineRewardsMap[sanityId] = reward;
      parsed.personalizedRewardMap[id] = reward;
    } else {
      parsed.engineRewardIds.push(id);
      parsed.engineRewardsMap[id] = reward;
    }
  }
  return parsed;
}

/** What the engine says of a reward's content, whichever of its ids it is filed under. */
export const findEngineReward = (
  engineRewardsMap: EngineRewardsMap,
  reward: { _id: string; loyaltyEngineId?: string | null },
): EngineReward | undefined =>
  engineRewardsMap[reward.loyaltyEngineId ?? ''] ?? engineRewardsMap[reward._id];
