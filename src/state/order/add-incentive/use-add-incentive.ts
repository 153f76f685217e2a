import { useRef } from 'react';

import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { isReward } from '@/state/loyalty/offers/types';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { AddIncentiveToCart, RedemptionRequest, ShowStep } from './request';
import { useCanAddIncentive } from './use-can-add';
import { useRedeemInRestaurant } from './use-redeem-in-restaurant';
import { useRedeemOnOrder } from './use-redeem-on-order';

/** A second press comes while the next screen is still on its way. */
const SCREEN_CHANGE_MS = 500;

/** The one road by which an offer or a reward is redeemed, one at a time. */
export function useAddIncentive(
  show: ShowStep,
  /** Empties the other cart if there is one, with the guest's consent. */
  switchMethod: (method: RewardRedemptionMethod) => Promise<boolean>,
): AddIncentiveToCart {
  const canAdd = useCanAddIncentive();
  const redeemOnOrder = useRedeemOnOrder(show);
  const redeemInRestaurant = useRedeemInRestaurant(show);
  const isRunning = useRef(false);

  const redeem = async ({ incentive, method }: RedemptionRequest): Promise<void> => {
    if (!canAdd(incentive)) {
      const { REWARD, OFFER } = LoyaltyPromotionType;
      const incentiveType = isReward(incentive) ? REWARD : OFFER;
      if (!(await show({ kind: 'swap', incentiveType }))) return;
    }
    if (!(await switchMethod(method))) return;
    await (method === RewardRedemptionMethod.MOBILE
      ? redeemOnOrder(incentive)
      : redeemInRestaurant(incentive));
  };

  return useStableCallback(async (request: RedemptionRequest): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    await redeem(request).finally(() =>
      setTimeout(() => {
        isRunning.current = false;
      }, SCREEN_CHANGE_MS),
    );
  });
}
