import { useRedeemReward } from '@/components/loyalty/cart-line-reward/use-redeem-reward';
import { randomUUID } from '@/platform/random';
import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store, useAppDispatch } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useGetAvailableRewards } from '@/state/order/use-cart-entry-rewards';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';

import { useCartLinesContext } from '../context';

/** Puts the same once more into the cart. Its reward comes along if there are points for it. */
export function useDuplicateLine(item: CartEntry): () => void {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const { announceA11yCartMessage } = useCartLinesContext();
  const { addItemToCart } = useCartOperations();
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  const { hasSufficientBalance, limitPerOrderMet } = useRedeemReward(item);

  return () => {
    logButtonClick(
      { attributes: { component: ClickEventComponentNames.BUTTON, name: 'Duplicate item' } },
      { logDuplicateClickEvent: true },
    );
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
    const cartId = randomUUID();
    // The gateway has built the line already.
    addItemToCart({ ...item, cartId, lineId: cartId }, undefined, true, true);
    announceA11yCartMessage(formatMessage({ id: 'addToCartSuccess' }, { itemName: item.name }));

    const applied = selectors.loyalty.selectAppliedLoyaltyRewards(store.getState());
    const rewardBenefitId = getAvailableRewardFromCartEntry(item)?.rewardBenefitId;
    const canRedeem = hasSufficientBalance && !limitPerOrderMet && !isUnstacking;
    if (applied[item.cartId] && rewardBenefitId && canRedeem) {
      dispatch(actions.loyalty.applyReward({ cartId, rewardBenefitId }));
    }
  };
}
