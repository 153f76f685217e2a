// oxlint-disable react/refs -- what a past render left is just what this hook gives
import { useRef } from 'react';

import { deepEqual } from '@/utils/equality';

/**
 * The same value for as long as nothing within it has changed. For what is sent or waited for once a
 * change; where one level is enough, `useMemoAll` is cheaper.
 */
export function useDeepMemo<T>(value: T): T {
  'use no memo';
  const kept = useRef(value);
  if (!deepEqual(kept.current, value)) kept.current = value;
  return kept.current;
}
