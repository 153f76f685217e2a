import { renderHook } from '@testing-library/react-native';

import { useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { useResetStoreResetCartResetServiceModeTimeout } from './use-reset-timeout';

jest.mock('@/state/launchdarkly', () => ({ LaunchDarklyFlag: {}, useFlag: jest.fn() }));
jest.mock('@/state/order', () => ({ useOrderContext: jest.fn() }));

const HOUR = 3_600_000;
const NOW = Date.parse('2026-12-22T12:00:00Z');
const order = { logCartStoreAndTimeout: jest.fn(), clearCartStoreServiceModeTimeout: jest.fn() };
const stamp = () => WebLocalStorage.getItem(StorageKeys.LAST_TIME_STORE_UPDATED);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  WebLocalStorage.clearAll();
  jest.mocked(useOrderContext).mockReturnValue(order as never);
});

it.each([
  ['switched off', 0, NOW - 99 * HOUR, NOW - 99 * HOUR, false],
  ['within the hours', 48, NOW - 47 * HOUR, NOW, false],
  ['a clock that was set back', 48, NOW + HOUR, NOW, false],
  ['a first start', 48, null, NOW, false],
  ['after the hours', 48, NOW - 49 * HOUR, NOW - 49 * HOUR, true],
])('%s', (_name, hours, before, after, isReset) => {
  jest.mocked(useFlag).mockReturnValue(hours as never);
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, before);
  const { unmount } = renderHook(useResetStoreResetCartResetServiceModeTimeout);
  expect(stamp()).toBe(after);
  expect(order.clearCartStoreServiceModeTimeout).toHaveBeenCalledTimes(isReset ? 1 : 0);
  expect(order.logCartStoreAndTimeout.mock.calls).toEqual(isReset ? [[48, 49 * HOUR]] : []);
  unmount();
});

it('renews the stamp each minute while the app runs, under the flag of that minute', () => {
  jest.mocked(useFlag).mockReturnValue(0 as never);
  const { rerender } = renderHook(useResetStoreResetCartResetServiceModeTimeout);
  jest.mocked(useFlag).mockReturnValue(48 as never);
  rerender({});
  jest.advanceTimersByTime(60_000);
  expect(stamp()).toBe(NOW + 60_000);
});
