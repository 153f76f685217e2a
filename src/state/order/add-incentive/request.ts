import type { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import type { IncentiveContent, LoyaltyOffer } from '@/state/loyalty/offers/types';

export interface RedemptionRequest {
  incentive: IncentiveContent;
  method: RewardRedemptionMethod;
}

export type AddIncentiveToCart = (request: RedemptionRequest) => void;

/** What stands between an incentive and the order. Each is shown, and waited for. */
export type RedemptionStep =
  /** An order takes one: shall it replace the other? */
  | { kind: 'swap'; incentiveType: LoyaltyPromotionType }
  /** My Code takes no further reward: shall this one replace them? */
  | { kind: 'replaceReward' }
  /** The offer's code runs out soon after it is shown. */
  | { kind: 'readyToRedeem' }
  | { kind: 'code'; offer: LoyaltyOffer; redemptionStartTime: number }
  | { kind: 'refused' }
  | { kind: 'unavailable'; incentive: IncentiveContent };

/** Gives the guest's answer; false also when they went back. */
export type ShowStep = (step: RedemptionStep) => Promise<boolean>;
