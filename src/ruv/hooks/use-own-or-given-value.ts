import { useState } from 'react';

/** As with the platform's own controls: one that is given no value moves by itself, and tells. */
export function useOwnOrGivenValue<T>({
  defaultValue,
  value,
  onChange,
}: {
  defaultValue: T;
  value?: T;
  onChange?: (value: T) => void;
}): [T, (value: T) => void] {
  const [own, setOwn] = useState(defaultValue);
  const change = (next: T) => {
    setOwn(next);
    onChange?.(next);
  };
  return [value === undefined ? own : value, change];
}
