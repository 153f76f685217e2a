import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** The restaurant chosen in the last run, for what needs it before the store context is there. */
export function preloadedStoreInfo<T = Record<string, unknown>>(): { store?: T } {
  return WebLocalStorage.getItem<{ store?: T }>(StorageKeys.STORE) ?? {};
}
