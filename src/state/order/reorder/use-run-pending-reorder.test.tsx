import { act } from '@testing-library/react-native';
import { router, usePathname } from 'expo-router';
import type { ReactNode } from 'react';

import { actions, store } from '@/state/global-state';
import { connectToaster } from '@/state/ui/toaster';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { OrderContext } from '..';
import type { ReorderableOrder } from '../order-details';
import { useOrderDetails } from '../use-order-details';
import { useReorder } from './use-reorder';
import { useRunPendingReorder } from './use-run-pending-reorder';

const mockMap = jest.fn(async () => ({ status: 'AVAILABLE', cartEntry: {} }));
jest.mock('./map-to-cart-entry', () => ({ useMapToFrontendCartEntry: () => mockMap }));
jest.mock('./use-make-reorderable', () => ({ useMakeReorderable: () => ({}) }));
jest.mock('@/state/cart/operations/use-cart-operations', () => ({
  useCartOperations: () => ({ addItemToCart: () => {} }),
}));
jest.mock('@/state/menu/feature-menu', () => ({ useFeatureMenu: () => ({}) }));
let mockMenu = {};
jest.mock('@/state/menu/restaurant-menu', () => ({ useRestaurantMenu: () => mockMenu }));

const setUnavailableCartEntries = () => {};
const Order = ({ children }: { children: ReactNode }) => (
  <OrderContext.Provider value={{ ...useOrderDetails(), setUnavailableCartEntries } as never}>
    {children}
  </OrderContext.Provider>
);

it.each([true, false])('waits for a menu only while no button turns: %s', async (isPressed) => {
  jest.useFakeTimers();
  const tell = jest.fn();
  connectToaster(() => ({ negative: tell }) as never);
  mockMap.mockClear();
  const pendingReorder = { cart: { reorderCartEntries: [{}] } } as unknown as ReorderableOrder;
  const waiting = { pendingReorder, shouldHandleReorder: true, reordering: isPressed };
  store.dispatch(actions.orderDetails.setOrderDetails(waiting));
  const waits = () => store.getState().orderDetails.pendingReorder !== null;

  mockMenu = { isLoaded: false, isLoading: false, arePricesSettled: false };
  const { changeApp } = renderHookInApp(useRunPendingReorder, {
    store: { isStoreOpenAndAvailable: true, isPosDataLoading: true },
    providers: [Order],
  });
  expect(waits()).toBe(true);
  changeApp({ store: { isStoreOpenAndAvailable: true, isPosDataLoading: false } });
  expect(waits()).toBe(!isPressed);
  expect(store.getState().orderDetails.reordering).toBe(false);
  expect(tell).toHaveBeenCalledTimes(isPressed ? 1 : 0);

  // The guest has loaded it again on its own page.
  mockMenu = { isLoaded: true, isLoading: false, arePricesSettled: true };
  await act(async () => changeApp({}));
  expect(mockMap).toHaveBeenCalledTimes(isPressed ? 0 : 1);
});

it('asks again for a menu that has failed to load, before it says so', () => {
  jest.useFakeTimers();
  const tell = jest.fn();
  connectToaster(() => ({ negative: tell }) as never);
  const order = { cart: { reorderCartEntries: [{}] } } as unknown as ReorderableOrder;
  const menu = { isLoaded: false, arePricesSettled: true };
  const reload = () => void (mockMenu = { ...menu, isLoading: true });
  mockMenu = { ...menu, isLoading: false, reload };
  const { result, changeApp } = renderHookInApp(
    () => {
      useRunPendingReorder();
      return useReorder(order);
    },
    { store: { isStoreOpenAndAvailable: true }, serviceMode: {}, providers: [Order] },
  );
  act(() => result.current.handleReorderClick());
  expect(tell).not.toHaveBeenCalled();
  mockMenu = { ...menu, isLoading: false, reload };
  changeApp({});
  expect(tell).toHaveBeenCalledTimes(1);

  // Offline there is no answer.
  act(() => result.current.handleReorderClick());
  act(() => void jest.advanceTimersByTime(20_000));
  expect(tell).toHaveBeenCalledTimes(2);
});

it.each([
  ['/account/orders', '/account/orders', []],
  ['/account/orders', '/menu', [['/account/orders']]],
  ['/orders/lunch', '/orders/lunch', [['/account/orders']]],
])('leads at once, if at all, to what can’t be had again: from %s, by then %s', async (...row) => {
  const [pathname, laterPathname, ways] = row;
  jest.useFakeTimers();
  jest.mocked(usePathname).mockReturnValue(pathname);
  jest.mocked(router.replace).mockClear();
  mockMap.mockResolvedValueOnce({ status: 'OUT_OF_MENU', cartEntry: {} });
  mockMenu = { isLoaded: true, isLoading: false, arePricesSettled: true };
  const pendingReorder = { cart: { reorderCartEntries: [{}] } } as unknown as ReorderableOrder;
  store.dispatch(
    actions.orderDetails.setOrderDetails({
      pendingReorder,
      shouldHandleReorder: true,
      reordering: true,
    }),
  );
  const { changeApp } = renderHookInApp(useRunPendingReorder, {
    store: { isStoreOpenAndAvailable: true },
    providers: [Order],
  });
  jest.mocked(usePathname).mockReturnValue(laterPathname);
  changeApp({});
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(jest.mocked(router.replace).mock.calls).toEqual(ways);
});
