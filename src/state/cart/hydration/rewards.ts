import { actions, selectors, store } from '@/state/global-state';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';

import type { CartEntry, MinimalCartEntry } from '../cart-entry';
import { findRewardBenefitFromHydratedCartEntry } from '../minimal/map-hydrated-cart';

const KNOWN_WITHIN_MS = 5000;

/** Right after a start the guest's rewards may come later than the lines that they pay for. */
export function whenRewardsAreKnown(lines: readonly MinimalCartEntry[]): Promise<void> {
  const benefitIds = lines.flatMap(({ rewardBenefitId }) => rewardBenefitId ?? []);
  const areKnown = () => {
    const rewards = selectors.loyalty.selectAvailableLoyaltyRewardsMap(store.getState());
    return benefitIds.every((id) => id in rewards);
  };
  if (areKnown()) return Promise.resolve();
  return new Promise((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(finish, KNOWN_WITHIN_MS);
    const unsubscribe = store.subscribe(() => {
      if (areKnown()) finish();
    });
  });
}

/** Sets points aside for a line that waits to be built, for as many units as they pay for. */
export function holdReward(
  { cartId, rewardBenefitId, quantity }: MinimalCartEntry,
  enableRewardUnstacking: boolean,
): void {
  if (!rewardBenefitId) return;
  for (let unit = 0; unit < quantity; unit += 1) {
    store.dispatch(
      actions.loyalty.applyReward({ cartId, rewardBenefitId, enableRewardUnstacking }),
    );
  }
}

/**
 * Has the guest's points pay for a unit. When they can't, for want of points or because the reward
 * has been had often enough, what the reward would have brought stands in the cart by itself.
 */
export function applyRewardToHydratedEntry(
  rewardBenefitId: string,
  entry: CartEntry,
  enableRewardUnstacking: boolean,
): void {
  const { cartId, url, image } = entry;
  const redemptionMethod = RewardRedemptionMethod.MOBILE;
  store.dispatch(
    actions.loyalty.applyReward({
      cartId,
      rewardBenefitId,
      quantity: 1,
      redemptionMethod,
      enableRewardUnstacking,
    }),
  );
  if (cartId in selectors.loyalty.selectAppliedLoyaltyRewards(store.getState())) return;
  const benefit = findRewardBenefitFromHydratedCartEntry(entry);
  if (!benefit) return;
  const cartEntry = { ...benefit, cartId, lineId: cartId, url, image };
  store.dispatch(actions.ordering.updateCartEntry({ cartEntry, cartId }));
}
