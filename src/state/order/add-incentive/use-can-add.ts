import { selectors, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { getOfferOfEntry } from '@/state/in-restaurant-redemption/cart-entry';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getCanStackOfferCheck } from '@/state/loyalty/offers/lookups';
import { isLoyaltyOffer, type IncentiveContent } from '@/state/loyalty/offers/types';
import type { AppliedOffer } from '@/state/loyalty/incentives';

import { useAppliedReward } from '../use-applied-reward';

const canStackOnOrder = getCanStackOfferCheck<AppliedOffer>((offer) => offer);
const canStackOnCode = getCanStackOfferCheck(getOfferOfEntry);

/** Whether an incentive can join what is redeemed already; if not, it has to replace it. */
export function useCanAddIncentive() {
  const isOneRewardEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const appliedReward = useAppliedReward();
  const { inRestaurantRedemptionCart } = useInRestaurantRedemptionContext();
  return (incentive: IncentiveContent): boolean => {
    if (!isLoyaltyOffer(incentive)) return !isOneRewardEnough || !appliedReward;
    const applied = selectors.loyalty.selectAppliedOffers(store.getState());
    return (
      canStackOnOrder(incentive, applied) && canStackOnCode(incentive, inRestaurantRedemptionCart)
    );
  };
}
