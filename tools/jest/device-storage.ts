const entries = new Map<string, string>();

/** A device whose store begins empty in each test file. */
export const deviceStorage = {
  getAllKeys: async () => [...entries.keys()],
  multiGet: async (keys: readonly string[]) =>
    keys.map((key) => [key, entries.get(key) ?? null] as const),
  setItem: async (key: string, value: string) => void entries.set(key, value),
  multiSet: async (pairs: readonly (readonly [string, string])[]) =>
    pairs.forEach(([key, value]) => entries.set(key, value)),
  removeItem: async (key: string) => void entries.delete(key),
  multiRemove: async (keys: readonly string[]) => keys.forEach((key) => entries.delete(key)),
  clear: async () => entries.clear(),
};
