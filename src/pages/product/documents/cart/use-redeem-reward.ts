import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getCartEntriesBenefit } from '@/state/loyalty/discounts';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { useGetAvailableRewards } from '@/state/order/use-cart-entry-rewards';
import { useStoreContext } from '@/state/store';
import { useDistance } from '@/state/store/use-distance';

import { findReplacedReward } from './replaced-reward';

/** Pays with points for the lines that the reward is good for. */
export function useRedeemReward() {
  const isUnstacking = Boolean(useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING));
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  const { removeFromCart } = useCartOperations();
  const { store: restaurant } = useStoreContext();
  const distanceToStore = useDistance({ restaurant, shouldUseUserCoordinatesIfAvailable: true });

  return (entries: readonly CartEntry[], rewardBenefitId: string): void => {
    const placed = new Set(entries.map(({ cartId }) => cartId));
    const isBenefit = (entry: CartEntry) => Boolean(getAvailableRewardFromCartEntry(entry));
    for (const entry of getCartEntriesBenefit(entries, isBenefit, rewardBenefitId)) {
      const reward = getAvailableRewardFromCartEntry(entry);
      const applied = selectors.loyalty.selectAppliedLoyaltyRewardsArray(store.getState()) ?? [];
      const [first] = applied;
      // An order that takes one reward has it already.
      if (isUnstacking && first && first.rewardId === reward?.id) continue;
      logTOVAREvent({
        name: CustomEventNames.REWARD_ADDED_TO_ORDER,
        type: EventTypes.Other,
        attributes: {
          engineId: reward?.id ?? '',
          sanityId: reward?.sanityId ?? '',
          name: reward?.name ?? '',
          redemptionMode: 'Online',
          distanceToStore,
        },
      });
      const replaced = findReplacedReward(applied, reward, isUnstacking);
      // What has just been put into the cart stays there.
      if (replaced && !placed.has(replaced.cartId)) removeFromCart(replaced);
      store.dispatch(
        actions.loyalty.applyReward({
          rewardBenefitId,
          cartId: entry.cartId,
          redemptionMethod: RewardRedemptionMethod.MOBILE,
          enableRewardUnstacking: isUnstacking,
        }),
      );
    }
  };
}
