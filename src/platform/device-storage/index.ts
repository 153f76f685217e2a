import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Android keeps longer entries, but can't read them again. With one of them in the store, none of the
 * others would be loaded at the next start.
 */
const MOST_BYTES = 2_000_000;

function readable(text: string): string {
  const mayBeTooLong = text.length * 3 > MOST_BYTES;
  if (mayBeTooLong && new TextEncoder().encode(text).length > MOST_BYTES) {
    throw new RangeError('The entry is too long to be read again');
  }
  return text;
}

/** The device's key-value store: texts under names, all calls asynchronous. */
export const deviceStorage = {
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  multiGet: (keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> =>
    AsyncStorage.multiGet(keys),
  setItem: async (key: string, value: string): Promise<void> =>
    AsyncStorage.setItem(key, readable(value)),
  /** Writes several entries in one transaction: all of them are kept, or none. */
  multiSet: async (entries: readonly (readonly [string, string])[]): Promise<void> =>
    AsyncStorage.multiSet(entries.map(([key, value]) => [key, readable(value)])),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  multiRemove: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove(keys),
  clear: (): Promise<void> => AsyncStorage.clear(),
};
