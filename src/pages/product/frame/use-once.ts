import { useRef } from 'react';

/**
 * Takes presses until one has done its work, which `act` says. The page needs a moment to go, and in
 * that a second tap would order everything once more.
 */
export function useOnce(act: () => boolean): () => void {
  const isDone = useRef(false);
  return () => {
    if (!isDone.current) isDone.current = act();
  };
}
