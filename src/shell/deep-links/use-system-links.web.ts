import { router } from 'expo-router';
import { useEffect } from 'react';

import { getInitialLink, subscribeToLinks } from '@/platform/links';

import { redirectSystemPath } from './redirect-system-path';

async function open(link: string | null, initial: boolean): Promise<void> {
  const path = link && (await redirectSystemPath({ path: link, initial }));
  if (path) router.navigate(path);
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The router enters the first page into the browser's history before its screens exist; going back
 * to that entry would start the whole app anew. A change of nothing makes it enter the page again.
 */
async function renewFirstHistoryEntry(): Promise<void> {
  await pause(0);
  router.setParams({});
  await pause(50);
}

/** The browser's router hears no links: here they take the same road as on a phone. */
export function useSystemLinks({ isAppReady }: { isAppReady: boolean }): void {
  useEffect(() => {
    if (!isAppReady) return undefined;
    const renewal = renewFirstHistoryEntry();
    void renewal.then(getInitialLink).then((link) => open(link, true));
    // Renewing the first page would take back where an early link has led.
    return subscribeToLinks((link) => void renewal.then(() => open(link, false)));
  }, [isAppReady]);
}
