import { useState } from 'react';

/** A control's value, which its caller may hold or leave to the control. */
export function useControllableState<T>({
  defaultValue,
  value,
  handleValueChange,
}: {
  defaultValue: T;
  value?: T | null;
  handleValueChange?: (value: T) => void;
}): [T, (value: T) => void] {
  const [own, setOwn] = useState(defaultValue);
  return [value ?? own, handleValueChange ?? setOwn];
}
