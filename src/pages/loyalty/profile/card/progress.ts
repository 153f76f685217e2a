import type { RewardTier } from './tiers';

export interface ProgressData {
  /** 0 to 100: of the way to the first tier before it is reached, of the whole ladder from there. */
  progressPercentage: number;
  /** Zero or less once every tier is reached. */
  pointsNeededForNextTier: number;
  /** How many tiers are reached. */
  currentTier: number;
}

export interface AnimationState {
  shouldAnimate: boolean;
  /** Both as `progressPercentage`. */
  startValue: number;
  targetValue: number;
}

export function getNextTierInfo(tiers: readonly RewardTier[], points: number) {
  const nextTierIndex = tiers.findIndex((tier) => tier.points > points);
  return { nextTierIndex, nextTierPoints: tiers[nextTierIndex]?.points ?? 0 };
}

/** The tiers stand evenly spaced, whatever lies between them in points. */
export function calculateProgressPercentage(tiers: readonly RewardTier[], points: number): number {
  if (tiers.length <= 1) return 0;
  const { nextTierIndex, nextTierPoints } = getNextTierInfo(tiers, points);
  if (nextTierIndex === -1) return 100;
  if (nextTierIndex === 0) return (points / nextTierPoints) * 100;
  const reached = nextTierIndex - 1;
  const reachedPoints = tiers[reached]!.points;
  const fraction = (points - reachedPoints) / (nextTierPoints - reachedPoints);
  return ((reached + fraction) * 100) / (tiers.length - 1);
}

export function getProgressData(tiers: readonly RewardTier[], points: number): ProgressData {
  const { nextTierIndex, nextTierPoints } = getNextTierInfo(tiers, points);
  return {
    progressPercentage: calculateProgressPercentage(tiers, points),
    pointsNeededForNextTier: nextTierPoints - points,
    currentTier: nextTierIndex === -1 ? tiers.length : nextTierIndex,
  };
}

export function getAnimationState(
  tiers: readonly RewardTier[],
  points: number,
  lastSeenPoints: number,
): AnimationState {
  const firstTier = tiers[0]?.points ?? 0;
  // A climb past the first tier starts there: before it the bar has another scale.
  const crossesFirstTier = lastSeenPoints < firstTier && points >= firstTier;
  return {
    shouldAnimate: points > lastSeenPoints,
    startValue: calculateProgressPercentage(tiers, crossesFirstTier ? firstTier : lastSeenPoints),
    targetValue: calculateProgressPercentage(tiers, points),
  };
}
