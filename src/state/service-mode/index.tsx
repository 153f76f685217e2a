import type { ReactNode } from 'react';

/** Holds how the guest gets the order. Service modes are still to come. */
export function ServiceModeProvider({ children }: { children: ReactNode }) {
  return children;
}
