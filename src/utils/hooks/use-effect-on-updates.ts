import { useEffect, useRef, type DependencyList, type EffectCallback } from 'react';

/** An effect that skips the first render and runs when its inputs change later. */
export function useEffectOnUpdates(effect: EffectCallback, inputs: DependencyList): void {
  'use no memo';
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return undefined;
    }
    return effect();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the caller names the inputs
  }, inputs);
}
