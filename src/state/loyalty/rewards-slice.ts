import type { PayloadAction } from '@reduxjs/toolkit';

import type { RewardFragment as EngineReward } from '@/generated/graphql-gateway';
import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';
import {
  hasFields,
  isNumber,
  isRecord,
  isText,
  readStored,
  StorageKeys,
} from '@/utils/local-storage';

import {
  RewardRedemptionMethod,
  type AppliedLoyaltyReward,
  type AppliedLoyaltyRewards,
  type IncentiveFeedbackMap,
} from './incentives';
import {
  countRewards,
  validateAppliedReward,
  type AvailableLoyaltyRewardsMap,
} from './rewards/validate-applied-reward';
import { userSlice, type LoyaltyUser } from './user-slice';

interface RewardsState {
  appliedLoyaltyRewards: AppliedLoyaltyRewards;
  availableLoyaltyRewardsMap: AvailableLoyaltyRewardsMap;
  /** A reward was put on the cart or taken off it, and no price has been asked for since. */
  isPricingRewardApplication: boolean;
  /** All of the account's. What can still be spent is worked out from it. */
  points: number;
  shouldRefetchRewards: boolean;
  rewardsFeedbackMap: IncentiveFeedbackMap;
  /** Whose rewards these are. */
  loyaltyUserId?: string;
}

const initialState: RewardsState = {
  appliedLoyaltyRewards: {},
  availableLoyaltyRewardsMap: {},
  isPricingRewardApplication: false,
  points: 0,
  shouldRefetchRewards: false,
  rewardsFeedbackMap: {},
};

const isAppliedReward = hasFields<AppliedLoyaltyReward>({
  rewardId: isText,
  rewardBenefitId: isText,
  pointCost: isNumber,
  redemptionMethod: isNumber,
  timesApplied: isNumber,
});
const isAppliedRewards = (value: unknown): value is AppliedLoyaltyRewards =>
  isRecord(value) && Object.values(value).every(isAppliedReward);

/** The points that the applied rewards take, at what they cost now. */
export const getAppliedPointsInCart = ({
  appliedLoyaltyRewards,
  availableLoyaltyRewardsMap,
}: Pick<RewardsState, 'appliedLoyaltyRewards' | 'availableLoyaltyRewardsMap'>): number =>
  Object.values(appliedLoyaltyRewards).reduce(
    (sum, { rewardBenefitId, pointCost, timesApplied }) =>
      sum + (availableLoyaltyRewardsMap[rewardBenefitId]?.pointCost ?? pointCost) * timesApplied,
    0,
  );

/** The points that can still be spent: never a sum kept beside, so they always add up. */
export const getStagedCartPoints = (state: RewardsState): number =>
  Math.max(state.points - getAppliedPointsInCart(state), 0);

const isMobile = ({ redemptionMethod }: AppliedLoyaltyReward) =>
  redemptionMethod === RewardRedemptionMethod.MOBILE;

export const rewardsSlice = createAppSlice({
  name: 'rewards',
  initialState,
  reducers: {
    /** Does nothing when the reward can't be had: the celebration goes by what was applied. */
    applyReward: (
      state,
      {
        payload: {
          cartId,
          rewardBenefitId,
          redemptionMethod = RewardRedemptionMethod.MOBILE,
          quantity = 1,
          enableRewardUnstacking = false,
        },
      }: PayloadAction<{
        cartId: string;
        rewardBenefitId: string;
        redemptionMethod?: RewardRedemptionMethod;
        quantity?: number;
        /** An order takes one reward: this one replaces what is applied. */
        enableRewardUnstacking?: boolean;
      }>,
    ) => {
      // At the counter and in the app are two orders, each with a reward of its own.
      const kept = Object.fromEntries(
        Object.entries(state.appliedLoyaltyRewards).filter(
          ([, reward]) => !enableRewardUnstacking || reward.redemptionMethod !== redemptionMethod,
        ),
      );
      const { mappedReward } = validateAppliedReward({
        availableRewards: state.availableLoyaltyRewardsMap,
        rewardBenefitId,
        timesRewardApplied: countRewards(kept),
        quantity,
        points: getStagedCartPoints(state),
      });
      if (!mappedReward) return;
      const held = kept[cartId];
      const timesBefore = held?.rewardId === mappedReward.id ? held.timesApplied : 0;
      state.appliedLoyaltyRewards = {
        ...kept,
        [cartId]: {
          rewardId: mappedReward.id,
          pointCost: mappedReward.pointCost ?? 0,
          rewardBenefitId,
          ...(mappedReward.sanityId ? { sanityId: mappedReward.sanityId } : {}),
          redemptionMethod,
          timesApplied: enableRewardUnstacking ? 1 : timesBefore + quantity,
        },
      };
    },
    /** Takes back one time of the line's reward. */
    unApplyReward: (state, { payload: { cartId } }: PayloadAction<{ cartId: string }>) => {
      const reward = state.appliedLoyaltyRewards[cartId];
      if (!reward) return;
      if (reward.timesApplied > 1) reward.timesApplied -= 1;
      else delete state.appliedLoyaltyRewards[cartId];
    },
    removeAppliedReward: (state, { payload }: PayloadAction<{ cartId: string }>) => {
      delete state.appliedLoyaltyRewards[payload.cartId];
    },
    /** For lines that have left the cart. My Code's rewards are no business of the cart's. */
    removeAppliedRewards: (state, { payload }: PayloadAction<{ cartIds: readonly string[] }>) => {
      for (const cartId of payload.cartIds) {
        const reward = state.appliedLoyaltyRewards[cartId];
        if (reward && isMobile(reward)) delete state.appliedLoyaltyRewards[cartId];
      }
    },
    /** Gives back the rewards of one cart, or of both when none is named. */
    resetLoyaltyRewardsState: (
      state,
      {
        payload: { redemptionMethod, shouldResetAvailableRewardsMap = true },
      }: PayloadAction<{
        redemptionMethod?: RewardRedemptionMethod;
        shouldResetAvailableRewardsMap?: boolean;
      }>,
    ) => {
      for (const [cartId, reward] of Object.entries(state.appliedLoyaltyRewards)) {
        const isMeant =
          redemptionMethod === undefined || reward.redemptionMethod === redemptionMethod;
        if (isMeant) delete state.appliedLoyaltyRewards[cartId];
      }
      if (shouldResetAvailableRewardsMap) state.availableLoyaltyRewardsMap = {};
      state.shouldRefetchRewards = true;
    },
    createAvailableLoyaltyRewardsMap: (
      state,
      { payload }: PayloadAction<readonly EngineReward[]>,
    ) => {
      const cheapest: AvailableLoyaltyRewardsMap = {};
      for (const reward of payload) {
        if (!reward.rewardBenefitId) continue;
        const known = cheapest[reward.rewardBenefitId];
        if (!known || (reward.pointCost ?? 0) < (known.pointCost ?? 0)) {
          cheapest[reward.rewardBenefitId] = reward;
        }
      }
      if (!deepEqual(cheapest, state.availableLoyaltyRewardsMap)) {
        state.availableLoyaltyRewardsMap = cheapest;
      }
    },
    setAvailableLoyaltyRewardsMap: (
      state,
      { payload }: PayloadAction<AvailableLoyaltyRewardsMap>,
    ) => {
      state.availableLoyaltyRewardsMap = payload;
    },
    setIsPricingRewardApplication: (state, { payload }: PayloadAction<boolean>) => {
      state.isPricingRewardApplication = payload;
    },
    setShouldRefetchRewards: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldRefetchRewards = payload;
    },
    setRewardsFeedbackMap: (state, { payload }: PayloadAction<IncentiveFeedbackMap>) => {
      state.rewardsFeedbackMap = payload;
    },
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const stored = readStored(StorageKeys.APPLIED_LOYALTY_REWARDS, isAppliedRewards, {});
      if (!deepEqual(stored, state.appliedLoyaltyRewards)) state.appliedLoyaltyRewards = stored;
    },
    [userSlice.actions.setUser.type]: (
      state: RewardsState,
      { payload }: PayloadAction<LoyaltyUser | null>,
    ) => {
      const isSameGuest = payload && (state.loyaltyUserId ?? payload.id) === payload.id;
      if (!isSameGuest) {
        state.appliedLoyaltyRewards = {};
        state.availableLoyaltyRewardsMap = {};
        state.rewardsFeedbackMap = {};
      } else if (state.loyaltyUserId && state.points !== payload.points) {
        // What a reward still lacks depends on the points.
        state.shouldRefetchRewards = true;
      }
      state.points = payload?.points ?? 0;
      state.loyaltyUserId = payload?.id;
    },
  },
});
