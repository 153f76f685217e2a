import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { selectors, store } from '.';
import { syncWithStorage } from './global-actions';

test('the persisted slices take up what storage holds, and only what differs', () => {
  const initial = store.getState();
  store.dispatch(syncWithStorage());
  expect(store.getState()).toBe(initial);

  const entry = { cartId: 'a', type: 'item', quantity: 1, children: [] };
  WebLocalStorage.setItem(StorageKeys.CART, [entry]);
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_OFFERS, JSON.stringify([{ id: 'offer' }]));
  store.dispatch(syncWithStorage());
  const cart = selectors.ordering.selectCartEntries(store.getState());
  expect(cart).toEqual([entry]);
  expect(selectors.loyalty.selectAppliedOffers(store.getState())).toEqual([{ id: 'offer' }]);
  expect(store.getState().loyalty.user).toBe(initial.loyalty.user);

  WebLocalStorage.setItem(StorageKeys.CART, [{ ...entry }]);
  store.dispatch(syncWithStorage());
  expect(selectors.ordering.selectCartEntries(store.getState())).toBe(cart);
});
