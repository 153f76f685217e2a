// oxlint-disable react/refs -- what a past render left is just what this hook gives
import { useRef } from 'react';

/** Keeps what was there last, for as long as it is about the same `subject`. */
export function useLastKnown<T>(value: T | undefined, subject: unknown): T | undefined {
  'use no memo';
  const known = useRef({ value, subject });
  if (value !== undefined || known.current.subject !== subject) known.current = { value, subject };
  return known.current.value;
}
