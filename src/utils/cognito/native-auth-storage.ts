import { secureStorage } from '@/platform/secure-storage';
import { noCircularLogger } from '@/utils/logger/no-circular-logger';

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
    const stored = await secureStorage.loadAll().catch((error: unknown) => {
      // A restored phone has lost the key to it: the guest signs in again.
      void noCircularLogger('error', { message: 'The secure store can not be read', error });
      return {};
    });
    for (const [key, value] of Object.entries(stored)) {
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
