import { useEffect, useSyncExternalStore } from 'react';

let openLayers = 0;
let moves = 0;
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function countMove(): void {
  moves += 1;
  listeners.forEach((listener) => listener());
}

function changeBy(difference: number): void {
  openLayers += difference;
  countMove();
}

/** Every dialog, sheet and modal over the app counts itself here while it is open. */
export function useCountedLayer(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return undefined;
    changeBy(1);
    return () => changeBy(-1);
  }, [isOpen]);
}

/** Whether anything lies over the app's screens, for what must not cover it. */
export const useIsLayerOpen = (): boolean => useSyncExternalStore(subscribe, () => openLayers > 0);

/**
 * For a page, a list or a button that comes to where another has just been pressed: it does so now,
 * and whenever `what` changes.
 */
export function useCountedMove(what?: string | number): void {
  useEffect(countMove, [what]);
}

/** Goes up whenever something else may have come under the guest's finger. */
export const useMoves = (): number => useSyncExternalStore(subscribe, () => moves);
