import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useSetResetCartTimeout } from './use-set-reset-cart-timeout';

jest.useFakeTimers({ now: Date.parse('2026-06-01T12:00:00Z') });
const HOUR_MS = 3_600_000;
const storageKey = StorageKeys.ORDER_LAST_UPDATE;
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString();

function open(cart: unknown[], stamp?: string, hours: unknown = 48) {
  if (stamp) WebLocalStorage.setItem(storageKey, JSON.stringify(stamp));
  else WebLocalStorage.removeItem(storageKey);
  const resetCartCallback = jest.fn();
  renderHookInApp(() => useSetResetCartTimeout({ storageKey, cart, resetCartCallback }), {
    flags: { 'reset-cart-timeout-hrs': hours },
  });
  return resetCartCallback;
}

it.each([
  ['was last changed 49 hours ago', ['line'], hoursAgo(49), 48, 1],
  ['has no date', ['line'], undefined, 48, 1],
  ['was changed yesterday', ['line'], hoursAgo(24), 48, 0],
  ['has a date that can’t be read', ['line'], 'a while ago', 48, 0],
  ['is empty', [], undefined, 48, 0],
  ['may stay for ever', ['line'], undefined, 0, 0],
])('empties at the start a cart that %s: %#', (_name, cart, stamp, hours, times) => {
  expect(open(cart, stamp, hours)).toHaveBeenCalledTimes(times);
});

it('empties a cart whose time runs out while the app is open', () => {
  const reset = open(['line'], hoursAgo(47));
  jest.advanceTimersByTime(HOUR_MS - 1);
  expect(reset).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(reset).toHaveBeenCalledTimes(1);
});
