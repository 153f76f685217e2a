import { analytics } from '@/platform/amplitude';
import { deepLinkService } from '@/platform/branch';
import { deviceLocation } from '@/platform/location';
import { notificationPermission } from '@/platform/notifications';
import { openSettingsPage } from '@/platform/settings-page';
import { storeReview } from '@/platform/store-review';
import { trackingPermission } from '@/platform/tracking';
import { LaunchDarklyFlag } from '@/state/launchdarkly/flags';
import { staticLDFlags } from '@/state/launchdarkly/static-flags';
import { logger } from '@/utils/logger';

import { checkForOSPrompts } from '.';

jest.mock('@/platform/location', () => ({ deviceLocation: {} }));
jest.mock('@/platform/notifications', () => ({ notificationPermission: {} }));
jest.mock('@/platform/settings-page', () => ({ openSettingsPage: jest.fn() }));
jest.mock('@/platform/store-review', () => ({ storeReview: {} }));
jest.mock('@/platform/tracking', () => ({ trackingPermission: {} }));

const answer = (status: string, canAskAgain = false) => ({
  status,
  canAskAgain,
  granted: status === 'granted',
});

let steps: unknown[] = [];
const run = async (path: string) => {
  steps = [];
  const isPrompt = checkForOSPrompts(path, () => steps.push('done'));
  await new Promise(setImmediate);
  return isPrompt;
};

beforeEach(() => {
  jest.spyOn(analytics, 'track').mockImplementation((name, attributes = {}) => {
    steps.push([name, attributes.response ?? attributes['App Tracking Response']]);
  });
  jest.spyOn(logger, 'warn').mockImplementation((record) => void steps.push(record));
  jest.spyOn(logger, 'error').mockImplementation();
});

test.each([
  [answer('denied', true), 'granted'],
  [answer('denied'), 'denied'],
])('notifications are asked for only where the guest may still be asked', async (now, after) => {
  const request = jest.fn(async () => answer('granted'));
  Object.assign(notificationPermission, { get: async () => now, request });
  expect(await run('/OS/push')).toBe(true);
  expect(steps).toEqual(['done', ['Push Notifications Response', after]]);
  expect(request).toHaveBeenCalledTimes(now.canAskAgain ? 1 : 0);
});

test('a position that can not be read ends the prompt all the same', async () => {
  Object.assign(deviceLocation, {
    getPermission: async () => 'granted',
    areServicesOn: async () => false,
  });
  expect(await run('/OS/location')).toBe(true);
  expect(steps).toEqual(['location: enableLocation error: {"code":1}', 'done']);
});

test('where there is no store to review the app in, the guest goes on', async () => {
  const request = jest.fn();
  Object.assign(storeReview, { isAvailable: async () => false, request });
  await run('/OS/review');
  expect(steps).toEqual(['done', ['App Review Pop Up', undefined]]);
  expect(request).not.toHaveBeenCalled();
});

test('a guest who refuses to be tracked no longer is', async () => {
  const setOptOut = jest.spyOn(analytics, 'setOptOut').mockImplementation();
  Object.assign(trackingPermission, {
    get: async () => answer('undetermined', true),
    request: async () => answer('denied'),
  });
  await run('/OS/att');
  expect(setOptOut).not.toHaveBeenCalled();

  const flag = LaunchDarklyFlag.ENABLE_OPTIONAL_AMPLITUDE_TRACKING;
  staticLDFlags.current = { ...staticLDFlags.current, [flag]: true };
  await run('/OS/att');
  expect(steps).toEqual(['done', ['App Tracking Request Permission', 'denied']]);
  expect(setOptOut).toHaveBeenCalledWith(true);
  expect(deepLinkService.isTrackingDisabled()).toBe(true);
});

test('the settings open, and nobody waits for the guest to come back', () => {
  const onDone = jest.fn();
  expect(checkForOSPrompts('/OS/pushSetting', onDone)).toBe(true);
  expect(openSettingsPage).toHaveBeenCalled();
  expect(onDone).toHaveBeenCalled();
});

test.each([
  ['/OS/continue', ['location: unknown OS/ link: /OS/continue']],
  ['/OS/push/', []],
  ['OS/push', []],
  ['/os/push', []],
])('%s names no prompt', async (path, warnings) => {
  expect(await run(path)).toBe(false);
  expect(steps).toEqual(warnings);
});
