import { useEffect } from 'react';

import { useScrollContext } from '@/state/scroll';

/** The page opens at its top, however far the last one was scrolled. */
export function useScrollResetOnMount(): void {
  const { scrollTo } = useScrollContext();
  useEffect(() => scrollTo({ animated: false }), [scrollTo]);
}

/** The page fills the shared scroll view, unless `isExempt` says otherwise when it mounts. */
export function useScrollViewFullHeight(isExempt?: () => boolean): void {
  const { setHasScrollFullHeight } = useScrollContext();
  useEffect(() => {
    if (isExempt?.()) return undefined;
    setHasScrollFullHeight(true);
    return () => setHasScrollFullHeight(false);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- decided when the page mounts
  }, []);
}
