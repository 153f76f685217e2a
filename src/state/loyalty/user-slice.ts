import type { PayloadAction } from '@reduxjs/toolkit';

import type { LoyaltyUserFragment } from '@/generated/graphql-gateway';
import { createAppSlice } from '@/state/global-state/create-app-slice';

/** The guest's account at the loyalty programme. */
export type LoyaltyUser = LoyaltyUserFragment;

interface UserState {
  loyaltyUser: LoyaltyUser | null;
  loyaltyLoading: boolean;
}

const initialState: UserState = { loyaltyUser: null, loyaltyLoading: false };

export const userSlice = createAppSlice({
  name: 'user',
  initialState,
  reducers: {
    /** Offers and rewards follow it: nothing of the former guest's stays. */
    setUser: (state, { payload }: PayloadAction<LoyaltyUser | null>) => {
      state.loyaltyUser = payload;
    },
    setLoyaltyLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.loyaltyLoading = payload;
    },
  },
});
