import { File, Paths } from 'expo-file-system';

/**
 * A small store that answers at once, for the few entries that must be known before any other
 * module loads. One JSON file; an unreadable one counts as empty.
 */
export interface SyncStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

export function createSyncStorage(name: string): SyncStorage {
  const file = new File(Paths.document, `${name}.json`);
  let entries: Record<string, string> = {};
  try {
    if (file.exists) entries = JSON.parse(file.textSync()) as Record<string, string>;
  } catch {
    entries = {};
  }
  const save = () => {
    try {
      file.write(JSON.stringify(entries));
    } catch {
      // A full disk: this run goes on with what it has in memory.
    }
  };
  return {
    getItem: (key) => entries[key] ?? null,
    setItem: (key, value) => {
      entries = { ...entries, [key]: value };
      save();
    },
    removeItem: (key) => {
      const { [key]: _removed, ...rest } = entries;
      entries = rest;
      save();
    },
    clear: () => {
      entries = {};
      save();
    },
  };
}
