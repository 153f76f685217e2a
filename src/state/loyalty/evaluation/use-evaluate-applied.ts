import { useRef } from 'react';

import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { LoyaltyPaymentMethod } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import { actions, useAppDispatch } from '@/state/global-state';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { AppliedLoyaltyRewards, AppliedOffer, IncentiveFeedbackMap } from '../incentives';
import { parseEntriesForOffers, parseEntriesForRewards } from './evaluation-entries';
import { useLoyaltyIncentivesEvaluation } from './use-loyalty-incentives-evaluation';

/**
 * Runs questions of one kind. A verdict counts only when nothing newer has been asked and the guest
 * is still at the same restaurant: an outdated one could take an offer off the cart.
 */
function useNewestVerdict(place: string) {
  const newest = useRef(0);
  const isStillAt = useStableCallback((asked: string) => asked === place);
  return useStableCallback(
    async (
      ask: () => Promise<IncentiveFeedbackMap | undefined>,
      take: (feedback: IncentiveFeedbackMap) => void,
    ): Promise<void> => {
      newest.current += 1;
      const question = newest.current;
      const feedback = await ask();
      if (feedback && question === newest.current && isStillAt(place)) take(feedback);
    },
  );
}

/** Has the loyalty engine judge what is on the cart, and keeps what it says for all screens. */
export function useEvaluateApplied() {
  const dispatch = useAppDispatch();
  const { evaluateLoyaltyIncentives } = useLoyaltyIncentivesEvaluation();
  const { serviceMode: selectedMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const serviceMode = selectedMode ?? undefined;
  const storeId = store.number;
  const place = `${storeId} ${serviceMode}`;
  const judgeOffers = useNewestVerdict(place);
  const judgeRewards = useNewestVerdict(place);

  const evaluateLoyaltyUserOffers = useStableCallback(
    (
      loyaltyId: string,
      appliedIncentives: readonly AppliedOffer[],
      cartEntries: readonly CartEntry[],
      appliedRewards: AppliedLoyaltyRewards,
      subtotalAmount?: number,
      paymentMethod?: LoyaltyPaymentMethod | null,
    ): Promise<void> =>
      judgeOffers(
        () =>
          evaluateLoyaltyIncentives({
            incentiveType: LoyaltyPromotionType.OFFER,
            loyaltyId,
            appliedIncentives,
            cartEntries: parseEntriesForOffers(cartEntries, appliedRewards),
            subtotalAmount,
            paymentMethod,
            serviceMode,
            storeId,
          }),
        (feedback) => dispatch(actions.loyalty.setOffersFeedbackMap(feedback)),
      ),
  );

  const evaluateLoyaltyUserRewards = useStableCallback(
    (
      loyaltyId: string,
      appliedIncentives: AppliedLoyaltyRewards,
      cartEntries: readonly CartEntry[],
      appliedOffers: readonly AppliedOffer[],
      subtotalAmount?: number,
      paymentMethod?: LoyaltyPaymentMethod | null,
    ): Promise<void> =>
      judgeRewards(
        () =>
          evaluateLoyaltyIncentives({
            incentiveType: LoyaltyPromotionType.REWARD,
            loyaltyId,
            appliedIncentives,
            cartEntries: parseEntriesForRewards(cartEntries, appliedOffers),
            subtotalAmount,
            paymentMethod,
            serviceMode,
            storeId,
          }),
        (feedback) => dispatch(actions.loyalty.setRewardsFeedbackMap(feedback)),
      ),
  );

  return { evaluateLoyaltyUserOffers, evaluateLoyaltyUserRewards };
}
