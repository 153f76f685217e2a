import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { CartEntry } from '@/state/cart/cart-entry';
import { actions, selectors, store } from '@/state/global-state';

import { useRewardActions } from './use-reward-actions';

const mockCoffee = {
  id: 'r-coffee',
  name: 'Coffee',
  rewardBenefitId: 'coffee',
  pointCost: 250,
  limitPerOrder: 1,
};
jest.mock('@/state/order/use-cart-entry-rewards', () => ({
  useGetAvailableRewards: () => ({ getAvailableRewardFromCartEntry: () => mockCoffee }),
}));

const { loyalty } = selectors;
const show = (cartId: string) =>
  renderHook(() => useRewardActions({ cartId } as CartEntry), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  }).result;

it('celebrates, and waits for a new price, only when the reward was applied', () => {
  store.dispatch(actions.loyalty.setUser({ id: 'ann', points: 1000 }));
  store.dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap([mockCoffee]));
  const [first, second] = [show('first'), show('second')];
  const isPricing = () => loyalty.selectIsPricingRewardApplication(store.getState());

  act(() => expect(first.current.addReward()).toBe(true));
  expect(isPricing()).toBe(true);
  act(() => void store.dispatch(actions.loyalty.setIsPricingRewardApplication(false)));
  // The limit is one an order.
  act(() => expect(second.current.addReward()).toBe(false));
  expect(isPricing()).toBe(false);
  act(() => expect(first.current.removeReward()).toBe(true));
  expect(loyalty.selectAppliedLoyaltyRewards(store.getState())).toEqual({});
});
