import type { OrderFragment } from '@/generated/graphql-gateway';
import { PosVendor } from '@/generated/graphql-gateway/enums';
import type { CartEntry } from '@/state/cart/cart-entry';
import { computeOtherDiscountAmount, getLoyaltyRewardsDiscount } from '@/state/loyalty/discounts';
import type { AppliedLoyaltyRewards } from '@/state/loyalty/incentives';
import { DiscountTypes } from '@/state/menu/menu-object-types';

interface Inputs {
  serverOrder: OrderFragment | null | undefined;
  /** The cart's own lines. */
  cartEntries: readonly CartEntry[];
  appliedLoyaltyRewards: AppliedLoyaltyRewards | null | undefined;
  isLoyaltyEnabled: boolean;
  /** Rewards have changed since the order was priced. */
  isPricingRewardApplication: boolean;
}

export interface OrderDiscounts {
  /** In cents, perhaps with a fraction; absent when nobody knows of a reward. */
  rewardDiscountAmount?: number;
  /** What comes off besides rewards. */
  additionalDiscountAmount: number;
}

/** What comes off a priced order. All amounts are positive. */
export function getOrderDiscounts({
  serverOrder,
  cartEntries,
  appliedLoyaltyRewards,
  isLoyaltyEnabled,
  isPricingRewardApplication,
}: Inputs): OrderDiscounts {
  const discounts = serverOrder?.cart.discounts;
  const other = computeOtherDiscountAmount(discounts);
  const reported = discounts?.find((one) => one?.name === DiscountTypes.REWARDS_DISCOUNTS)?.value;
  const rewardDiscountAmount =
    isLoyaltyEnabled && !isPricingRewardApplication
      ? getLoyaltyRewardsDiscount({
          cartEntries,
          loyaltyEnabled: isLoyaltyEnabled,
          appliedLoyaltyRewards,
        })
      : (reported ?? undefined);
  // This make of till counts the rewards in with its other discounts.
  const isIncluded =
    isLoyaltyEnabled &&
    serverOrder?.cart.posVendor === PosVendor.HALVERN &&
    other >= (rewardDiscountAmount ?? 0);
  return {
    rewardDiscountAmount,
    additionalDiscountAmount: isIncluded ? other - (rewardDiscountAmount ?? 0) : other,
  };
}
