import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { selectors, useAppSelector } from '@/state/global-state';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { useStoreContext } from '@/state/store';

export interface AppliedRewardRecord {
  /** `_id` of the reward's content. */
  rewardId: string;
  redemptionMethod: RewardRedemptionMethod;
  /** The line that the reward pays for. */
  cartId: string;
  /** Absent while the line waits for the gateway to build it. */
  loyaltyEngineId?: string;
}

/** The reward that the guest has already put on the order. */
export function useAppliedReward(): AppliedRewardRecord | undefined {
  // The waiting lines are read where they stand: a remembered answer would outlast them.
  'use no memo';
  const applied = useAppSelector(selectors.loyalty.selectAppliedReward);
  const { store } = useStoreContext();
  const { getAppliedReward } = useMinimalCart();
  if (applied?.sanityId) {
    const { sanityId, rewardId, redemptionMethod, cartId } = applied;
    return { rewardId: sanityId, redemptionMethod, cartId, loyaltyEngineId: rewardId };
  }
  const waiting = store.isOneMenu ? getAppliedReward() : undefined;
  if (!waiting?.rewardId) return undefined;
  const { rewardId, cartId } = waiting;
  return { rewardId, redemptionMethod: RewardRedemptionMethod.MOBILE, cartId };
}
