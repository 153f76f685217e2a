import { showAlert } from '@/platform/alert';
import { reloadApp } from '@/platform/app-reload';
import { crashReporter } from '@/platform/crash-reporter';
import { setGlobalErrorHandler } from '@/platform/error-handler';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { AnimatedSplashScreen } from '@/utils/splash-screen';

const CRASH_WINDOW_MS = 5 * 60_000;
/** Lets the records of a reload leave before the app does. */
const ACTION_DELAY_MS = 500;
/** An app that still runs by then hasn't reloaded: the guest may press again. */
const GIVE_UP_AFTER_MS = 10_000;

const KEPT_KEYS = [
  StorageKeys.LANGUAGE,
  StorageKeys.USER_AUTH_TOKEN,
  StorageKeys.USER,
  StorageKeys.INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG,
];

export type FatalErrorKind = 'InitError' | 'FatalGlobalHandlerError';

const toError = (thrown: unknown): Error =>
  thrown instanceof Error ? thrown : new Error(String(thrown));

/** Some errors don't let their message be changed; the report still says what it is. */
export function prefixMessage(error: Error, prefix: string): string {
  const message = `${prefix}${error.message}`;
  try {
    error.message = message;
  } catch {
    // The message alone tells enough.
  }
  return message;
}

/** Errors that leave no way on: the guest is told, and the only button recovers the app. */
export function handleFatalError(kind: FatalErrorKind, thrown: unknown): void {
  const error = toError(thrown);
  void AnimatedSplashScreen.hide();
  crashReporter.recordError(error);
  crashReporter.sendUnsentReports();
  const message = prefixMessage(error, `[${kind}] - `);
  logger.fatal({ message, error, isFatalError: true, [`is${kind}`]: true });
  showAlert({
    title: 'Something went wrong',
    message: 'Please reload the app.',
    buttons: [{ text: 'Reload', onPress: handleFatalErrorReload }],
  });
}

export function setupGlobalErrorHandler(): void {
  setGlobalErrorHandler((error, isFatal) => {
    if (isFatal) {
      handleFatalError('FatalGlobalHandlerError', error);
      return;
    }
    logger.warn({
      message: `[NonFatalErrorHandlerError] - ${error?.message}`,
      error,
      isNonFatalGlobalError: true,
    });
  });
}

const isRecent = (time: number | null, now: number): boolean =>
  time !== null && now - time < CRASH_WINDOW_MS;

let isReloadPending = false;

/**
 * Recovers harder each time it's needed again within five minutes: a plain reload, then one that
 * starts with almost nothing stored, then a crash, after which the system starts the app anew.
 */
export function handleFatalErrorReload(): void {
  // A second tap would find the first one's crash time and clear the cart.
  if (isReloadPending) return;
  isReloadPending = true;

  const now = Date.now();
  const lastCrash = WebLocalStorage.getItem<number>(StorageKeys.LAST_ERROR_BOUNDARY_CRASH_TIME);
  WebLocalStorage.setItem(StorageKeys.LAST_ERROR_BOUNDARY_CRASH_TIME, now);

  if (isRecent(WebLocalStorage.getItem<number>(StorageKeys.LAST_CRASH_KEY_CLEAR_TIME), now)) {
    logger.error({
      message: '[FatalErrorReload] - Doing a native crash to attempt recovery',
      isFatalErrorReload: true,
    });
    act(() => crashReporter.crash());
    return;
  }

  const shouldClearStorage = isRecent(lastCrash, now);
  if (shouldClearStorage) {
    WebLocalStorage.clear({ excludeKeys: KEPT_KEYS });
    WebLocalStorage.setItem(StorageKeys.LAST_CRASH_KEY_CLEAR_TIME, now);
  }
  logger.error({
    message: `[FatalErrorReload] - Reloading the app's scripts to attempt recovery, clearKeys:${shouldClearStorage}`,
    isFatalErrorReload: true,
    shouldClearStorage,
  });
  act(reloadApp);
}

function act(action: () => void) {
  setTimeout(action, ACTION_DELAY_MS);
  setTimeout(() => (isReloadPending = false), GIVE_UP_AFTER_MS);
}
