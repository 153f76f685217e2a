import type { LoyaltyPaymentMethod } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import { selectors, store } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Has the loyalty engine judge the offers and rewards on a priced cart. */
export function useLoyaltyCartEntriesEvaluation() {
  const { evaluateLoyaltyUserOffers, evaluateLoyaltyUserRewards } = useLoyaltyContext();
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const isCooldownOn = useFlag(LaunchDarklyFlag.ENABLE_REWARD_COOLDOWN);

  return useStableCallback(
    async (
      loyaltyId: string,
      cartEntries: readonly CartEntry[],
      /** In cents. */
      subtotal: number,
      paymentMethod: LoyaltyPaymentMethod | null,
    ): Promise<void> => {
      const state = store.getState();
      const offers = selectors.loyalty.selectAppliedOffers(state);
      const rewards = selectors.loyalty.selectRewardsOnOrder(state);
      const areRewardsJudged = (isUnstacking || isCooldownOn) && Object.keys(rewards).length > 0;
      const ofCart = [subtotal, paymentMethod] as const;
      await Promise.all([
        offers.length > 0 &&
          evaluateLoyaltyUserOffers(loyaltyId, offers, cartEntries, rewards, ...ofCart),
        areRewardsJudged &&
          evaluateLoyaltyUserRewards(loyaltyId, rewards, cartEntries, offers, ...ofCart),
      ]);
    },
  );
}
