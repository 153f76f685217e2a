import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { useAppliedReward } from '@/state/order/use-applied-reward';

/** Takes the reward off the order or off My Code. */
export function RemoveRewardButton() {
  const formatMessage = useFormatMessage();
  const applied = useAppliedReward();
  const { removeFromCart } = useCartOperations();
  const { inRestaurantRedemptionCart, removeInRestaurantRedemptionEntry } =
    useInRestaurantRedemptionContext();

  const remove = () => {
    if (!applied) return;
    const { cartId, rewardId, redemptionMethod } = applied;
    if (redemptionMethod === RewardRedemptionMethod.IN_RESTAURANT) {
      const entry = inRestaurantRedemptionCart.find(
        ({ details }) => 'reward' in details && details.reward._id === rewardId,
      );
      if (entry) removeInRestaurantRedemptionEntry(entry);
      return;
    }
    store.dispatch(actions.loyalty.unApplyReward({ cartId }));
    removeFromCart({ cartId });
  };
  return (
    <ActionButton
      size={ActionButtonSizes.SMALL}
      variant={ActionButtonVariants.OUTLINE}
      onPress={remove}
    >
      {formatMessage({ id: 'remove' })}
    </ActionButton>
  );
}
