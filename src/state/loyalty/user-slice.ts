import type { PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';

export interface LoyaltyUser {
  id: string;
  points: number;
}

interface UserState {
  user: LoyaltyUser | null;
  loading: boolean;
}

const initialState: UserState = { user: null, loading: false };

export const userSlice = createAppSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (state, { payload }: PayloadAction<LoyaltyUser | null>) => {
      state.user = payload;
    },
    setLoyaltyLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.loading = payload;
    },
  },
});
