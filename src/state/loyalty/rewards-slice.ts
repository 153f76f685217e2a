import type { PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

/** Rewards on the cart, by the cart line that they pay for. */
export type AppliedLoyaltyRewards = Record<string, { rewardId: string; timesApplied: number }>;

interface RewardsState {
  appliedLoyaltyRewards: AppliedLoyaltyRewards;
  /** The guest's points less those of the rewards on the cart. */
  stagedCartPoints: number;
}

const initialState: RewardsState = { appliedLoyaltyRewards: {}, stagedCartPoints: 0 };

export const rewardsSlice = createAppSlice({
  name: 'rewards',
  initialState,
  reducers: {
    setStagedCartPoints: (state, { payload }: PayloadAction<number>) => {
      state.stagedCartPoints = payload;
    },
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const stored = parseStringifiedJSON<AppliedLoyaltyRewards>({
        value: WebLocalStorage.getItem(StorageKeys.APPLIED_LOYALTY_REWARDS),
        defaultValue: {},
      });
      if (!deepEqual(stored, state.appliedLoyaltyRewards)) state.appliedLoyaltyRewards = stored;
    },
  },
});
