import { NumberInput } from '@/components/common/number-input';
import { useRedeemRewardState } from '@/components/loyalty/cart-line-reward/use-redeem-reward';
import {
  MAX_IN_RESTAURANT_CART_QUANTITY,
  MIN_IN_RESTAURANT_CART_QUANTITY,
  type RewardEntry,
} from '@/state/in-restaurant-redemption/cart-entry';

/** How often a reward is redeemed, as far as the points go. */
export function RewardRedemptionIncrementor({
  entry: { quantity, details },
  onChange,
}: {
  entry: RewardEntry;
  onChange: (quantity: number) => void;
}) {
  const { engineReward } = details;
  const { redeemRewardLoading, incentiveNotInMenu, limitPerOrderMet, hasSufficientBalance } =
    useRedeemRewardState({ reward: engineReward, quantity, cartId: engineReward.id });
  return (
    <NumberInput
      value={quantity}
      min={MIN_IN_RESTAURANT_CART_QUANTITY}
      max={MAX_IN_RESTAURANT_CART_QUANTITY}
      hideNumberInput
      displayedValue={quantity}
      disableDecrement={redeemRewardLoading}
      disableIncrement={
        redeemRewardLoading || incentiveNotInMenu || limitPerOrderMet || !hasSufficientBalance
      }
      ariaLabel={String(quantity)}
      decrementAriaLabel={`Decrement ${quantity} quantity`}
      incrementAriaLabel={`Increment ${quantity} quantity`}
      onChange={onChange}
    />
  );
}
