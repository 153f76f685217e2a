import { act } from '@testing-library/react-native';

import { actions, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useForgetPickupTime } from './use-forget-pickup-time';

const burger = {
  cartId: 'a',
  _id: 'a',
  name: 'Burger',
  type: 'Item' as const,
  quantity: 1,
  children: [],
};
const pickup = { serviceMode: { isDelivery: false } };
const at = (number: string, timezone: string) => ({ store: { store: { number, timezone } } });
const here = at('1101', 'America/New_York');
const pickupDate = new Date('2026-07-08T12:30');

it.each([
  ['stays at the restaurant around the corner', at('1102', 'America/New_York'), pickupDate],
  ['goes with the clock that it was chosen by', at('2101', 'America/Chicago'), null],
  ['goes when lunch is to be delivered', { serviceMode: { isDelivery: true } }, null],
  ['goes with the order', 'emptied', null],
])('a pickup time %s', (_what, change, expected) => {
  store.dispatch(actions.ordering.addCartEntry(burger));
  const { changeApp } = renderHookInApp(useForgetPickupTime, { ...pickup, ...here });
  act(() => void store.dispatch(actions.orderDetails.setOrderDetails({ pickupDate })));
  if (typeof change === 'object') changeApp(change);
  else act(() => void store.dispatch(actions.ordering.resetCart()));
  expect(store.getState().orderDetails.pickupDate).toBe(expected);
});
