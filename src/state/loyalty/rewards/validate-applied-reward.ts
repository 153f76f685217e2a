import type { RewardFragment as EngineReward } from '@/generated/graphql-gateway';

import type { AppliedLoyaltyRewards } from '../incentives';

/** For each thing that a reward gives (`rewardBenefitId`), the reward that gives it for least. */
export type AvailableLoyaltyRewardsMap = Record<string, EngineReward>;

/** How often each reward is applied, by its id at the engine. */
export type TimesRewardApplied = Record<string, number>;

export function countRewards(applied: AppliedLoyaltyRewards): TimesRewardApplied {
  const counts: TimesRewardApplied = {};
  for (const { rewardId, timesApplied } of Object.values(applied)) {
    if (timesApplied) counts[rewardId] = (counts[rewardId] ?? 0) + timesApplied;
  }
  return counts;
}

/** How many more units of a reward the order takes. */
export const countRewardsLeft = (
  { id, limitPerOrder }: Pick<EngineReward, 'id' | 'limitPerOrder'>,
  timesRewardApplied: TimesRewardApplied,
): number => Math.max(0, (limitPerOrder || Infinity) - (timesRewardApplied[id] ?? 0));

/**
 * Whether a reward can be put on the order once more: the one rule for its button, for lines that
 * are still being built and for what is then applied.
 */
export function validateAppliedReward({
  availableRewards,
  rewardBenefitId,
  timesRewardApplied,
  quantity = 1,
  points,
}: {
  availableRewards: AvailableLoyaltyRewardsMap;
  rewardBenefitId: string | null | undefined;
  /** Without what this one takes the place of. */
  timesRewardApplied: TimesRewardApplied;
  quantity?: number;
  /** Those that no applied reward has taken. */
  points: number;
}):
  | { isApplicable: true; mappedReward: EngineReward }
  | { isApplicable: false; mappedReward?: undefined } {
  const mappedReward = availableRewards[rewardBenefitId ?? ''];
  if (!mappedReward) return { isApplicable: false };
  const isApplicable =
    (mappedReward.pointCost ?? 0) * quantity <= points &&
    quantity <= countRewardsLeft(mappedReward, timesRewardApplied);
  return isApplicable ? { isApplicable, mappedReward } : { isApplicable };
}
