import { useEffect, useRef, type DependencyList } from 'react';

/** Runs the effect once its inputs have been still for a while, the first render's too. */
export function useDebouncedEffect(
  effect: () => void,
  delayMs: number,
  inputs: DependencyList,
): void {
  'use no memo';
  const latest = useRef(effect);
  useEffect(() => {
    latest.current = effect;
  });
  useEffect(() => {
    const timer = setTimeout(() => latest.current(), delayMs);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the caller names the inputs
  }, inputs);
}
