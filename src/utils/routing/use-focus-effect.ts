import { useEffect, type EffectCallback } from 'react';

/**
 * Runs once, after the screen's first render, and cleans up when the screen goes. Coming back to a
 * tab runs nothing again: screens announce their first render with it.
 */
export function useFocusEffect(effect: EffectCallback): void {
  'use no memo';
  // The first effect is the one that counts, whatever later renders pass.
  // oxlint-disable-next-line react-hooks/exhaustive-deps
  useEffect(effect, []);
}
