import { createContext, useContext, useRef, useState, type ReactNode, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { noop } from '@/utils/noop';

interface ScrollOptions {
  x?: number;
  y?: number;
  animated?: boolean;
}

interface ScrollContextValue {
  scrollTo: (options?: ScrollOptions) => void;
  scrollRef: RefObject<ScrollView | null>;
  hasScrollFullHeight: boolean;
  setHasScrollFullHeight: (hasFullHeight: boolean) => void;
}

const ScrollContext = createContext<ScrollContextValue>({
  scrollTo: noop,
  scrollRef: { current: null },
  hasScrollFullHeight: false,
  setHasScrollFullHeight: noop,
});
export const useScrollContext = (): ScrollContextValue => useContext(ScrollContext);

/** The scroll view of the page that is shown, for whoever must move it. */
export function ScrollProvider({ children }: { children: ReactNode }) {
  const scrollRef = useRef<ScrollView | null>(null);
  const [hasScrollFullHeight, setHasScrollFullHeight] = useState(false);
  const scrollTo = ({ x = 0, y = 0, animated = true }: ScrollOptions = {}) =>
    scrollRef.current?.scrollTo({ x, y, animated });
  const value = { scrollTo, scrollRef, hasScrollFullHeight, setHasScrollFullHeight };
  return <ScrollContext.Provider value={value}>{children}</ScrollContext.Provider>;
}
