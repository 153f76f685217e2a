import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import { WebLocalStorage } from './web-local-storage';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The check of a list: `isListOf(isRecord)`. */
export const isListOf =
  <T>(isEntry: ShapeCheck<T>) =>
  (value: unknown): value is T[] =>
    Array.isArray(value) && value.every(isEntry);

type Check = (value: unknown) => boolean;
/** Says whether a value looks as the app wants it. */
export type ShapeCheck<T> = (value: unknown) => value is T;

export const isText = (value: unknown): value is string => typeof value === 'string';
export const isNumber = (value: unknown): value is number => typeof value === 'number';

/** The check of a field that may be empty: `orNone(isText)`. */
export const orNone =
  (isFit: Check): Check =>
  (value) =>
    value === undefined || value === null || isFit(value);

/** The check of a record by the fields that the app relies on: `hasFields<Line>({ id: isText })`. */
export const hasFields =
  <T extends object>(fields: Partial<Record<keyof T, Check>>) =>
  (value: unknown): value is T =>
    isRecord(value) &&
    Object.entries<Check | undefined>(fields).every(([name, isFit]) => isFit?.(value[name]));

/**
 * A stored value, or the fallback when there is none or it doesn't look as this version of the app
 * wants it: what an older version has left behind must never keep the app from starting. Entries
 * that hold their value as JSON text are read as well.
 */
export function readStored<T>(key: string, isValid: ShapeCheck<T>, fallback: T): T {
  const stored = WebLocalStorage.getItem(key);
  if (isValid(stored)) return stored;
  const parsed = parseStringifiedJSON<unknown>({ value: stored });
  return isValid(parsed) ? parsed : fallback;
}
