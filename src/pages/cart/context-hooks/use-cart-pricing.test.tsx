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

const DELIVERY = {
  deliveryAddress: { addressLine1: '900 Brickell Ave', city: 'Miami' },
  orderPhoneNumber: '+13055550100',
  quoteId: 'without a courier',
};

function openCart(order: object) {
  jest.useFakeTimers();
  mockPriceOrder.mockClear();
  store.dispatch(actions.ordering.addCartEntry(lineOf('burger')));
  const { result, changeApp } = renderHookInApp(
    () => useCartPricing({ isHydrationPending: false }),
    {
      auth: { user: null, isAuthenticated: true },
      serviceMode: { serviceMode: ServiceMode.DELIVERY },
      store: { store: { number: '1101' }, isStoreOpenAndAvailable: true },
      order,
    },
  );
  act(() => void jest.runAllTimers());
  return { result, changeApp };
}

it('prices a delivery again with a new quote, though it goes to the same address', () => {
  const { changeApp } = openCart(DELIVERY);
  changeApp({ order: { ...DELIVERY } });
  act(() => void jest.runAllTimers());
  expect(mockPriceOrder).toHaveBeenCalledTimes(1);
  changeApp({ order: { ...DELIVERY, quoteId: 'with a courier' } });
  act(() => void jest.runAllTimers());
  expect(mockPriceOrder).toHaveBeenCalledTimes(2);
});

it('waits for no price of a delivery to nowhere', () => {
  const { result } = openCart({ ...DELIVERY, deliveryAddress: {} });
  expect(mockPriceOrder).not.toHaveBeenCalled();
  expect(result.current.isOrderPriceLoading).toBe(false);
});
