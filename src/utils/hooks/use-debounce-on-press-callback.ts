import { useRef } from 'react';

const BURST_MS = 500;

/** A press handler of which a quick burst of presses acts once, at the first. */
export function useDebounceOnPressCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
): (...args: Args) => void {
  const lastPress = useRef(-Infinity);
  return (...args) => {
    const now = Date.now();
    if (now - lastPress.current < BURST_MS) return;
    lastPress.current = now;
    callback(...args);
  };
}
