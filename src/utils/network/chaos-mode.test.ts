/*
 * Checks chaos mode from import to the requests it disturbs. The module reads its setting and
 * replaces `fetch` and `XMLHttpRequest` once, at import, so `start` builds a fresh module registry
 * for each case and returns what that import exported. Fakes that count in `sent` are put in place
 * first and become what the replacements wrap. The cases that send requests use rates of 1 or
 * leave them out, and as `Math.random()` stays below 1, only the length of a delay is left to
 * chance.
 */
import { StorageKeys } from '@/utils/local-storage/constants';

import { isBadNetworkError } from './bad-network-error';

const URL = 'https://gateway.example/graphql';
const sent = jest.fn();

/** As much of the platform's request as is needed to see whether one goes out. */
class PlainXHR extends EventTarget {
  onreadystatechange: ((event: Event) => void) | null = null;
  get status() {
    return 0;
  }
  open() {}
  send() {
    sent('xhr');
  }
  abort() {}
}

/**
 * The order matters: storage and logger are imported after the reset, so that chaos mode gets the
 * same instances, and the setting is stored before the import that reads it.
 */
async function start(stored: unknown) {
  jest.resetModules();
  const { WebLocalStorage } = await import('@/utils/local-storage');
  const { logger } = await import('@/utils/logger');
  const warn = jest.spyOn(logger, 'warn').mockReturnValue(undefined);
  WebLocalStorage.setItem(StorageKeys.DEBUG_CHAOS_MODE, stored);
  globalThis.fetch = jest.fn(async () => sent('fetch') as never);
  globalThis.XMLHttpRequest = PlainXHR as never;
  const chaos = await import('./chaos-mode');
  return { ...chaos, warnings: JSON.stringify(warn.mock.calls) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  sent.mockClear();
});

// `false` ends before any parsing and the text `null` after it, both without a warning: '[]' is
// the empty list of logger calls.
it.each([
  [true, { failureRate: 0.2, addLatencyRate: 0.5, maxLatency: 6000 }, 'with default settings'],
  ['{"failureRate":1}', { failureRate: 1 }, 'with custom settings'],
  ['often', null, 'error parsing'],
  [{ failureRate: 1 }, null, 'error parsing'],
  ['null', null, '[]'],
  [false, null, '[]'],
])('reads the stored %p', async (stored, settings, warning) => {
  const { chaosModeSettings, isChaosModeEnabled, warnings } = await start(stored);
  expect(chaosModeSettings).toEqual(settings);
  expect(isChaosModeEnabled).toBe(settings !== null);
  expect(warnings).toContain(warning);
});

it('lets requests fail as if the network had, but none of the developers’ tools', async () => {
  await start('{"failureRate":1}');
  const failure = await fetch(URL).catch((error: unknown) => error);
  expect(isBadNetworkError(failure)).toBe(true);
  expect(sent).not.toHaveBeenCalled();
  await fetch('http://localhost:8081/symbolicate');
  expect(sent).toHaveBeenCalledTimes(1);

  const request = new XMLHttpRequest();
  const events: string[] = [];
  for (const name of ['error', 'loadend']) request.addEventListener(name, () => events.push(name));
  request.onreadystatechange = () => events.push(`${request.status}`);
  request.open('GET', URL);
  request.send();
  jest.advanceTimersByTime(199);
  expect(events).toEqual([]);
  jest.advanceTimersByTime(1);
  // The 500 comes from the property that the failing `send` defines on the request, over the
  // getter's 0. The one call in `sent` is still the localhost fetch.
  expect(events).toEqual(['error', '500', 'loadend']);
  expect(sent).toHaveBeenCalledTimes(1);
});

it('sends what is late, unless it was given up meanwhile', async () => {
  await start('{"addLatencyRate":1,"maxLatency":1000}');
  const [late, givenUp] = [new XMLHttpRequest(), new XMLHttpRequest()];
  for (const request of [late, givenUp]) {
    request.open('GET', URL);
    request.send();
  }
  expect(sent).not.toHaveBeenCalled();
  givenUp.abort();
  // A delay is at most 999 ms here, so both would be out by now.
  jest.advanceTimersByTime(1000);
  expect(sent).toHaveBeenCalledTimes(1);
});
