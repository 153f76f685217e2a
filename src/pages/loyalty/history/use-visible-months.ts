import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useLoadMoreAtBottom } from '@/components/loaders/use-load-more-at-bottom';

const STEP = 2;

/** Shows a long history step by step: one month, and two more whenever the guest gets to the end. */
export function useVisibleMonths(count: number, delayMs: number) {
  const [visibleTransactions, setVisible] = useState(1);
  const [loadingMore, setLoadingMore] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const loadMore = () => {
    // Several scrolls come before the next render.
    if (timer.current || visibleTransactions >= count) return;
    setLoadingMore(true);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setVisible((visible) => visible + STEP);
      setLoadingMore(false);
    }, delayMs);
  };

  // What doesn't fill the screen can't be scrolled, and the rest would be out of reach.
  const heights = useRef({ frame: 0, content: 0 });
  const fillFrame = (change: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...change };
    const { frame, content } = heights.current;
    if (frame && content && content <= frame) loadMore();
  };

  return {
    visibleTransactions,
    loadingMore,
    scrollProps: {
      ...useLoadMoreAtBottom(loadMore),
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        fillFrame({ frame: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => fillFrame({ content }),
    },
  };
}
