import { current, type PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import type { CartEntry, MinimalCartEntry } from './cart-entry';

interface CartState {
  cartEntries: CartEntry[];
  minimalCartEntries: MinimalCartEntry[];
}

const initialState: CartState = { cartEntries: [], minimalCartEntries: [] };

/** The guest's cart; every change is kept on the device at once. */
export const cartSlice = createAppSlice({
  name: 'cart',
  initialState,
  reducers: {
    resetCart: (state) => {
      WebLocalStorage.setItem(StorageKeys.CART, []);
      state.cartEntries = [];
    },
    removeCartEntries: (state, { payload }: PayloadAction<readonly CartEntry[]>) => {
      const removed = new Set(payload.map(({ cartId }) => cartId));
      const kept = state.cartEntries.filter(({ cartId }) => !removed.has(cartId));
      state.cartEntries = kept;
      WebLocalStorage.setItem(
        StorageKeys.CART,
        kept.map((entry) => current(entry)),
      );
    },
    resetMinimalCart: (state) => {
      WebLocalStorage.setItem(StorageKeys.MINIMAL_CART, []);
      state.minimalCartEntries = [];
    },
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const stored = {
        cartEntries: WebLocalStorage.getItem<CartEntry[]>(StorageKeys.CART) ?? [],
        minimalCartEntries:
          WebLocalStorage.getItem<MinimalCartEntry[]>(StorageKeys.MINIMAL_CART) ?? [],
      };
      if (!deepEqual(stored.cartEntries, state.cartEntries)) {
        state.cartEntries = stored.cartEntries;
      }
      if (!deepEqual(stored.minimalCartEntries, state.minimalCartEntries)) {
        state.minimalCartEntries = stored.minimalCartEntries;
      }
    },
  },
});
