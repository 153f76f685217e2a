import { createContext, type ReactNode } from 'react';

import { BreakpointProvider } from './kit/breakpoint-context';
import { setKitTheme } from './kit/theme';
import type { Theme } from './themes/theme';

export const ruvContext = createContext<{ theme: Partial<Theme> }>({ theme: {} });

/** Gives the tree its theme and the window's breakpoint. */
export function RuvProvider({ children, theme }: { children: ReactNode; theme: Theme }) {
  setKitTheme(theme.kitTheme);
  const value = { theme };
  return (
    <ruvContext.Provider value={value}>
      <BreakpointProvider>{children}</BreakpointProvider>
    </ruvContext.Provider>
  );
}
