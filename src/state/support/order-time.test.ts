import { getOrderTime } from './use-order-time-timezone';

jest.mock('@/generated/sanity-graphql', () => ({}));

test.each([
  ['America/New_York', '3:45:12 PM America/New_York'],
  ['Miami', '7:45:12 PM UTC'],
])('an order shows the clock of %s', (zone, time) =>
  expect(getOrderTime('2026-06-01T19:45:12Z', zone)).toBe(time),
);
