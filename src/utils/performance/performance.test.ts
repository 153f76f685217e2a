import { performance } from 'node:perf_hooks';

import * as firebase from '@/platform/firebase-performance';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage/constants';
import { logger } from '@/utils/logger';

import { getAttribute, initializePerformanceMonitors, startTrace, stopTrace, TraceName } from '.';
import { emitEvent, EventName } from './event-bus';
import { logMeasurement, Measures } from './marks';
import { startTrace as startLiteTrace } from './trace-lite';

interface Report {
  name: string;
  durationMs: number;
  attributes: Record<string, string>;
}

/**
 * Filled by the replaced fetch and emptied by delivered, so a test that reads it directly sees
 * everything sent since the last emptying.
 */
const reports: Report[] = [];
const names = () => reports.map(({ name }) => name);

beforeAll(() => {
  // Jest's own has no timeline.
  Object.assign(global, { performance });
  // Node's timeline has no React Native start-up timing, so one is added.
  Object.assign(performance, { rnStartupTiming: { startTime: 1 } });
  // Dates and timers follow the fake clock, so durations are exact; the performance object stays
  // real, because marks and measures need a working timeline.
  jest.useFakeTimers({ doNotFake: ['performance'] });
  firebase.setPerformanceAddress('https://performance.example');
  global.fetch = jest.fn(async (_address, { body }: { body: string }) => {
    reports.push(...(JSON.parse(body) as { traces: Report[] }).traces);
    return { ok: true };
  }) as never;
});

const warn = jest.spyOn(logger, 'warn').mockImplementation();
const logError = jest.spyOn(logger, 'error').mockImplementation();
const trace = jest.spyOn(logger, 'trace').mockImplementation();

/**
 * The async variant also lets promise callbacks run between timers, which the awaits inside the
 * traces depend on.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const delivered = async () => {
  // Drops what was sent before, then gives waiting reports time to go out. Call it after the
  // events under test, while their reports are still waiting.
  reports.length = 0;
  await pass(2000);
  return names();
};

describe('named traces', () => {
  test('a trace counts once, and its name has a mean over the run', async () => {
    for (const duration of [100, 200, 600]) {
      await startTrace('menu', 1000);
      await pass(duration);
      await stopTrace('menu', { variation: 'b' });
    }
    await stopTrace('menu');
    // Runs well past the 1000 ms limit, so a time-out that stopTrace had failed to clear would
    // show up as a warning.
    await pass(5000);
    expect(reports.map(({ durationMs }) => durationMs)).toEqual([100, 200, 600]);
    expect(reports[0]!.attributes).toEqual({ ota_update_id: expect.any(String), variation: 'b' });
    const means = trace.mock.calls
      .map(([text]) => String(text))
      .filter((text) => /Average/.test(text));
    expect(means.slice(0, 3)).toEqual(
      [100, 150, 300].map((mean) => `traceAverageDuration: menu ${mean}ms`),
    );
    expect(warn).not.toHaveBeenCalled();
  });

  test('one that outlives its time is warned about and can still end', async () => {
    await startTrace('slow', 1000);
    // The timer fires at 1000 on the fake clock, which is why the warning says 1000 and not 1500.
    await pass(1500);
    expect(warn).toHaveBeenCalledWith(
      expect.objectContaining({
        message: 'Trace slow took longer than 1000ms to occur',
        isTraceTimeout: true,
        durationMs: 1000,
      }),
    );
    await stopTrace('slow');
    // Neither call finds a record: the stop returns quietly, and reading the attribute gives null
    // with a log at info level, so the error spy stays untouched.
    await stopTrace('never started');
    expect(await getAttribute('never started', 'a')).toBeNull();
    expect(await delivered()).toEqual(['slow']);
    expect(logError).not.toHaveBeenCalled();
  });
});

test('a light trace carries the guest and at most five attributes, none of them empty', async () => {
  NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'guest-1');
  // Empty values are dropped before the limit is applied, so a and b take up no place. The id
  // comes first, then c, d, e and f fill the five, and g falls away. The number 1 is sent as text.
  const attributes = { a: '', b: null, c: 'c', d: 1, e: 'e', f: 'f', g: 'g' };
  await startLiteTrace('request', attributes)?.stop();
  // Storage outlives the test, so the item is removed to keep it out of later traces.
  NativeAuthStorage.removeItem(StorageKeys.USER_AUTH_TOKEN);
  await delivered();
  expect(reports[0]?.attributes).toEqual({
    cognitoId: 'guest-1',
    c: 'c',
    d: '1',
    e: 'e',
    f: 'f',
  });

  // Fails for one call only; startTrace catches the error and gives undefined.
  jest.spyOn(firebase, 'createTrace').mockImplementationOnce(() => {
    throw new Error('no SDK');
  });
  expect(startLiteTrace('request')).toBeUndefined();
});

test('a measure from a moment that never was is logged, not thrown', () => {
  expect(logMeasurement(Measures.COMMIT, 'nothing')).toBeUndefined();
  expect(logError).toHaveBeenCalledWith(
    expect.objectContaining({ startingMark: 'nothing', message: 'Performance.measure error' }),
  );
});

describe('what screens announce becomes traces', () => {
  // Once for the group: registering again would make each event count twice.
  beforeAll(() => initializePerformanceMonitors());
  // An earlier test logs an error on purpose, and the menu test expects none.
  beforeEach(() => logError.mockClear());

  test('from the start of the app to the first marketing image', async () => {
    emitEvent(EventName.CODE_START);
    await pass(300);
    emitEvent(EventName.MARKETING_IMAGE_LOADED);
    // The listener fires once, so the second image adds no report. The hero trace was started too,
    // but no hero image ends it, so it is missing from the list.
    emitEvent(EventName.MARKETING_IMAGE_LOADED);
    expect(await delivered()).toEqual([
      'code_start',
      TraceName.CODE_START_TO_FIRST_MARKETING_TILE_VISIBLE,
    ]);
  });

  test('from the choice of a restaurant through its menu to an item', async () => {
    const tile = (sanityId: string, isOnMainMenu: boolean) => ({
      sanityId,
      isOnMainMenu,
      attributes: [],
    });
    // No restaurant has been chosen yet, so this image must not end anything.
    emitEvent(EventName.MENU_TILE_IMAGE_LOADED, tile('x', true));
    emitEvent(EventName.RESTAURANT_SELECTED_ON_ORDER, {
      isStoreChange: false,
      attributes: [{ name: 'restaurant_id', value: '1101' }],
    });
    // Lets the start and the attributes finish, so the mark is set before the image below measures
    // from it.
    await pass(10);
    emitEvent(EventName.MENU_TILE_IMAGE_LOADED, tile('x', true));
    // Not one of the traced tiles, so the step stays where it is.
    emitEvent(EventName.MENU_TILE_CLICKED, tile('x', true));
    emitEvent(EventName.MENU_TILE_CLICKED, tile('section_5596', true));
    await pass(10);
    emitEvent(EventName.MENU_TILE_IMAGE_LOADED, tile('y', false));
    emitEvent(EventName.MENU_TILE_CLICKED, tile('picker_5520', false));
    await pass(10);
    emitEvent(EventName.MENU_ITEM_CALORIES_LOADED);
    // The step is back at NOT_STARTED by now, so this one is ignored.
    emitEvent(EventName.MENU_ITEM_CALORIES_LOADED);
    expect(await delivered()).toEqual([
      TraceName.MENU_SECTIONS_LOAD,
      TraceName.MENU_SECTION_LOAD,
      TraceName.MENU_ITEM_LOAD,
    ]);
    expect(reports[0]!.attributes.restaurant_id).toBe('1101');
    expect(performance.getEntriesByName(Measures.MENU_LOADING)).toHaveLength(3);
    expect(logError).not.toHaveBeenCalled();
  });

  test('a guest who does not wait for a tab leaves its trace open', async () => {
    const info = jest.spyOn(logger, 'info').mockImplementation();
    emitEvent(EventName.BOTTOM_TAB_PRESSED, { route: '/menu' });
    await pass(70);
    // The id has no trace and hides the route, so the menu tab remains the one waited for. The
    // next press therefore logs a second time.
    emitEvent(EventName.BOTTOM_TAB_PRESSED, { screenId: 'unknown', route: '/' });
    emitEvent(EventName.BOTTOM_TAB_PRESSED, { screenId: 'home' });
    await pass(0);
    emitEvent(EventName.SCREEN_RENDER, { screenId: 'home' });
    // Too late: the home render has ended the wait, so the menu trace is never reported.
    emitEvent(EventName.SCREEN_RENDER, { screenId: 'menu' });
    expect(info.mock.calls.map(([record]) => record)).toEqual([
      expect.objectContaining({ oldTabWaitedForMs: 70, newTabTraceName: undefined }),
      expect.objectContaining({
        newTabTraceName: TraceName.BOTTOM_TAB_PRESS_TO_HOME_SCREEN_RENDER,
      }),
    ]);
    expect(await delivered()).toEqual([TraceName.BOTTOM_TAB_PRESS_TO_HOME_SCREEN_RENDER]);
  });

  test('of several questions to the device, the last one is measured', async () => {
    emitEvent(EventName.LOCATION_PERMISSION_CHECK_START);
    // Replaces the permission check as the current trace, which is then never stopped.
    emitEvent(EventName.LOCATION_LOAD_START);
    emitEvent(EventName.LOCATION_END);
    emitEvent(EventName.LOCATION_END);
    expect(await delivered()).toEqual([TraceName.LOCATION_LOAD]);
  });

  test('a restaurant search ends with its results, or when its screen closes', async () => {
    emitEvent(EventName.STORE_LOCATOR_SEARCHING);
    emitEvent(EventName.STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED);
    // The search has already ended, so closing the screen adds no report. The second search has no
    // results and ends only by closing, which makes two in all.
    emitEvent(EventName.STORE_LOCATOR_UNMOUNT);
    emitEvent(EventName.STORE_LOCATOR_SEARCHING);
    await pass(10);
    emitEvent(EventName.STORE_LOCATOR_UNMOUNT);
    expect(await delivered()).toEqual(Array(2).fill(TraceName.STORE_LOCATOR_RESTAURANTS_SEARCHING));
  });
});
