import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { DEFAULT_STORE_TIMEZONE, toWallClock } from '@/utils/restaurant/time';

import type { Store } from './record';

/** The chosen restaurant's running clock: the app's "now" wherever no other time is given. */
export const getStoreLocalTime = (): string | null =>
  WebLocalStorage.getItem<string>(StorageKeys.SELECTED_STORE_LOCAL_TIME);

export const setStoreLocalTime = (time: string): void =>
  void WebLocalStorage.setItem(StorageKeys.SELECTED_STORE_LOCAL_TIME, time);

export const clearStoreLocalTime = (): void =>
  void WebLocalStorage.removeItem(StorageKeys.SELECTED_STORE_LOCAL_TIME);

/** As the clock on the restaurant's wall shows it. */
export const getSelectedStoreCurrentDate = (zone?: string | null): Date =>
  toWallClock(getStoreLocalTime() ?? NaN, zone || DEFAULT_STORE_TIMEZONE);

export const getCurrentDateInStoreTimeZone = (store: Pick<Store, 'localTime' | 'timezone'>): Date =>
  toWallClock(store.localTime ?? NaN, store.timezone || DEFAULT_STORE_TIMEZONE);
