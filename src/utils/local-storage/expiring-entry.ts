const DAY_MS = 24 * 60 * 60 * 1000;

interface ExpiringEntry<T> {
  value: T;
  expiresAt: number;
}

/** Stores a value that is good for some days. */
export function setItemWithExpirationTime<T>({
  key,
  value,
  days,
  setItem,
}: {
  key: string;
  value: T;
  days: number;
  setItem: (key: string, entry: ExpiringEntry<T>) => void;
}): void {
  setItem(key, { value, expiresAt: Date.now() + days * DAY_MS });
}

/** The value while it is good; afterwards the entry goes and there is none. */
export function getItemWithExpirationTime<T>({
  key,
  getItem,
  removeItem,
}: {
  key: string;
  getItem: (key: string) => unknown;
  removeItem: (key: string) => void;
}): T | undefined {
  const entry = getItem(key) as Partial<ExpiringEntry<T>> | null;
  if (!entry) return undefined;
  if (typeof entry.expiresAt !== 'number' || entry.expiresAt <= Date.now()) {
    removeItem(key);
    return undefined;
  }
  return entry.value;
}
