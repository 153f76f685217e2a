import { useEffect, useSyncExternalStore } from 'react';

let openLayers = 0;
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function changeBy(difference: number): void {
  openLayers += difference;
  listeners.forEach((listener) => listener());
}

/** Every dialog, sheet and modal over the app counts itself here while it is open. */
export function useCountedLayer(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return undefined;
    changeBy(1);
    return () => changeBy(-1);
  }, [isOpen]);
}

export const useOpenLayers = (): number => useSyncExternalStore(subscribe, () => openLayers);

/** Whether anything lies over the app's screens, for what must not cover it. */
export const useIsLayerOpen = (): boolean => useSyncExternalStore(subscribe, () => openLayers > 0);
