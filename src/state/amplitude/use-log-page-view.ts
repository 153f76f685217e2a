import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { sendPageView } from '@/platform/firebase-analytics';
import { BranchEventNames, logBranchEvent } from '@/state/branch';
import { useStoreContext } from '@/state/store';
import { getStaticPathAndSearch } from '@/utils/route-path-keeper';

import { logPageView } from './page-views';

export function logFirebasePageView(screen_name: string): void {
  try {
    sendPageView(screen_name);
  } catch {
    // Of no use to the guest.
  }
}

/** Reports each change of the shown path. */
export function useLogPageView(): void {
  const pathname = usePathname();
  const { store } = useStoreContext();
  useEffect(() => {
    logPageView(pathname, store, getStaticPathAndSearch().split('?')[1]);
    logFirebasePageView(pathname);
    void logBranchEvent(BranchEventNames.PAGE_VIEW);
    // Another restaurant on the same page is no other page.
  }, [pathname]);
}
