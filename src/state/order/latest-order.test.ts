import { useGetUserOrdersQuery } from '@/generated/graphql-gateway';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useIsOrderInProgress } from './latest-order';
import { OrderStatus } from './statuses';

jest.mock('@/generated/graphql-gateway');

type Placed = [status: OrderStatus, changedMinutesAgo: number];

/** Answers as the gateway does: with the latest order among the statuses that were asked for. */
const serve = (orders: Placed[]) =>
  jest.mocked(useGetUserOrdersQuery).mockImplementation(((options: {
    skip?: boolean;
    variables: { orderStatuses: OrderStatus[] };
  }) => {
    if (options.skip) return {};
    const found = orders
      .filter(([status]) => options.variables.orderStatuses.includes(status))
      .map(([status, ago]) => ({ status, updatedAt: new Date(Date.now() - ago * 60_000) }));
    return { data: { userOrders: { orders: found.slice(0, 1) } } };
  }) as never);

const { INSERT_SUCCESSFUL, REFUND_SUCCESSFUL, UPDATE_SUCCESSFUL } = OrderStatus;

it.each<[string, Placed[], boolean]>([
  ['is in the kitchen', [[INSERT_SUCCESSFUL, 5]], true],
  ['was eaten long ago', [[INSERT_SUCCESSFUL, 200]], false],
  ['was paid back', [[REFUND_SUCCESSFUL, 5]], false],
  [
    'was paid back, after one that is on its way',
    [
      [REFUND_SUCCESSFUL, 5],
      [UPDATE_SUCCESSFUL, 9],
    ],
    true,
  ],
])('knows whether the guest waits when the latest order %s', (_case, orders, isWaiting) => {
  serve(orders);
  const { result } = renderHookInApp(useIsOrderInProgress, { auth: { isAuthenticated: true } });
  expect(result.current).toBe(isWaiting);
});
