import type { CartEntry } from '@/state/cart/cart-entry';
import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';
import { validateAppliedReward } from '@/state/loyalty/rewards/validate-applied-reward';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useGetAvailableRewards } from '@/state/order/use-cart-entry-rewards';

export interface RedeemRewardState {
  /** The guest can put the reward on this line once more. */
  rewardRedeemable: boolean;
  /** It gives something that the menu doesn't list. */
  incentiveNotInMenu: boolean;
  redeemRewardLoading: boolean;
  hasSufficientBalance: boolean;
  limitPerOrderMet: boolean;
  /** Points for one time. */
  rewardPointCost: number;
}

const NO_REWARD: RedeemRewardState = {
  rewardRedeemable: false,
  incentiveNotInMenu: false,
  redeemRewardLoading: false,
  hasSufficientBalance: false,
  limitPerOrderMet: false,
  rewardPointCost: 0,
};

/** Whether a reward can pay for a line, and if not, why. A product page has no `cartId` yet. */
export function useRedeemRewardState({
  cartId,
  quantity,
  reward,
}: {
  cartId?: string;
  quantity: number;
  reward?: EngineReward;
}): RedeemRewardState {
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const isOneEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { sanityRewardsMap, loading } = useLoyaltyRewardsList();
  const points = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  const timesRewardApplied = useAppSelector(selectors.loyalty.selectTotalTimesRewardApplied);
  const timesOnLine = useAppSelector(
    (state) =>
      selectors.loyalty.selectAppliedLoyaltyRewards(state)[cartId ?? '']?.timesApplied ?? 0,
  );
  if (!reward || !isLoyaltyEnabled) return NO_REWARD;

  const { id, sanityId, rewardBenefitId, limitPerOrder } = reward;
  const rewardPointCost = reward.pointCost ?? 0;
  const state: RedeemRewardState = {
    ...NO_REWARD,
    rewardPointCost,
    hasSufficientBalance: points >= rewardPointCost,
    limitPerOrderMet:
      Boolean(limitPerOrder) && [timesRewardApplied[id], quantity].includes(limitPerOrder!),
    incentiveNotInMenu: Boolean(sanityRewardsMap?.[sanityId ?? '']?.incentiveNotInMenu),
  };
  if (!cartId) return state;

  const { isApplicable } = validateAppliedReward({
    availableRewards: { [rewardBenefitId ?? '']: reward },
    rewardBenefitId,
    // An order that takes one reward swaps it for this one.
    timesRewardApplied: isOneEnough ? {} : timesRewardApplied,
    points,
  });
  return {
    ...state,
    rewardRedeemable: isApplicable && timesOnLine < quantity,
    redeemRewardLoading: loading,
  };
}

/** The same for the reward that belongs to a line of the cart. */
export function useRedeemReward(entry?: CartEntry): RedeemRewardState {
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  return useRedeemRewardState({
    cartId: entry?.cartId,
    quantity: entry?.quantity ?? 0,
    reward: getAvailableRewardFromCartEntry(entry),
  });
}
