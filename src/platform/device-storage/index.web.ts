import { OTHER_STORES_PREFIX } from '@/platform/browser-entries';

const ownNames = () =>
  Object.keys(localStorage).filter((name) => !name.startsWith(OTHER_STORES_PREFIX));

/** The browser's store in the shape of the phone's. */
export const deviceStorage = {
  getAllKeys: async (): Promise<readonly string[]> => ownNames(),
  multiGet: async (
    keys: readonly string[],
  ): Promise<readonly (readonly [string, string | null])[]> =>
    keys.map((key) => [key, localStorage.getItem(key)] as const),
  setItem: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
  multiSet: async (entries: readonly (readonly [string, string])[]): Promise<void> =>
    entries.forEach(([key, value]) => localStorage.setItem(key, value)),
  removeItem: async (key: string): Promise<void> => localStorage.removeItem(key),
  multiRemove: async (keys: readonly string[]): Promise<void> =>
    keys.forEach((key) => localStorage.removeItem(key)),
  clear: async (): Promise<void> => ownNames().forEach((key) => localStorage.removeItem(key)),
};
