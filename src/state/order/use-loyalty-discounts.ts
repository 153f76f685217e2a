import type { OrderFragment } from '@/generated/graphql-gateway';
import { selectors, useAppSelector } from '@/state/global-state';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';

import { getOrderDiscounts, type OrderDiscounts } from './order-discounts';

/** What comes off a priced order, for the totals, the tip and the commit. */
export function useLoyaltyDiscounts(serverOrder: OrderFragment | null | undefined): OrderDiscounts {
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const isPricingRewardApplication = useAppSelector(
    selectors.loyalty.selectIsPricingRewardApplication,
  );
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  return getOrderDiscounts({
    serverOrder,
    cartEntries,
    appliedLoyaltyRewards,
    isLoyaltyEnabled,
    isPricingRewardApplication,
  });
}
