import { secureStorage } from '@/platform/secure-storage';

/**
 * The identity client's own store: its tokens, and the signed-in user's name. Kept apart from the
 * app's entries, so that clearing those signs nobody out, and encrypted, since a token opens the
 * guest's account.
 */
export const NativeAuthStorage = createAuthStorage();

function createAuthStorage() {
  const entries = new Map<string, string>();
  const changedWhileLoading = new Set<string>();
  const listeners = new Set<() => void>();
  let syncPromise: Promise<void> | null = null;

  const load = async () => {
    for (const [key, value] of Object.entries(await secureStorage.loadAll())) {
      if (!changedWhileLoading.has(key)) entries.set(key, value);
    }
    announce();
  };
  const announce = () => listeners.forEach((listener) => listener());
  /** Memory is what this run uses; a device that can't keep an entry signs the guest in anew. */
  const ignoreFailure = () => undefined;

  return {
    sync(): Promise<void> {
      syncPromise ??= load();
      return syncPromise;
    },
    getItem(key: string): string | null {
      return entries.get(key) ?? null;
    },
    setItem(key: string, value: string): string {
      changedWhileLoading.add(key);
      entries.set(key, value);
      announce();
      secureStorage.setItem(key, value).catch(ignoreFailure);
      return value;
    },
    removeItem(key: string): void {
      changedWhileLoading.add(key);
      entries.delete(key);
      announce();
      secureStorage.removeItem(key).catch(ignoreFailure);
    },
    /** Calls back at every change; gives the function that ends it. */
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    clear(): void {
      for (const key of [...entries.keys()]) this.removeItem(key);
    },
  };
}
