// oxlint-disable react/refs -- what a past render left is just what this hook gives
import { useEffect, useRef } from 'react';

/** The value of the previous render; undefined at the first. */
export function usePrevious<T>(value: T): T | undefined {
  'use no memo';
  const previous = useRef<T | undefined>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
