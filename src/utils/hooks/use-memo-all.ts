// oxlint-disable react/refs -- what a past render left is just what this hook gives
import { useRef } from 'react';

import { shallowEqual } from '@/utils/equality';

/**
 * The same record object for as long as none of its members has changed. For context values,
 * whose readers render again whenever the object changes.
 */
export function useMemoAll<T extends object>(record: T): T {
  'use no memo';
  const kept = useRef(record);
  if (!shallowEqual(kept.current, record)) kept.current = record;
  return kept.current;
}
