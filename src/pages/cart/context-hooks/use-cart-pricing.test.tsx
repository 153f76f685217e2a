import { act } from '@testing-library/react-native';

import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useCartPricing } from './use-cart-pricing';

const mockPriceOrder = jest.fn();
jest.mock('@/state/order/use-price-order', () => ({
  usePriceOrder: () => ({ loading: false, priceOrder: mockPriceOrder }),
}));
jest.mock('@/state/menu/restaurant-menu', () => ({
  useRestaurantMenu: () => ({ arePricesSettled: true }),
}));
jest.mock('@/state/cart/reprice', () => ({
  useRepriceCartEntries: () => (entries: object[]) => entries,
}));
jest.mock('@/state/cart/hydration/use-hydrate-waiting-lines');

it('prices a delivery again with a new quote, though it goes to the same address', () => {
  jest.useFakeTimers();
  store.dispatch(actions.ordering.addCartEntry(lineOf('burger')));
  const withQuote = (quoteId: string) => ({
    order: {
      deliveryAddress: { addressLine1: '900 Brickell Ave', city: 'Miami' },
      orderPhoneNumber: '+13055550100',
      quoteId,
    },
  });
  const { changeApp } = renderHookInApp(() => useCartPricing({ isHydrationPending: false }), {
    auth: { user: null, isAuthenticated: true },
    serviceMode: { serviceMode: ServiceMode.DELIVERY },
    store: { store: { number: '1101' }, isStoreOpenAndAvailable: true },
    ...withQuote('without a courier'),
  });
  act(() => void jest.runAllTimers());
  changeApp(withQuote('without a courier'));
  act(() => void jest.runAllTimers());
  expect(mockPriceOrder).toHaveBeenCalledTimes(1);
  changeApp(withQuote('with a courier'));
  act(() => void jest.runAllTimers());
  expect(mockPriceOrder).toHaveBeenCalledTimes(2);
});
