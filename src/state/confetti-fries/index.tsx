import type { ReactNode } from 'react';

/** Plays the celebration over the whole screen. Celebrations are still to come. */
export function ConfettiFriesAnimationProvider({ children }: { children: ReactNode }) {
  return children;
}
