import type { PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

/** An offer that the guest has put on the cart. */
export interface AppliedOffer {
  id: string;
  cartId?: string | null;
  cmsId?: string | null;
}

interface OffersState {
  appliedOffers: AppliedOffer[];
  selectedOffer: unknown;
  /** Another restaurant may have other offers. */
  shouldRefetchOffers: boolean;
}

const initialState: OffersState = {
  appliedOffers: [],
  selectedOffer: null,
  shouldRefetchOffers: false,
};

export const offersSlice = createAppSlice({
  name: 'offers',
  initialState,
  reducers: {
    setAppliedOffers: (state, { payload }: PayloadAction<AppliedOffer[]>) => {
      WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_OFFERS, JSON.stringify(payload));
      state.appliedOffers = payload;
    },
    setSelectedOffer: (state, { payload }: PayloadAction<unknown>) => {
      WebLocalStorage.setItem(
        StorageKeys.SELECTED_LOYALTY_OFFER,
        payload ? JSON.stringify(payload) : null,
      );
      state.selectedOffer = payload ?? null;
    },
    setShouldRefetchOffers: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldRefetchOffers = payload;
    },
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const stored = parseStringifiedJSON<AppliedOffer[]>({
        value: WebLocalStorage.getItem(StorageKeys.APPLIED_LOYALTY_OFFERS),
        defaultValue: [],
      });
      if (!deepEqual(stored, state.appliedOffers)) state.appliedOffers = stored;
      state.selectedOffer = parseStringifiedJSON<unknown>({
        value: WebLocalStorage.getItem(StorageKeys.SELECTED_LOYALTY_OFFER),
        defaultValue: null,
      });
    },
  },
});
