import { router, type Href } from 'expo-router';
import { useEffect } from 'react';

import { getInitialLink, subscribeToLinks } from '@/platform/links';

import { redirectSystemPath } from './redirect-system-path';

async function open(link: string | null, initial: boolean): Promise<void> {
  const path = link && (await redirectSystemPath({ path: link, initial }));
  if (path) router.navigate(path as Href);
}

/** The browser's router hears no links: here they take the same road as on a phone. */
export function useSystemLinks({ isAppReady }: { isAppReady: boolean }): void {
  useEffect(() => {
    if (!isAppReady) return undefined;
    void getInitialLink().then((link) => open(link, true));
    return subscribeToLinks((link) => void open(link, false));
  }, [isAppReady]);
}
