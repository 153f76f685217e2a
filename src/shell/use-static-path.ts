import { usePathname, useUnstableGlobalHref } from 'expo-router';
import { useInsertionEffect } from 'react';

import { setStaticPath } from '@/utils/route-path-keeper';

/** Keeps the path for those who ask outside of screens, before any screen's effect asks. */
export function useStaticPath(): void {
  const pathname = usePathname();
  const href = useUnstableGlobalHref() as string;
  useInsertionEffect(() => {
    const [, search] = href.split(/(?=\?)/);
    setStaticPath(pathname, search);
  }, [pathname, href]);
}
