import { router, useGlobalSearchParams, useIsFocused, usePathname } from 'expo-router';
import { useEffect, useRef, useState } from 'react';

import { getStaticPathAndSearch } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

import { useStoreContext } from './index';

/**
 * Sends a guest without a restaurant to the finder, once for each visit of the screen that asks,
 * and back here when one is chosen.
 */
export function useStoreRequired(enabled = true): { noStoreSelected: boolean } {
  const pathname = usePathname();
  // The menu lies beneath its products, which ask by themselves.
  const isFocused = useIsFocused();
  const { redirectUrl: _before, ...params } = useGlobalSearchParams();
  const { noStoreSelected } = useStoreContext();
  const [guardedPath] = useState(pathname);
  const hasRedirected = useRef(false);

  const isInLocator = pathname.startsWith(routes.storeLocator);
  const isHere = !isInLocator && pathname.startsWith(guardedPath);
  const isAsking = enabled && noStoreSelected && isHere && isFocused;
  const search = JSON.stringify(params);
  useEffect(() => {
    if (!isHere && !isInLocator) hasRedirected.current = false;
    if (!isAsking || hasRedirected.current) return undefined;
    // In the browser a page that leads on at once gets no entry of its own, and "back" skips it.
    const timer = setTimeout(() => {
      hasRedirected.current = true;
      router.navigate({
        pathname: routes.storeLocator,
        // Back with the query: a reward that is being redeemed stands there.
        params: { ...(JSON.parse(search) as object), redirectUrl: getStaticPathAndSearch() },
      });
    });
    return () => clearTimeout(timer);
  }, [isAsking, isHere, isInLocator, search]);

  return { noStoreSelected };
}
