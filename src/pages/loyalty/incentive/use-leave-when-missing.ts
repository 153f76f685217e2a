import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { toaster } from '@/components/toaster';

/** Closes the page of something that isn't there, and says so where the guest then is. */
export function useLeaveWhenMissing(isMissing: boolean, message: string, list: string): void {
  // From beneath another page it would close that one.
  const isLeaving = useIsFocused() && isMissing;
  const leave = useEffectEvent(() => {
    // A link may have opened the page with nothing beneath it.
    if (router.canDismiss()) router.dismiss();
    else router.replace(list);
    toaster.negative(message);
  });
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);
}
