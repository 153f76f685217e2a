import { actions, selectors, store } from '@/state/global-state';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';

import { isRewardEntry, type InRestaurantCart } from './cart-entry';

const getApplied = () => selectors.loyalty.selectAppliedLoyaltyRewards(store.getState());

/**
 * Sets aside the points for just what My Code holds, and gives the rest back. Says whether the guest
 * can have all of it.
 */
export function reserveRewards(cart: InRestaurantCart, enableRewardUnstacking: boolean): boolean {
  const rewards = cart.filter(isRewardEntry);
  for (const [cartId, { redemptionMethod, timesApplied }] of Object.entries(getApplied())) {
    if (redemptionMethod !== RewardRedemptionMethod.IN_RESTAURANT) continue;
    const held = rewards.find(({ details }) => details.engineReward.id === cartId)?.quantity ?? 0;
    for (let times = timesApplied; times > held; times -= 1) {
      store.dispatch(actions.loyalty.unApplyReward({ cartId }));
    }
  }
  return rewards.every(({ quantity, details: { engineReward } }) => {
    const cartId = engineReward.id;
    const getTimes = () => getApplied()[cartId]?.timesApplied ?? 0;
    if (getTimes() < quantity) {
      store.dispatch(
        actions.loyalty.applyReward({
          cartId,
          rewardBenefitId: engineReward.rewardBenefitId ?? '',
          redemptionMethod: RewardRedemptionMethod.IN_RESTAURANT,
          quantity: quantity - getTimes(),
          enableRewardUnstacking,
        }),
      );
    }
    return getTimes() >= quantity;
  });
}
