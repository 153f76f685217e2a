import { useEffect } from 'react';

import { useAuthContext } from '@/state/auth';

import { usePaymentContext } from './index';

/**
 * For screens that a guest's cards must not be missing from without a word: when they couldn't be
 * loaded, they are asked for once more. They may be there now; if not, the guest is told.
 */
export function useKnownMethods(): void {
  const { refetchCurrentUser } = useAuthContext();
  const { haveAccountsFailed, getPaymentMethods } = usePaymentContext();
  useEffect(() => {
    if (!haveAccountsFailed) return;
    // It may be the guest's record that is missing.
    void refetchCurrentUser();
    void getPaymentMethods();
  }, [haveAccountsFailed, refetchCurrentUser, getPaymentMethods]);
}
