/*
 * Ships log records to the log service, each with the current page and the user's name attached.
 * initDatadog starts the setup; until it succeeds, dataDogLogger parks records on one shared
 * promise, and afterwards it passes them straight to dataDogLoggerCore, which unfolds the error,
 * chooses a text and maps the level. When the setup fails that promise stays pending, so the
 * parked records are never sent.
 */
import { crashReporter } from '@/platform/crash-reporter';
import { logShipping } from '@/platform/datadog';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { createDeferred } from '@/utils/deferred';
import { getDeviceIdAsync } from '@/utils/device-id';
import { brand, env, getConfigValue, platform } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { StorageKeys } from '@/utils/local-storage/constants';
import { LogLevel } from '@/utils/logger/log-level';
import { getStaticPathname } from '@/utils/route-path-keeper';

import { SESSION_SAMPLE_RATE } from './session-sample';

interface Shipment {
  message: unknown;
  context: Record<string, unknown>;
  status: LogLevel;
}

/** What a run can leave waiting when shipping never gets ready. */
const MOST_WAITING = 1000;
const SCRIPT_BUNDLE = 'index.android.bundle';

const shippingReady = createDeferred();
let isShippingReady = false;
let waitingCount = 0;

/** Sets a field that every later log and screen view carries. */
export const addContext = (name: string, value: unknown): void =>
  logShipping.addAttribute(name, value);

/**
 * Stack lines name the script by its address, which differs between installs; the service knows it
 * by its file name.
 */
export function mapStackToBundle(stack: string): string {
  // "at f (/data/a/main.js:12:34)" becomes "at f (index.android.bundle:12:34)". Lines that don't
  // end in a position within brackets stay as they are.
  return stack
    .split('\n')
    .map((line) => line.replace(/\(.*?:(\d+):(\d+)\)$/, `(${SCRIPT_BUNDLE}:$1:$2)`))
    .join('\n');
}

export function initDatadogLoggingAndMaybeRum(): Promise<void> {
  // Turns what is thrown at once, such as by reading the settings, into a rejected promise, so
  // callers have a single way of failing to handle.
  try {
    const datadog = getConfigValue({ key: 'datadog', defaultValue: {} }) as Partial<{
      nativeAppClientToken: string;
      nativeAppRumApplicationId: string;
    }>;
    const initialised = logShipping.initialize({
      clientToken: datadog.nativeAppClientToken ?? '',
      applicationId: datadog.nativeAppRumApplicationId ?? '',
      env: env(),
      site: 'US1',
      service: `${brand()}_${platform()}`,
      sessionSampleRate: SESSION_SAMPLE_RATE,
      address: getServiceAddress('logs'),
      errorEventMapper: mapStackToBundle,
    });
    // Waits for the device id too, so that the field is set before the first parked record leaves.
    return Promise.all([initialised, getDeviceIdAsync()]).then(([, deviceId]) =>
      addContext('deviceId', deviceId || 'UNKNOWN'),
    );
  } catch (error) {
    crashReporter.recordError(new Error(`Failed to init datadog logging! ${String(error)}`));
    return Promise.reject(error);
  }
}

/** Records wait until the service is set up, and leave in their order. */
export function initDatadog(): void {
  initDatadogLoggingAndMaybeRum().then(
    () => {
      isShippingReady = true;
      shippingReady.resolve();
    },
    // Reported where it happened; the records of this run stay unshipped.
    () => undefined,
  );
}

export function dataDogLogger(shipment: Shipment): void {
  if (isShippingReady) return dataDogLoggerCore(shipment);
  // The earliest records are kept and later ones dropped. The count is never lowered, as it no
  // longer matters once shipping is ready.
  if (waitingCount >= MOST_WAITING) return;
  waitingCount += 1;
  // Callbacks on one promise run in the order in which they were added, which keeps the parked
  // records in sequence.
  void shippingReady.promise.then(() => dataDogLoggerCore(shipment));
}

export function dataDogLoggerCore({ message, context, status }: Shipment): void {
  const record: Record<string, unknown> = {
    ...context,
    pageLocation: getStaticPathname(),
    userId: NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN) ?? undefined,
  };
  let errorMessage: unknown;
  if (typeof context.error === 'object' && context.error !== null) {
    const error = context.error as Record<string, unknown>;
    errorMessage = error.message;
    // An Error's own message and stack are not enumerable, so the spread below would miss them;
    // they are read by name.
    const { cause, column, line, stack } = error;
    record.error = { ...error, message: errorMessage, cause, column, line, stack };
    if (!errorMessage) record.errorData = error;
  }
  const text = getText(message, errorMessage, Boolean(context.error));

  switch (status) {
    case LogLevel.trace:
    case LogLevel.debug:
      return logShipping.log('debug', text, record);
    case LogLevel.info:
      return logShipping.log('info', text, record);
    case LogLevel.warn:
      return logShipping.log('warn', text, record);
    case LogLevel.error:
      return logShipping.log('error', text, record);
    case LogLevel.fatal:
      // Fatal records go out at level "error", and the extra field tells them apart.
      return logShipping.log('error', text, { ...record, isFatalError: true });
    default:
      return logShipping.log('warn', `Log level ${String(status)} not supported`);
  }
}

/**
 * The caller's text wins, then the error's: an empty message with the error "timeout" gives
 * "timeout".
 */
function getText(message: unknown, errorMessage: unknown, hasError: boolean): string {
  if (typeof message === 'string' && message) return message;
  if (errorMessage) return String(errorMessage);
  return hasError ? 'Error without a message' : 'Unknown message';
}
