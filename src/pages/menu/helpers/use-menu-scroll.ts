import { useScrollViewFullHeight } from '@/components/common/scroll-hooks';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';

/** A page of the menu scrolls by itself, in the full height of the window. */
export function useMenuScroll(): void {
  const isDesktop = useIsDesktopBreakpoint();
  useScrollViewFullHeight(() => isDesktop);
}
