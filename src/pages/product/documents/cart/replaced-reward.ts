import type { AppliedRewardEntry } from '@/state/loyalty/incentives';
import { findRewardInAppliedRewards } from '@/state/loyalty/offers/lookups';

interface Reward {
  id?: string | null;
  limitPerOrder?: number | null;
}

/** The reward of another line that goes, with its line, when this one is put on the order. */
export function findReplacedReward(
  applied: readonly AppliedRewardEntry[],
  reward: Reward | undefined,
  /** An order takes one reward. */
  isUnstacking: boolean,
): AppliedRewardEntry | undefined {
  if (isUnstacking) return applied.find(({ rewardId }, at) => at === 0 && rewardId !== reward?.id);
  const held = findRewardInAppliedRewards(applied, reward?.id, reward?.limitPerOrder);
  return held.limitPerOrderMet ? held.appliedReward : undefined;
}
