import { appVersion, binaryRuntimeAppVersionWithBuildNumber } from '@/platform/app-info';
import { updateId } from '@/platform/app-info/update';
import { crashReporter } from '@/platform/crash-reporter';
import { setBuildSettings } from '@/platform/build-settings';
import { registerRequestContext } from '@/remote/graphql/request-context';
import { theme } from '@/ruv/themes/theme';
import { initializeAmplitudePromise } from '@/state/amplitude/start';
import { experimentsFetchPromise } from '@/state/experiments';
import { store } from '@/state/global-state';
import { syncWithStorage } from '@/state/global-state/global-actions';
import { loadInitialMessages } from '@/state/intl';
import { initLaunchDarklyAndGetAllFlagsPromise } from '@/state/launchdarkly';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { initDatadog } from '@/utils/datadog';
import { getDeviceIdAsync } from '@/utils/device-id';
import { appStartId, getApiKey } from '@/utils/environment';
import { getServiceAddress, type OutsideService } from '@/utils/environment/service-addresses';
import { setupGlobalErrorHandler } from '@/utils/fatal-errors';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';
import { initializePerformanceMonitors } from '@/utils/performance';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { PerformanceMarks, setMark } from '@/utils/performance/marks';

import { initAppFonts } from './init-app-fonts';
import { optionalAppStartPromise } from './optional-app-start';

/**
 * What runs before anything renders, once, when this module loads: reporting first, so that the
 * rest can fail in sight, then the services and stores that the first screen waits for.
 */
function describeRunToCrashReporter() {
  try {
    crashReporter.setAddress(getServiceAddress('crashReports'));
    crashReporter.setAttributes({
      binaryRuntimeVersion: binaryRuntimeAppVersionWithBuildNumber,
      appVersion,
      updateId: updateId ?? 'UNKNOWN',
      appStartId,
    });
    getDeviceIdAsync().then((deviceId) => crashReporter.setAttributes({ deviceId }), noop);
  } catch (error) {
    logger.error({ message: 'Failed to set crashlytics attributes on app start', error });
  }
}

setBuildSettings({
  getServiceAddress: (service) => getServiceAddress(service as OutsideService),
  getApiKey: (key) => getApiKey({ key: key as Parameters<typeof getApiKey>[0]['key'] }),
});
initDatadog();
describeRunToCrashReporter();
setupGlobalErrorHandler();
initializePerformanceMonitors();
setMark(PerformanceMarks.APP_MODULE_START);
emitEvent(EventName.CODE_START);

export const optionalInits: Promise<unknown> = Promise.all([
  optionalAppStartPromise(initializeAmplitudePromise, 'Amplitude'),
  optionalAppStartPromise(initLaunchDarklyAndGetAllFlagsPromise, 'LaunchDarkly'),
  optionalAppStartPromise(experimentsFetchPromise, 'Experiments'),
]);

/** Developers may let the network fail on purpose, from before the first screen asks for anything. */
async function startChaosMode() {
  await WebLocalStorage.sync();
  if (!WebLocalStorage.getItem(StorageKeys.DEBUG_CHAOS_MODE)) return;
  const { isChaosModeEnabled } = await import('@/utils/network/chaos-mode');
  registerRequestContext({ isChaosModeEnabled });
}

let requiredInitsDone = false;
export const areRequiredInitsDone = (): boolean => requiredInitsDone;

async function initRequired() {
  await Promise.all([
    NativeAuthStorage.sync(),
    initAppFonts(theme.cachedFonts),
    loadInitialMessages(),
    startChaosMode(),
  ]);
  // The slices must hold what is stored before a screen shows: the guest's first tap on an empty
  // cart would overwrite the stored one.
  store.dispatch(syncWithStorage());
  requiredInitsDone = true;
}

/** Rejects when the app can't start; `AppInner` tells the guest. */
export const requiredInits: Promise<void> = initRequired();
requiredInits.catch(noop);
