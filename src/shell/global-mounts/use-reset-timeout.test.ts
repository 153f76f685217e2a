import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useResetStoreResetCartResetServiceModeTimeout } from './use-reset-timeout';

const HOUR = 3_600_000;
const NOW = Date.parse('2026-12-22T12:00:00Z');
const order = { logCartStoreAndTimeout: jest.fn(), clearCartStoreServiceModeTimeout: jest.fn() };
const resetAfter = (hours: number) => ({ resetStoreResetCartTimeout: hours });
const start = (hours: number) =>
  renderHookInApp(useResetStoreResetCartResetServiceModeTimeout, {
    flags: resetAfter(hours),
    order,
  });
const stamp = () => WebLocalStorage.getItem(StorageKeys.LAST_TIME_STORE_UPDATED);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  WebLocalStorage.clearAll();
});

it.each([
  ['switched off', 0, NOW - 99 * HOUR, NOW - 99 * HOUR, false],
  ['within the hours', 48, NOW - 47 * HOUR, NOW, false],
  ['a clock that was set back', 48, NOW + HOUR, NOW, false],
  ['a first start', 48, null, NOW, false],
  ['after the hours', 48, NOW - 49 * HOUR, NOW - 49 * HOUR, true],
])('%s', (_name, hours, before, after, isReset) => {
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, before);
  const { unmount } = start(hours);
  expect(stamp()).toBe(after);
  expect(order.clearCartStoreServiceModeTimeout).toHaveBeenCalledTimes(isReset ? 1 : 0);
  expect(order.logCartStoreAndTimeout.mock.calls).toEqual(isReset ? [[48, 49 * HOUR]] : []);
  unmount();
});

it('renews the stamp each minute while the app runs, under the flag of that minute', () => {
  const { changeApp } = start(0);
  changeApp({ flags: resetAfter(48) });
  jest.advanceTimersByTime(60_000);
  expect(stamp()).toBe(NOW + 60_000);
});
