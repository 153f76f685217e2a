import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * One function for the component's life that always runs the latest render's code. For functions
 * that screens name among the inputs of their effects; not to be called while rendering.
 */
export function useStableCallback<Arguments extends unknown[], Result>(
  callback: (...values: Arguments) => Result,
): (...values: Arguments) => Result {
  'use no memo';
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Arguments) => latest.current(...values), []);
}
