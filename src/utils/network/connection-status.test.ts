/*
 * Runs the tracker against a fake `fetch`, fake timers and a mocked device watcher. The module is
 * imported once, so its state passes from test to test: tracking starts in the first `beforeEach`,
 * later starts return at once, and the first test relies on no device report having come before
 * it. The minute in `beforeEach` ends exactly on a successful check, which leaves the next one a
 * full 60 seconds away. The times in the tests count from there, so a test has to end with the
 * gateway reachable.
 */
import * as connectivity from '@/platform/connectivity';
import { logger } from '@/utils/logger';

import {
  addNetworkStatusListener,
  announceApiCallNetworkFailure,
  startConnectionTracking,
  staticConnectionStatus,
} from './connection-status';

jest.mock('@/platform/connectivity');

const check = jest.fn();
const listener = jest.fn();
/**
 * Hands a report to the callback that the tracker registered when it started. There is one
 * registration for the whole run, hence the first call.
 */
const reportDevice = (connection: connectivity.DeviceConnection) =>
  jest.mocked(connectivity.watchDeviceConnection).mock.calls[0]?.[0](connection);

beforeAll(() => {
  jest.useFakeTimers();
  global.fetch = check;
  addNetworkStatusListener(listener);
});

beforeEach(async () => {
  check.mockReset().mockResolvedValue({ ok: true });
  startConnectionTracking();
  await jest.advanceTimersByTimeAsync(60_000);
  check.mockClear();
  listener.mockClear();
});

it('knows from the device’s first report on that the gateway answers', () => {
  // The check in `beforeEach` has succeeded, but that equals what the tracker assumed, so nothing
  // was published yet.
  expect(staticConnectionStatus.current.isInternetReachable).toBeUndefined();
  reportDevice({ isConnected: true, type: 'unknown' });
  expect(staticConnectionStatus.current.isInternetReachable).toBe(true);
});

it('checks the gateway each minute, and sooner while nothing answers', async () => {
  const log = jest.spyOn(logger, 'info');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(check).toHaveBeenCalledTimes(1);
  expect(check.mock.calls[0][0]).toMatch(/\?query=%7B__typename%7D$/);
  expect(listener).not.toHaveBeenCalled();

  check.mockRejectedValue(new Error('fetch failed: Unable to resolve host'));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(staticConnectionStatus.current.isInternetReachable).toBe(false);
  await jest.advanceTimersByTimeAsync(5000);
  // One check in the first minute, one failing in the second, then two more at 2.5 and 5 seconds,
  // as an unreachable gateway is asked more often.
  expect(check).toHaveBeenCalledTimes(4);

  check.mockResolvedValue({ ok: true });
  await jest.advanceTimersByTimeAsync(2500);
  // Three checks failed in a row, yet listeners hear of a change only.
  expect(listener.mock.calls.map(([status]) => status.isInternetReachable)).toEqual([false, true]);
  expect(log).toHaveBeenLastCalledWith(
    expect.objectContaining({ message: '[BadNetwork] Network restored' }),
  );
});

it('calls a gateway unreachable that takes longer than five seconds', async () => {
  check.mockImplementation(
    (_url, { signal }: RequestInit) =>
      new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  // The check goes out at 60,000 ms and is aborted at 65,000, so 64,900 is still 100 ms short.
  await jest.advanceTimersByTimeAsync(64_900);
  expect(listener).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(listener).toHaveBeenCalledTimes(1);
  // Makes the gateway reachable again for the tests that follow.
  check.mockResolvedValue({ ok: true });
  await jest.advanceTimersByTimeAsync(2500);
});

it('tells of the device’s connection when it has changed', () => {
  const wifi = { isConnected: true, type: 'wifi', details: { strength: 3 } };
  reportDevice(wifi);
  // A new object with equal contents: the comparison goes by value, down into `details`.
  reportDevice({ ...wifi, details: { strength: 3 } });
  expect(listener).toHaveBeenCalledTimes(1);
  reportDevice({ isConnected: false, type: 'none' });
  expect(listener).toHaveBeenLastCalledWith({
    isConnected: false,
    type: 'none',
    isInternetReachable: true,
  });
});

it('checks at once when a request fails, and once more after a burst of failures', async () => {
  announceApiCallNetworkFailure();
  expect(check).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(500);
  announceApiCallNetworkFailure();
  await jest.advanceTimersByTimeAsync(500);
  announceApiCallNetworkFailure();
  // Each announcement restarts the quiet time of 2500 ms. The last one came at 1000, so the burst
  // is over at 3500 and this stops at 3499.
  await jest.advanceTimersByTimeAsync(2499);
  expect(check).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(check).toHaveBeenCalledTimes(2);
});
