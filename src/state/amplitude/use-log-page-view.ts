import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';

import { sendPageView, setPageViewAddress } from '@/platform/firebase-analytics';
import { BranchEventNames, logBranchEvent } from '@/state/branch';
import { useStoreContext } from '@/state/store';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { getStaticPathAndSearch } from '@/utils/route-path-keeper';

import { logPageView } from './page-views';

setPageViewAddress(getServiceAddress('pageViews'));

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
  const reported = useRef<string>(undefined);
  useEffect(() => {
    // Another restaurant on the same page is no other page.
    if (reported.current === pathname) return;
    reported.current = pathname;
    logPageView(pathname, store, getStaticPathAndSearch().split('?')[1]);
    logFirebasePageView(pathname);
    void logBranchEvent(BranchEventNames.PAGE_VIEW);
  }, [pathname, store]);
}
