import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { loyaltyActions, loyaltyReducer, loyaltySelectors } from '@/state/loyalty/reducer';
import { orderingActions, orderingReducer, orderingSelectors } from '@/state/cart';
import { orderDetailsSelectors, orderDetailsSlice } from '@/state/order/order-details';
import { StorageKeys } from '@/utils/local-storage';

import { keepInStorage } from './keep-in-storage';

export const store = configureStore({
  reducer: combineReducers({
    loyalty: loyaltyReducer,
    ordering: orderingReducer,
    orderDetails: orderDetailsSlice.reducer,
  }),
  // The checks walk the whole state at every action; menus and carts are too large for that.
  middleware: (getDefault) => getDefault({ immutableCheck: false, serializableCheck: false }),
  devTools: false,
});

export type RootState = ReturnType<typeof store.getState>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

export const selectors = {
  loyalty: loyaltySelectors,
  ordering: orderingSelectors,
  orderDetails: orderDetailsSelectors,
};
export const actions = {
  loyalty: loyaltyActions,
  ordering: orderingActions,
  orderDetails: orderDetailsSlice.actions,
};

keepInStorage(store, {
  [StorageKeys.ORDER]: selectors.orderDetails.selectStoredOrderDetails,
  [StorageKeys.CART]: selectors.ordering.selectCartEntries,
  [StorageKeys.MINIMAL_CART]: selectors.ordering.selectMinimalCartEntries,
  [StorageKeys.APPLIED_LOYALTY_REWARDS]: selectors.loyalty.selectAppliedLoyaltyRewards,
  [StorageKeys.APPLIED_LOYALTY_OFFERS]: selectors.loyalty.selectAppliedOffers,
  [StorageKeys.SELECTED_LOYALTY_OFFER]: selectors.loyalty.selectSelectedOffer,
});
