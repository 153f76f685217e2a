import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { actions, selectors, store } from '.';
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

test('what changes in one go reaches the device in one write', async () => {
  await Promise.resolve();
  const setItems = jest.spyOn(WebLocalStorage, 'setItems');
  const line = {
    cartId: 'b',
    _id: 'b',
    name: 'B',
    type: 'Item',
    quantity: 1,
    children: [],
  } as const;
  store.dispatch(actions.ordering.resetCart());
  store.dispatch(actions.ordering.addCartEntry({ ...line, children: [] }));
  store.dispatch(actions.loyalty.resetAppliedOffers());
  await Promise.resolve();
  expect(setItems.mock.calls).toEqual([
    [{ [StorageKeys.CART]: [line], [StorageKeys.APPLIED_LOYALTY_OFFERS]: [] }],
  ]);
});
