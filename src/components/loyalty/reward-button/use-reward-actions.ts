import type { CartEntry } from '@/state/cart/cart-entry';
import { actions, selectors, store, useAppDispatch, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { useGetAvailableRewards } from '@/state/order/use-cart-entry-rewards';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';

const tick = () => hapticNotification({ type: HapticsNotificationType.SUCCESS });

/** Redeems the reward of a cart line once more, or takes one redemption back. */
export function useRewardActions(entry: CartEntry) {
  const dispatch = useAppDispatch();
  const isOneEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const applied = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  const { cartId } = entry;

  /** Says whether anything changed; only then is there a new price to wait for. */
  const change = (action: Parameters<typeof dispatch>[0]): boolean => {
    const read = () => selectors.loyalty.selectAppliedLoyaltyRewards(store.getState());
    const before = read();
    dispatch(action);
    if (read() === before) return false;
    dispatch(actions.loyalty.setIsPricingRewardApplication(true));
    tick();
    return true;
  };

  return {
    /** An order takes one reward, and it has one. */
    mustSwap:
      isOneEnough &&
      Object.values(applied).some(
        ({ redemptionMethod }) => redemptionMethod === RewardRedemptionMethod.MOBILE,
      ),
    /** False when the reward can't be had once more. */
    addReward: (): boolean => {
      const reward = getAvailableRewardFromCartEntry(entry);
      if (!reward?.rewardBenefitId) return false;
      return change(
        actions.loyalty.applyReward({
          cartId,
          rewardBenefitId: reward.rewardBenefitId,
          enableRewardUnstacking: isOneEnough,
        }),
      );
    },
    removeReward: () => change(actions.loyalty.unApplyReward({ cartId })),
  };
}
