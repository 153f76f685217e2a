import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import { WebLocalStorage } from './web-local-storage';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The check of a list: `isListOf(isRecord)`. */
export const isListOf =
  <T>(isEntry: (value: unknown) => value is T) =>
  (value: unknown): value is T[] =>
    Array.isArray(value) && value.every(isEntry);

/**
 * A stored value, or the fallback when there is none or it doesn't look as this version of the app
 * wants it: what an older version has left behind must never keep the app from starting. Entries
 * that hold their value as JSON text are read as well.
 */
export function readStored<T>(
  key: string,
  isValid: (value: unknown) => value is T,
  fallback: T,
): T {
  const stored = WebLocalStorage.getItem(key);
  if (isValid(stored)) return stored;
  const parsed = parseStringifiedJSON<unknown>({ value: stored });
  return isValid(parsed) ? parsed : fallback;
}
