import type { PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';

interface MarquellState {
  ui: unknown;
  loading: boolean;
}

const initialState: MarquellState = { ui: null, loading: false };

/** Content of the retail partner's membership. */
export const loyaltyMarquellSlice = createAppSlice({
  name: 'marquell-ui',
  initialState,
  reducers: {
    setLoyaltyMarquellUI: (state, { payload }: PayloadAction<unknown>) => {
      state.ui = payload;
    },
    setLoyaltyMarquellUILoading: (state, { payload }: PayloadAction<boolean>) => {
      state.loading = payload;
    },
  },
});
