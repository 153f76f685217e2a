import { useCallback, useRef, useState } from 'react';

import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import type { ShapeCheck } from './read-stored';
import { WebLocalStorage } from './web-local-storage';

type Update<T> = T | ((current: T) => T);

/** Without a check of its own, a value has to be of the default's kind. */
const isLike =
  <T>(example: T) =>
  (value: unknown): value is T =>
    example === null ||
    example === undefined ||
    (typeof value === typeof example && Array.isArray(value) === Array.isArray(example));

/**
 * Screen state that is kept under a storage key. A stored false, 0 or empty text reads back as the
 * default, and so does what doesn't pass the check; setting null changes the state only.
 */
export function useLocalStorageState<T>({
  key,
  defaultReturnValue,
  isValid = isLike(defaultReturnValue),
}: {
  key: string;
  defaultReturnValue: T;
  isValid?: ShapeCheck<T>;
}): [T, (next: Update<T>) => void, () => void] {
  const [defaultValue] = useState(defaultReturnValue);
  const [state, setState] = useState<T>(() => {
    const stored = parseStringifiedJSON<unknown>({ value: WebLocalStorage.getItem(key) });
    return (isValid(stored) && stored) || defaultValue;
  });

  // The entry is written when the setter is called: a screen that closes right after it renders no
  // more, and the value would be lost.
  const latest = useRef(state);

  const update = useCallback(
    (next: Update<T>) => {
      const value = typeof next === 'function' ? (next as (current: T) => T)(latest.current) : next;
      latest.current = value;
      setState(() => value);
      if (value !== null && value !== undefined) {
        WebLocalStorage.setItem(key, JSON.stringify(value));
      }
    },
    [key],
  );

  const clear = useCallback(() => {
    latest.current = defaultValue;
    setState(() => defaultValue);
    WebLocalStorage.removeItem(key);
  }, [key, defaultValue]);

  return [state, update, clear];
}
