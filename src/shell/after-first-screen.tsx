import { useDeferredValue, type ReactNode } from 'react';

/** Mounts what isn't on the first screen once that stands, in a render of its own. */
export const AfterFirstScreen = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
