import { useRef, useState, type ReactNode, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { createStrictContext } from '@/utils/create-strict-context';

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

export const [ScrollContext, useScrollContext] =
  createStrictContext<ScrollContextValue>('ScrollContext');

/** The scroll view of the page that is shown, for whoever must move it. */
export function ScrollProvider({ children }: { children: ReactNode }) {
  const scrollRef = useRef<ScrollView | null>(null);
  const [hasScrollFullHeight, setHasScrollFullHeight] = useState(false);
  const scrollTo = ({ x = 0, y = 0, animated = true }: ScrollOptions = {}) =>
    scrollRef.current?.scrollTo({ x, y, animated });
  const value = { scrollTo, scrollRef, hasScrollFullHeight, setHasScrollFullHeight };
  return <ScrollContext.Provider value={value}>{children}</ScrollContext.Provider>;
}
