import { createContext, useContext, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { BREAKPOINTS } from './resolve-props';
import { getKitTheme } from './theme';

/** Position of the current breakpoint in `BREAKPOINTS`. */
export const BreakpointContext = createContext(0);

export function breakpointAt(width: number): number {
  const { breakpoints } = getKitTheme();
  for (let at = BREAKPOINTS.length - 1; at > 0; at -= 1) {
    if (width >= breakpoints[BREAKPOINTS[at] as keyof typeof breakpoints]) return at;
  }
  return 0;
}

export function BreakpointProvider({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  return (
    <BreakpointContext.Provider value={breakpointAt(width)}>{children}</BreakpointContext.Provider>
  );
}

export const useBreakpoint = (): number => useContext(BreakpointContext);
