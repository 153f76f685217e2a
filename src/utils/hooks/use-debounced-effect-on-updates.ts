import { useRef, type DependencyList } from 'react';

import { useEffectOnUpdates } from './use-effect-on-updates';

/** Runs the effect once its inputs have been still for a while; never for the first render. */
export function useDebouncedEffectOnUpdates(
  effect: () => void,
  delayMs: number,
  inputs: DependencyList,
): void {
  'use no memo';
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffectOnUpdates(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(effect, delayMs);
  }, inputs);
}
