import type { ReactNode } from 'react';

/** Tells a guest when the restaurant is about to close. Its rules are still to come. */
export function SmartAlertsProvider({ children }: { children: ReactNode }) {
  return children;
}
