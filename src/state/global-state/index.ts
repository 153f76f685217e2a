import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { loyaltyActions, loyaltyReducer, loyaltySelectors } from '@/state/loyalty/reducer';
import { orderingActions, orderingReducer, orderingSelectors } from '@/state/cart';

export const store = configureStore({
  reducer: combineReducers({ loyalty: loyaltyReducer, ordering: orderingReducer }),
  // The checks walk the whole state at every action; menus and carts are too large for that.
  middleware: (getDefault) => getDefault({ immutableCheck: false, serializableCheck: false }),
  devTools: false,
});

export type RootState = ReturnType<typeof store.getState>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

export const selectors = { loyalty: loyaltySelectors, ordering: orderingSelectors };
export const actions = { loyalty: loyaltyActions, ordering: orderingActions };
