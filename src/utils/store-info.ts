import { hasFields, isRecord, orNone, readStored, StorageKeys } from '@/utils/local-storage';

type StoredStore = Record<string, unknown>;

const isStored = (value: unknown): value is { store?: StoredStore } =>
  isRecord(value) && isRecord(value.store);

/** The app goes through the hours before it has asked for the restaurant anew. */
const hasReadableHours = hasFields<StoredStore>({
  dayPartHours: orNone(Array.isArray),
  serviceModeHours: orNone(Array.isArray),
});

/** The restaurant chosen in the last run, for what needs it before the store context is there. */
export function preloadedStoreInfo<T = StoredStore>(): { store?: T } {
  const { store } = readStored(StorageKeys.STORE, isStored, {});
  if (!store) return {};
  const { _id, number } = store;
  return { store: (hasReadableHours(store) ? store : { _id, number }) as T };
}
