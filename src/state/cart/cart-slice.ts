import type { PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';

import type { CartEntry, MinimalCartEntry } from './cart-entry';
import type { CartState } from './hydration/queue';
import { readStoredCart } from './stored-cart';

export const initialState: CartState = { cartEntries: [], minimalCartEntries: [], sent: {} };

/** The guest's cart. */
export const cartSlice = createAppSlice({
  name: 'cart',
  initialState,
  reducers: {
    addCartEntry: (state, { payload }: PayloadAction<CartEntry>) => {
      state.cartEntries.push(payload);
    },
    /** Puts the entry in the place of the line with that id, or at the end. */
    updateCartEntry: (
      state,
      { payload: { cartEntry, cartId } }: PayloadAction<{ cartEntry: CartEntry; cartId: string }>,
    ) => {
      const at = state.cartEntries.findIndex((entry) => entry.cartId === cartId);
      if (at < 0) state.cartEntries.push(cartEntry);
      else state.cartEntries[at] = cartEntry;
    },
    updateQuantityAndPrice: (
      state,
      { payload }: PayloadAction<{ cartId: string; quantity: number; price?: number | null }>,
    ) => {
      for (const entry of state.cartEntries) {
        if (entry.cartId !== payload.cartId) continue;
        entry.quantity = payload.quantity;
        if (typeof payload.price === 'number') entry.price = payload.price;
      }
    },
    /** Takes ids. What waits to be built under one of them goes too. */
    removeCartEntries: (state, { payload }: PayloadAction<Iterable<string>>) => {
      const removed = new Set(payload);
      state.cartEntries = state.cartEntries.filter(({ cartId }) => !removed.has(cartId));
      state.minimalCartEntries = state.minimalCartEntries.filter(
        ({ id, cartId }) => !removed.has(id) && !removed.has(cartId),
      );
      for (const cartId of removed) delete state.sent[cartId];
    },
    /** Lines in a new form. What has left the cart meanwhile stays away, what has come stays. */
    replaceCartEntries: (state, { payload }: PayloadAction<readonly CartEntry[]>) => {
      const renewed = new Map(payload.map((entry) => [entry.cartId, entry]));
      state.cartEntries = state.cartEntries.map((entry) => renewed.get(entry.cartId) ?? entry);
    },
    resetCart: (state) => {
      state.cartEntries = [];
      // A change of a line that is gone would bring it back.
      if (state.minimalCartEntries.some(({ isEdit }) => isEdit)) {
        state.minimalCartEntries = state.minimalCartEntries.filter(({ isEdit }) => !isEdit);
      }
    },
    /** A line waits once: a newer form takes the place of the one that waits under its `cartId`. */
    addMinimalCartEntry: (state, { payload }: PayloadAction<MinimalCartEntry>) => {
      const { cartId } = payload;
      const at = state.minimalCartEntries.findIndex((entry) => entry.cartId === cartId);
      if (at < 0) state.minimalCartEntries.push(payload);
      // The same once more doesn't have to be asked for once more.
      else if (!deepEqual(state.minimalCartEntries[at], payload)) {
        state.minimalCartEntries[at] = payload;
        delete state.sent[cartId];
      }
    },
    removeMinimalCartEntry: (
      state,
      { payload: { cartId } }: PayloadAction<Pick<MinimalCartEntry, 'cartId'>>,
    ) => {
      state.minimalCartEntries = state.minimalCartEntries.filter(
        (entry) => entry.cartId !== cartId,
      );
      delete state.sent[cartId];
    },
    resetMinimalCart: (state) => {
      if (state.minimalCartEntries.length > 0) state.minimalCartEntries = [];
      state.sent = {};
    },
    /** All that waits can be asked for once more: a request may be lost. */
    forgetRequests: (state) => {
      state.sent = {};
    },
    /** What the hydration queue has made of the cart. */
    setCart: (_state, { payload }: PayloadAction<CartState>) => payload,
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const stored = readStoredCart();
      if (!deepEqual(stored.cartEntries, state.cartEntries)) {
        state.cartEntries = stored.cartEntries;
      }
      if (!deepEqual(stored.minimalCartEntries, state.minimalCartEntries)) {
        state.minimalCartEntries = stored.minimalCartEntries;
        state.sent = {};
      }
    },
  },
});
