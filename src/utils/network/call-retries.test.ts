import { logger } from '@/utils/logger';

import { isBadNetworkError, withNetworkRetries } from './call-retries';
import * as connectionStatus from './connection-status';

jest.mock('./connection-status', () => {
  const listeners: ((status: unknown) => void)[] = [];
  const staticConnectionStatus = { current: {} };
  return {
    staticConnectionStatus,
    announceApiCallNetworkFailure: jest.fn(),
    addNetworkStatusListener: (listener: (status: unknown) => void) => listeners.push(listener),
    report(isInternetReachable: boolean) {
      staticConnectionStatus.current = { isInternetReachable };
      listeners.forEach((listener) => listener(staticConnectionStatus.current));
    },
  };
});
const { report } = connectionStatus as unknown as { report: (reachable: boolean) => void };

const offline = new Error('Network request failed');
const retry = (call: () => Promise<unknown>, operationName = 'call') =>
  withNetworkRetries(call, { operationName, typeName: 'Fetch', canRetry: isBadNetworkError });
const ALL_WAITS = 250 + 1000 + 2000 + 3000;

beforeEach(() => {
  jest.useFakeTimers();
  report(true);
});

it('repeats a call four times, with growing waits', async () => {
  const info = jest.spyOn(logger, 'info');
  const call = jest.fn().mockRejectedValue(offline);
  const failure = retry(call).catch((error: unknown) => error);
  const runs: number[] = [];
  for (const wait of [0, 250, 1000, 2000, 3000]) {
    await jest.advanceTimersByTimeAsync(wait);
    runs.push(call.mock.calls.length);
  }
  expect(runs).toEqual([1, 2, 3, 4, 5]);
  expect(await failure).toBe(offline);
  expect(info.mock.calls.map(([record]) => (record as { message: string }).message)).toEqual(
    [1, 2, 3, 4].map((count) => `[FetchNetworkError] call failed, retrying ${count}/4`),
  );
});

it('passes on at once what is no trouble of the network', async () => {
  const call = jest.fn().mockRejectedValue(new Error('Wrong password'));
  await expect(retry(call)).rejects.toThrow('Wrong password');
  expect(call).toHaveBeenCalledTimes(1);
});

it('keeps calls of a phone without network, newest first, and never more than 26', async () => {
  report(false);
  const order: number[] = [];
  let isOnline = false;
  const results = Array.from({ length: 27 }, (_, at) =>
    retry(async () => {
      if (!isOnline) throw offline;
      order.push(at);
      return at;
    }),
  );
  const dropped = results[0]?.catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(ALL_WAITS);
  expect(await dropped).toBe(offline);

  isOnline = true;
  report(true);
  await expect(Promise.all(results.slice(1))).resolves.toHaveLength(26);
  expect(order.slice(0, 3)).toEqual([26, 25, 24]);
});

it('tries with all waits after the first return of the network, and once after later ones', async () => {
  const call = jest.fn().mockRejectedValue(offline);
  report(false);
  const result = retry(call);
  await jest.advanceTimersByTimeAsync(ALL_WAITS);

  const comeAndGo = async () => {
    call.mockClear();
    report(true);
    report(false);
    await jest.advanceTimersByTimeAsync(ALL_WAITS);
    return call.mock.calls.length;
  };
  expect(await comeAndGo()).toBe(5);
  expect(await comeAndGo()).toBe(1);
  call.mockResolvedValue('there');
  report(true);
  await expect(result).resolves.toBe('there');
});
