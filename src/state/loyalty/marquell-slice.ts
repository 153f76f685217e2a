import type { PayloadAction } from '@reduxjs/toolkit';

import type { FeatureMarquellUiQuery } from '@/generated/sanity-graphql';
import { createAppSlice } from '@/state/global-state/create-app-slice';

interface MarquellState {
  loyaltyMarquellUI: FeatureMarquellUiQuery | null;
  loyaltyMarquellUILoading: boolean;
}

const initialState: MarquellState = { loyaltyMarquellUI: null, loyaltyMarquellUILoading: false };

/** Content of the retail partner's membership. */
export const loyaltyMarquellSlice = createAppSlice({
  name: 'marquell-ui',
  initialState,
  reducers: {
    setLoyaltyMarquellUI: (state, { payload }: PayloadAction<FeatureMarquellUiQuery | null>) => {
      state.loyaltyMarquellUI = payload;
    },
    setLoyaltyMarquellUILoading: (state, { payload }: PayloadAction<boolean>) => {
      state.loyaltyMarquellUILoading = payload;
    },
  },
});
