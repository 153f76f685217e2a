import { deviceStorage } from '@/platform/device-storage';
import { noCircularLogger } from '@/utils/logger/no-circular-logger';
import { noop } from '@/utils/noop';

import { LOCAL_STORAGE_VERSION, StorageKeys } from './constants';
import { getItemWithExpirationTime, setItemWithExpirationTime } from './expiring-entry';

const TAG = '[RN LocalStorage]: ';
const CRASH_HISTORY = [
  StorageKeys.LAST_ERROR_BOUNDARY_CRASH_TIME,
  StorageKeys.LAST_CRASH_KEY_CLEAR_TIME,
];

type Entries = Record<string, unknown>;

/**
 * Everything that the app keeps across runs, mirrored in memory: the device's store is read once
 * at start, then every read is answered at once and every write goes out in the background.
 */
export class WebLocalStorage {
  static syncPromise: Promise<void> | null = null;
  static readonly currentVersion = LOCAL_STORAGE_VERSION;

  private static mirror: Entries = {};
  /** While the first load runs, what it brings for a name changed meanwhile is outdated. */
  private static changesWhileLoading: { names: Set<string>; allCleared: boolean } | null = null;

  static sync(): Promise<void> {
    this.syncPromise ??= this.load();
    return this.syncPromise;
  }

  private static async load(): Promise<void> {
    const changes = { names: new Set<string>(), allCleared: false };
    this.changesWhileLoading = changes;
    const take = async (names: readonly string[]) => {
      const stored = await deviceStorage.multiGet(names);
      const loaded: Entries = {};
      if (changes.allCleared) return;
      for (const [name, text] of stored) {
        if (changes.names.has(name)) continue;
        const entry = parseEntry(name, text);
        if (entry) loaded[name] = entry.value;
      }
      this.mirror = { ...this.mirror, ...loaded };
    };
    try {
      await take(await deviceStorage.getAllKeys());
    } catch (error) {
      // One entry may spoil it for all. By these the app finds that reloading alone doesn't help.
      await take(CRASH_HISTORY).catch(noop);
      throw error;
    } finally {
      this.changesWhileLoading = null;
    }
  }

  /** Reads the device's store itself, for the diagnostics page. */
  static async getAll(): Promise<Entries> {
    const stored = await deviceStorage.multiGet(Object.values(StorageKeys));
    const texts = new Map(stored);
    return Object.fromEntries(
      Object.values(StorageKeys).map((name) => [
        name,
        parseEntry(name, texts.get(name) ?? null)?.value ?? null,
      ]),
    );
  }

  /** Removes every entry of the key table but the excluded ones and the storage version. */
  static clear({ excludeKeys = [] }: { excludeKeys?: readonly string[] } = {}): Entries {
    const kept = new Set<string>([...excludeKeys, StorageKeys.STORAGE_VERSION]);
    const removed = Object.values(StorageKeys).filter((name) => !kept.has(name));
    inBackground(() => deviceStorage.multiRemove(removed));
    removed.forEach((name) => this.changesWhileLoading?.names.add(name));
    const gone = new Set<string>(removed);
    this.mirror = Object.fromEntries(
      Object.entries(this.mirror).filter(([name]) => !gone.has(name)),
    );
    return this.mirror;
  }

  static getItem<T = unknown>(key: string): T | null {
    return (this.mirror[key] ?? null) as T | null;
  }

  /** Stores a value; without one it removes the entry and gives true. */
  static setItem<T>(key: string, value?: T): T | true {
    if (value === undefined) {
      inBackground(() => deviceStorage.removeItem(key), 'setItem Error');
      this.forget(key);
      return true;
    }
    inBackground(() => deviceStorage.setItem(key, toJson(value)), 'setItem Error');
    this.changesWhileLoading?.names.add(key);
    this.mirror[key] = value;
    return value;
  }

  /** Stores several values in one device write, so that an app killed in it keeps all or none. */
  static setItems(entries: Entries): void {
    const list = Object.entries(entries);
    inBackground(
      () => deviceStorage.multiSet(list.map(([key, value]) => [key, toJson(value)] as const)),
      'setItems Error',
    );
    for (const [key, value] of list) {
      this.changesWhileLoading?.names.add(key);
      this.mirror[key] = value;
    }
  }

  static setItemWithExpiration<T>(key: string, value: T, days: number): void {
    setItemWithExpirationTime({
      key,
      value,
      days,
      setItem: (name, entry) => this.setItem(name, entry),
    });
  }

  static getItemWithExp<T = unknown>(key: string): T | undefined {
    return getItemWithExpirationTime<T>({
      key,
      getItem: (name) => this.getItem(name),
      removeItem: (name) => this.removeItem(name),
    });
  }

  static clearAll(): Entries {
    inBackground(() => deviceStorage.clear(), 'Error Clearing All');
    if (this.changesWhileLoading) this.changesWhileLoading.allCleared = true;
    this.mirror = {};
    return this.mirror;
  }

  static removeItem(key: string): true {
    inBackground(() => deviceStorage.removeItem(key), `Error Removing key: ${key}`);
    this.forget(key);
    return true;
  }

  private static forget(key: string) {
    this.changesWhileLoading?.names.add(key);
    delete this.mirror[key];
  }

  static isCurrentVersion(): boolean {
    return Number(this.getStoredVersion()) === this.currentVersion;
  }

  static setCurrentVersion() {
    return this.setItem(StorageKeys.STORAGE_VERSION, this.currentVersion);
  }

  static getStoredVersion() {
    return this.getItem<number>(StorageKeys.STORAGE_VERSION);
  }
}

function toJson(value: unknown): string {
  const text = JSON.stringify(value) as string | undefined;
  if (text === undefined) throw new TypeError('The value has no JSON form');
  return text;
}

/** Other components share the device's store: an entry that is no JSON is theirs, and left out. */
function parseEntry(name: string, text: string | null): { value: unknown } | undefined {
  if (!text) return { value: null };
  try {
    return { value: JSON.parse(text) as unknown };
  } catch (error) {
    void noCircularLogger('warn', { message: `${TAG}No JSON under key: ${name}`, error });
    return undefined;
  }
}

/** Starts a device call without waiting for it; the app goes on with what it has in memory. */
function inBackground(call: () => Promise<void>, message?: string) {
  const report = (error: unknown) => {
    if (message) void noCircularLogger('error', { message: `${TAG}${message}`, error });
  };
  try {
    call().catch(report);
  } catch (error) {
    report(error);
  }
}
