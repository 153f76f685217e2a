import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useLastOrderAvailableToReorder } from './use-last-order';

const mockRefetch = jest.fn(async () => {});
jest.mock('@/state/order/reorder/use-reorderable-orders', () => ({
  useReorderableOrders: () => ({ reorderableOrders: [], refetch: mockRefetch }),
}));
jest.mock('@/state/order/reorder/use-reorder-entries', () => ({ useReorderEntries: () => ({}) }));
jest.mock('@/state/order/latest-order', () => ({
  useIsOrderInProgress: () => false,
  useLatestOrder: () => undefined,
}));

it('asks for the last order anew once another one is placed, not when the guest leaves', () => {
  const { changeApp } = renderHookInApp(useLastOrderAvailableToReorder, {
    auth: { isAuthenticated: true },
    store: { isStoreOpenAndAvailable: true },
    order: { serverOrder: null },
  });
  expect(mockRefetch).not.toHaveBeenCalled();
  changeApp({ order: { serverOrder: { tovarOrderId: 'lunch' } } });
  changeApp({ order: { serverOrder: null } });
  expect(mockRefetch).toHaveBeenCalledTimes(1);
});
