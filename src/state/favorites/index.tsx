import type { ReactNode } from 'react';

/** Holds the favourite order that is being edited. The editor is still to come. */
export function FavoritesProvider({ children }: { children: ReactNode }) {
  return children;
}
