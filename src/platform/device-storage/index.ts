import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value store: texts under names, all calls asynchronous. */
export const deviceStorage = {
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  multiGet: (keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> =>
    AsyncStorage.multiGet(keys),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  /** Writes several entries in one transaction: all of them are kept, or none. */
  multiSet: (entries: readonly (readonly [string, string])[]): Promise<void> =>
    AsyncStorage.multiSet(entries.map(([key, value]) => [key, value])),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  multiRemove: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove(keys),
  clear: (): Promise<void> => AsyncStorage.clear(),
};
