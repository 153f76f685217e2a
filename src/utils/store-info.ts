import { isRecord, readStored, StorageKeys } from '@/utils/local-storage';

const isStoredStore = (value: unknown): value is { store: Record<string, unknown> } =>
  isRecord(value) && isRecord(value.store);

/** The restaurant chosen in the last run, for what needs it before the store context is there. */
export function preloadedStoreInfo<T = Record<string, unknown>>(): { store?: T } {
  return readStored<{ store?: unknown }>(StorageKeys.STORE, isStoredStore, {}) as { store?: T };
}
