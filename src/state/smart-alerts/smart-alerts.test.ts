/*
 * Checks the choice of warning at fixed times, and then that the pickup hook does not show one
 * order's minutes under another. The first part is a table of pure calls; the second holds back
 * the store answers and releases them by hand.
 */
import { act } from '@testing-library/react-native';

import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { findServiceModeWarning } from './alerts';
import { usePickupWindow } from './use-pickup-window';

/**
 * The mocked hook hands out this same function on each render, so the effect under test runs again
 * only when the store changes.
 */
const mockGetStore = jest.fn();
jest.mock('@/state/store/use-get-store-fn', () => ({ useGetStoreFn: () => mockGetStore }));

const at = (time: string) => `2026-07-08T${time}-04:00`;
const { DELIVERY, TAKEOUT } = ServiceMode;

// Delivery ends at 21:00, the last way to pick up an order at 23:00.
it.each([
  ['a quiet hour', TAKEOUT, '22:29:59', undefined, null],
  ['half an hour', TAKEOUT, '22:30:00', undefined, { id: 'restaurantCloses', minutes: 30 }],
  ['closed', TAKEOUT, '23:30:00', undefined, { id: 'restaurantClosed' }],
  ['a delivery', DELIVERY, '20:50:30', undefined, { id: 'deliveryClosing', minutes: 10 }],
  ['no delivery', DELIVERY, '22:00:00', undefined, { id: 'deliveryClosed' }],
  ['breakfast', TAKEOUT, '10:20:00', '10:30', { id: 'breakfastDayPartEnds', minutes: 10 }],
  ['a long breakfast', TAKEOUT, '22:40:00', '23:25', { id: 'restaurantCloses', minutes: 20 }],
])('warns when time runs out: %s', (_name, serviceMode, time, breakfastEnd, expected) => {
  // The end has no offset and is parsed as local time, because day parts carry wall clock times.
  const activeDayParts = breakfastEnd
    ? [{ key: 'Breakfast', endTime: new Date(`2026-07-08T${breakfastEnd}:00`) }]
    : [];
  const storeDate = at(time);
  const store = createTestStore();
  // At 22:29:59 just over 30 minutes are left, which round up to 31 and give no warning. At
  // 20:50:30 the 9.5 minutes to 21:00 count as 10. The long breakfast has 45 minutes to go, so
  // closing in 20 is what counts.
  expect(findServiceModeWarning({ store, serviceMode, storeDate, activeDayParts })).toEqual(
    expected,
  );
});

it('keeps the warning of one order from the next', async () => {
  // Holds the resolver of each request in the order of the calls, so index 1 belongs to store
  // 1102.
  const answers: ((store: unknown) => void)[] = [];
  mockGetStore.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const closing = createTestStore({ localTime: at('22:45:00') });
  let storeId = '1101';
  const { result, rerender } = renderHookInApp(() =>
    usePickupWindow({ storeId, serviceMode: TAKEOUT }),
  );
  await act(async () => answers[0]?.(closing));
  expect(result.current).toBe(15);
  storeId = '1102';
  rerender(undefined);
  expect(result.current).toBeNull();
  storeId = '1103';
  rerender(undefined);
  // The answer for the second order comes when the third is on screen.
  await act(async () => answers[1]?.(closing));
  expect(result.current).toBeNull();
});
