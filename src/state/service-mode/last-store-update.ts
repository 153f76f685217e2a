import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** Notes when the guest last chose a restaurant or was here; a long absence resets both. */
export function resetLastTimeStoreUpdated(time = Date.now()): void {
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, time);
}
