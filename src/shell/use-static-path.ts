import { usePathname, useUnstableGlobalHref } from 'expo-router';
import { store } from 'expo-router/build/global-state/store';
import { useInsertionEffect } from 'react';

import { setLookAgain, setStaticPath } from '@/utils/route-path-keeper';

function keepPath(): void {
  const { pathname, unstable_globalHref: href } = store.getRouteInfo();
  const [, search] = href.split(/(?=\?)/);
  setStaticPath(pathname, search);
}

// The router's hooks tell of a page only after its first effects, which already report where they are.
setLookAgain(keepPath);

/** Keeps the path, and the one before it, for those who ask outside of screens. */
export function useStaticPath(): void {
  const pathname = usePathname();
  const href = useUnstableGlobalHref();
  useInsertionEffect(keepPath, [pathname, href]);
}
