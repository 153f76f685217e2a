import * as SecureStore from 'expo-secure-store';

/** A key-value store for secrets, kept by the device's own key store. */
export interface SecureStorage {
  loadAll(): Promise<Record<string, string>>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

const INDEX = 'index';

/** The device's store allows letters, digits and ". - _" in names only. */
const entryName = (key: string) =>
  `entry.${key.replace(/[^A-Za-z0-9.-]/g, (letter) => `_${letter.charCodeAt(0).toString(16)}`)}`;

/** It can't list its entries either, so their names are kept in one of them. */
let names: Set<string> | undefined;
let writes: Promise<void> = Promise.resolve();

async function loadNames(): Promise<Set<string>> {
  names ??= new Set(JSON.parse((await SecureStore.getItemAsync(INDEX)) ?? '[]') as string[]);
  return names;
}

/** Without a list that can be read, nothing would be kept ever again: a new one begins. */
const loadNamesToWrite = () => loadNames().catch(() => (names = new Set<string>()));

function inOrder(write: () => Promise<void>): Promise<void> {
  writes = writes.catch(() => undefined).then(write);
  return writes;
}

export const secureStorage: SecureStorage = {
  async loadAll() {
    // An entry sealed by a key that the device has lost (a restored backup) can't be read again.
    const read = (key: string) => SecureStore.getItemAsync(entryName(key)).catch(() => null);
    const entries = await Promise.all(
      [...(await loadNames())].map(async (key) => [key, await read(key)] as const),
    );
    return Object.fromEntries(
      entries.filter((entry): entry is readonly [string, string] => entry[1] !== null),
    );
  },
  setItem: (key, value) =>
    inOrder(async () => {
      const known = await loadNamesToWrite();
      if (!known.has(key)) {
        known.add(key);
        await SecureStore.setItemAsync(INDEX, JSON.stringify([...known]));
      }
      await SecureStore.setItemAsync(entryName(key), value);
    }),
  removeItem: (key) =>
    inOrder(async () => {
      const known = await loadNamesToWrite();
      await SecureStore.deleteItemAsync(entryName(key));
      if (known.delete(key)) await SecureStore.setItemAsync(INDEX, JSON.stringify([...known]));
    }),
};
