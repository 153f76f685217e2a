/*
 * Runs the recovery from fatal errors under fake time, with the reload, the alert and the crash
 * replaced so that they can be counted. The stages pass on what happened through times kept in
 * storage, so storage is emptied before each test. The flag that blocks repeated taps lives in the
 * module and outlasts a test, so a test that presses reload must let ten seconds pass before it
 * ends.
 */
import { showAlert } from '@/platform/alert';
import { reloadApp } from '@/platform/app-reload';
import { crashReporter } from '@/platform/crash-reporter';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { handleFatalError, handleFatalErrorReload } from './fatal-errors';
import { AnimatedSplashScreen } from './splash-screen';

// Jest lifts these calls above the imports, so the code under test already receives the mocks.
jest.mock('@/platform/alert');
jest.mock('@/platform/app-reload');
jest.mock('@/platform/splash-screen', () => ({ hideNativeSplash: () => Promise.resolve() }));

const MINUTE = 60_000;
/**
 * `clearAllMocks` forgets the calls but keeps this return value, so the stub holds for each test.
 */
const crash = jest.spyOn(crashReporter, 'crash').mockReturnValue(undefined);

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-22T12:00:00Z') });
  jest.clearAllMocks();
  WebLocalStorage.clearAll();
});

/**
 * The action runs after 500 ms and the block on taps ends after 10,000 ms; advancing by ten
 * seconds covers both, so the next call counts as a new error.
 */
function recover() {
  handleFatalErrorReload();
  jest.advanceTimersByTime(10_000);
}

it('reloads, then clears almost everything, then crashes when errors come back in minutes', () => {
  WebLocalStorage.setItem(StorageKeys.CART, ['burger']);
  WebLocalStorage.setItem(StorageKeys.USER, { name: 'Ada' });
  WebLocalStorage.setItem(StorageKeys.LANGUAGE, 'fr');

  recover();
  expect(reloadApp).toHaveBeenCalledTimes(1);
  expect(WebLocalStorage.getItem(StorageKeys.CART)).toEqual(['burger']);

  // The second error comes 130 s after the first, inside the 300 s window, so storage is cleared.
  jest.advanceTimersByTime(2 * MINUTE);
  recover();
  expect(reloadApp).toHaveBeenCalledTimes(2);
  expect(WebLocalStorage.getItem(StorageKeys.CART)).toBeNull();
  expect(WebLocalStorage.getItem(StorageKeys.USER)).toEqual({ name: 'Ada' });
  expect(WebLocalStorage.getItem(StorageKeys.LANGUAGE)).toBe('fr');

  // Now 70 s have passed since the clearing, so the crash takes the place of a third reload.
  jest.advanceTimersByTime(MINUTE);
  recover();
  expect(reloadApp).toHaveBeenCalledTimes(2);
  expect(crash).toHaveBeenCalledTimes(1);

  // By now 370 s have passed since the last error and 440 s since the clearing. Both are out of
  // the window, so the plain reload is back.
  jest.advanceTimersByTime(6 * MINUTE);
  recover();
  expect(reloadApp).toHaveBeenCalledTimes(3);
});

it('takes impatient taps for one, also those while the app is already reloading', () => {
  WebLocalStorage.setItem(StorageKeys.CART, ['burger']);
  handleFatalErrorReload();
  handleFatalErrorReload();
  // At 600 ms the reload has been called but taps are still blocked, so the third press neither
  // reloads nor clears the cart.
  jest.advanceTimersByTime(600);
  recover();
  expect(reloadApp).toHaveBeenCalledTimes(1);
  expect(WebLocalStorage.getItem(StorageKeys.CART)).toEqual(['burger']);
});

it('tells the guest, the log and the crash reporter of a fatal error, whatever was thrown', () => {
  const fatal = jest.spyOn(logger, 'fatal').mockReturnValue(undefined);
  handleFatalError('InitError', 'no storage');
  // The thrown text is wrapped in an Error first, and the name `isInitError` is built from the
  // kind.
  expect(fatal).toHaveBeenCalledWith(
    expect.objectContaining({
      message: '[InitError] - no storage',
      isFatalError: true,
      isInitError: true,
    }),
  );
  expect(showAlert).toHaveBeenCalledWith({
    title: 'Something went wrong',
    message: 'Please reload the app.',
    buttons: [{ text: 'Reload', onPress: handleFatalErrorReload }],
  });
  expect(AnimatedSplashScreen.getHideSplashPreInit()).toBe(true);
});
