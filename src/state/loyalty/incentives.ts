import type { LoyaltyOfferType } from '@/generated/graphql-gateway/enums';

/** The words that all of loyalty shares. An incentive is an offer or a reward. */

/** Why an incentive can't be used now: most say the loyalty engine, five the app itself. */
export const IncentiveEvaluationErrorCodes = {
  UNSATISFIED_CART_REQUIREMENTS: 'unsatisfied-cart-requirements',
  UNSATISFIED_CART_REQUIREMENTS_EXCLUSION: 'unsatisfied-cart-requirements-exclusion',
  WITHIN_COOL_DOWN_PERIOD: 'within-cool-down-period',
  EXCEEDS_LIMIT_PER_ORDER: 'exceeds-limit-per-order',
  INVALID_SERVICE_MODE: 'invalid-service-mode',
  INVALID_STORE_ID: 'invalid-store-id',
  NOT_FIRST_ORDER: 'not-first-order',
  NOT_USER_BIRTHDAY: 'not-user-birthday',
  INVALID_END_DATE: 'invalid-end-date',
  INVALID_START_DATE: 'invalid-start-date',
  INVALID_DAY_OF_THE_WEEK: 'invalid-day-of-the-week',
  INVALID_STACKING: 'invalid-stacking',
  EXCEEDS_MAX_REDEMPTION: 'exceeds-max-redemption',
  BELOW_MINIMUM_SPEND: 'below-minimum-spend',
  INVALID_PAYMENT_METHOD: 'invalid-payment-method',
  INSUFFICIENT_POINT_BALANCE: 'insufficient-point-balance',
  INVALID_SWAPS: 'invalid-swaps',
  INVALID_TIME_SPAN: 'invalid-time-span',
  USER_ENROLLMENT: 'user-enrollment',
  OUT_OF_DAY_PART: 'out-of-day-part',
  NOT_AVAILABLE_IN_STORE: 'not-available-in-store',
  OFFER_NOT_AVAILABLE: 'offer-not-available',
  REWARD_NOT_AVAILABLE: 'reward-not-available',
} as const;
export type IncentiveEvaluationErrorCode =
  (typeof IncentiveEvaluationErrorCodes)[keyof typeof IncentiveEvaluationErrorCodes];

/** What the guest can put right by changing the cart or the way of paying. All else blocks. */
export const FixableEvaluationErrors: ReadonlySet<string> = new Set([
  IncentiveEvaluationErrorCodes.BELOW_MINIMUM_SPEND,
  IncentiveEvaluationErrorCodes.UNSATISFIED_CART_REQUIREMENTS,
  IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD,
  IncentiveEvaluationErrorCodes.INVALID_SERVICE_MODE,
  IncentiveEvaluationErrorCodes.UNSATISFIED_CART_REQUIREMENTS_EXCLUSION,
]);

/** One rule that an incentive breaks. */
export interface IncentiveEvaluationResult {
  /** An `IncentiveEvaluationErrorCode`, or one that this version of the app doesn't know. */
  code: string;
  ruleId?: string | null;
  message?: string | null;
  /** What the guest has, and what the rule asks for; their form depends on the code. */
  currentValue?: unknown;
  targetValue?: unknown;
}

/** What is in the way of each incentive, by its id at the loyalty engine. */
export type IncentiveFeedbackMap = Record<string, IncentiveEvaluationResult[]>;

/** Where a reward is spent. Its number is kept on the device, and the first is 0. */
export enum RewardRedemptionMethod {
  MOBILE = 0,
  IN_RESTAURANT = 1,
}

export enum NotificationType {
  BADGE_EARNED = 'BADGE_EARNED',
  CHALLENGED_ACTIVATED = 'CHALLENGED_ACTIVATED',
  CHALLENGE_COMPLETED = 'CHALLENGE_COMPLETED',
  CHALLENGE_STEP_COMPLETED = 'CHALLENGE_STEP_COMPLETED',
}

/** What a screen lets be celebrated on it. */
export enum AllowedCelebrationTypes {
  /** The month's challenge. */
  CHALLENGE_COMPLETED = 'CHALLENGE_COMPLETED',
  /** The month's or the profile's. */
  COMBINED_CHALLENGE_COMPLETED = 'COMBINED_CHALLENGE_COMPLETED',
  PROFILE_CHALLENGE_COMPLETED = 'PROFILE_CHALLENGE_COMPLETED',
  BADGE_EARNED = 'BADGE_EARNED',
  /** The profile's challenge was begun, or some of it is done. */
  PARTIAL_PROFILE_CHALLENGE_COMPLETED = 'PARTIAL_PROFILE_CHALLENGE_COMPLETED',
}

/** How a guest came by an offer of their own: a value among the engine offer's `metadata`. */
export enum IncentiveSource {
  SUPPORT = 'SUPPORT',
  PROMOTION_CODE = 'PROMOTION_CODE',
}

/** The cart's line, or what stands for one, of a discount on the whole order. */
export const DISCOUNT_OFFER_CART_ID = 'discount-offer';

/** An offer that the guest has put on the cart. */
export interface AppliedOffer {
  /** At the loyalty engine: `loyaltyEngineId` of the offer's content. */
  id: string;
  /** Of the line that carries it, or `DISCOUNT_OFFER_CART_ID`. */
  cartId: string;
  type: LoyaltyOfferType;
  /** Whether it may stand beside other offers. */
  isStackable?: boolean | null;
  /** `_id` of the offer's content. */
  cmsId: string;
}

/** A reward that pays for a line of the cart, or for one of My Code's. */
export interface AppliedLoyaltyReward {
  /** At the loyalty engine. */
  rewardId: string;
  /** Points for each time. */
  pointCost: number;
  rewardBenefitId: string;
  /** `_id` of the reward's content. */
  sanityId?: string;
  redemptionMethod: RewardRedemptionMethod;
  timesApplied: number;
}

/** By the `cartId` of the line; what My Code holds stands under the reward's own `rewardId`. */
export type AppliedLoyaltyRewards = Record<string, AppliedLoyaltyReward>;

/** The same as the list that a price is asked for with. */
export interface AppliedRewardEntry extends Pick<
  AppliedLoyaltyReward,
  'rewardId' | 'timesApplied' | 'sanityId' | 'redemptionMethod'
> {
  cartId: string;
}

const buildResult = (
  code: IncentiveEvaluationErrorCode,
  targetValue: unknown = null,
): IncentiveEvaluationResult => ({
  code,
  ruleId: '',
  message: '',
  currentValue: null,
  targetValue,
});

export const buildOutOfDayPartEvaluationResult = (
  incentive: object,
  dayParts: readonly object[],
): IncentiveEvaluationResult =>
  buildResult(IncentiveEvaluationErrorCodes.OUT_OF_DAY_PART, { incentive, dayParts });

/** The restaurant doesn't sell what the incentive gives. */
export const buildVendorEvaluationResult = (): IncentiveEvaluationResult =>
  buildResult(IncentiveEvaluationErrorCodes.NOT_AVAILABLE_IN_STORE);

export const buildInCooldownEvaluationResult = (): IncentiveEvaluationResult =>
  buildResult(IncentiveEvaluationErrorCodes.WITHIN_COOL_DOWN_PERIOD);

/** The loyalty engine no longer lists what is on the cart. */
export const buildNotListedEvaluationResult = (
  kind: 'offer' | 'reward',
): IncentiveEvaluationResult =>
  buildResult(
    kind === 'offer'
      ? IncentiveEvaluationErrorCodes.OFFER_NOT_AVAILABLE
      : IncentiveEvaluationErrorCodes.REWARD_NOT_AVAILABLE,
  );

export const incentiveErrorsFilteredList = (
  feedback: IncentiveFeedbackMap,
  isWanted: (result: IncentiveEvaluationResult) => boolean,
): IncentiveEvaluationResult[] => Object.values(feedback).flat().filter(isWanted);

/** What the engine has against an incentive for that reason. */
export const incentiveHasEvaluationError = (
  { errors }: { errors?: IncentiveEvaluationResult[] | null },
  wanted: IncentiveEvaluationErrorCode,
): IncentiveEvaluationResult | undefined => errors?.find(({ code }) => code === wanted);
