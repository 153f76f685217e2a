import { useEffect, useRef } from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * For what closes a layer and may open right under the finger: the second tap of a double tap on what
 * has opened the layer doesn't count.
 */
export function usePressAfterOpening(isOpen: boolean, onPress?: () => void): () => void {
  const openedAt = useRef(0);
  useEffect(() => {
    if (isOpen) openedAt.current = Date.now();
  }, [isOpen]);
  return () => {
    if (Date.now() - openedAt.current >= DOUBLE_TAP_MS) onPress?.();
  };
}
