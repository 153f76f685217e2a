import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { actions, selectors, store } from '.';
import { syncWithStorage } from './global-actions';

test('the persisted slices take up what storage holds, and only what differs', () => {
  const initial = store.getState();
  store.dispatch(syncWithStorage());
  expect(store.getState()).toBe(initial);

  const entry = { cartId: 'a', _id: 'a', name: 'A', type: 'item', quantity: 1, children: [] };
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

test('what another version of the app has written in its own way is forgotten alone', () => {
  const line = { cartId: 'a', _id: 'a', name: 'A', type: 'Item', quantity: 1, children: [] };
  const waiting = { cartId: 'b', id: 'b', name: 'B', type: 'item', quantity: 1, url: '' };
  const reward = { rewardId: 'r', rewardBenefitId: 'b', pointCost: 250, timesApplied: 1 };
  const read = () => {
    store.dispatch(syncWithStorage());
    const { ordering, loyalty } = selectors;
    const state = store.getState();
    return [
      ordering.selectCartEntries(state).length,
      ordering.selectMinimalCartEntries(state).length,
      Object.keys(loyalty.selectAppliedLoyaltyRewards(state)).length,
    ];
  };
  WebLocalStorage.setItems({
    [StorageKeys.CART]: [line],
    [StorageKeys.MINIMAL_CART]: [{ ...waiting, children: [] }],
    [StorageKeys.APPLIED_LOYALTY_REWARDS]: { a: { ...reward, redemptionMethod: 0 } },
  });
  expect(read()).toEqual([1, 1, 1]);
  WebLocalStorage.setItem(StorageKeys.CART, [
    { ...line, children: [{ ...line, children: 'none' }] },
  ]);
  expect(read()).toEqual([0, 1, 1]);
  WebLocalStorage.setItem(StorageKeys.MINIMAL_CART, [waiting]);
  expect(read()).toEqual([0, 0, 1]);
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_REWARDS, { a: reward });
  expect(read()).toEqual([0, 0, 0]);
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
