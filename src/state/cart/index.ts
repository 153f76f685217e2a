import { combineReducers } from '@reduxjs/toolkit';

import { cartSlice } from './cart-slice';

export const orderingReducer = combineReducers({ cart: cartSlice.reducer });

interface WithOrdering {
  ordering: ReturnType<typeof orderingReducer>;
}

export const orderingSelectors = {
  selectCartEntries: (state: WithOrdering) => state.ordering.cart.cartEntries,
  selectMinimalCartEntries: (state: WithOrdering) => state.ordering.cart.minimalCartEntries,
};

export const orderingActions = cartSlice.actions;
