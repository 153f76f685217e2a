import { OTHER_STORES_PREFIX } from '@/platform/browser-entries';

import type { SyncStorage } from './index';

/** The browser's own store answers at once; where it is blocked, the run keeps its entries itself. */
export function createSyncStorage(name: string): SyncStorage {
  const prefix = `${OTHER_STORES_PREFIX}${name}:`;
  const memory = new Map<string, string>();
  const attempt = (access: () => void) => {
    try {
      access();
    } catch {
      // Memory has it.
    }
  };
  attempt(() => {
    for (const key of Object.keys(localStorage)) {
      if (key.startsWith(prefix)) {
        memory.set(key.slice(prefix.length), localStorage.getItem(key) ?? '');
      }
    }
  });
  const removeItem = (key: string) => {
    memory.delete(key);
    attempt(() => localStorage.removeItem(prefix + key));
  };
  return {
    getItem: (key) => memory.get(key) ?? null,
    setItem: (key, value) => {
      memory.set(key, value);
      attempt(() => localStorage.setItem(prefix + key, value));
    },
    removeItem,
    clear: () => [...memory.keys()].forEach(removeItem),
  };
}
