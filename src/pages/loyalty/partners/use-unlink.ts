import { useEffect, useRef, useState } from 'react';

import { onAppStateChange } from '@/platform/app-state';
import { openExternalLink } from '@/ruv/components/link-base';
import { isActiveMarquellUser } from '@/state/loyalty/marquell/partner-offers';
import type { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

const SECOND_TRY_MS = 3000;

type Refetch = ReturnType<typeof useLoyaltyUserState>['refetch'];

/**
 * The guest ends the link on the partner's own page. Each time they come back, the app asks whether
 * it has ended, and once more a little later: the partner may take a moment.
 */
export function useUnlink(refetchLoyaltyUser: Refetch) {
  const [isUnlinking, setIsUnlinking] = useState(false);
  const isAsking = useRef(false);
  const stopWaiting = useRef(noop);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      stopWaiting.current();
      clearTimeout(timer.current);
    },
    [],
  );

  /** Only an account that was received tells: a failed load says nothing about the link. */
  async function hasEnded(): Promise<boolean> {
    try {
      const { data, error } = (await refetchLoyaltyUser()) ?? {};
      const user = error ? undefined : data?.loyaltyUserV2;
      return Boolean(user) && !isActiveMarquellUser(user);
    } catch {
      return false;
    }
  }

  function finish() {
    isAsking.current = false;
    setIsUnlinking(false);
  }

  async function ask(isFirstTry: boolean) {
    if (await hasEnded()) {
      stopWaiting.current();
      finish();
    } else if (isFirstTry) timer.current = setTimeout(() => void ask(false), SECOND_TRY_MS);
    else finish();
  }

  const handleReturn = useStableCallback((state: string) => {
    if (state !== 'active' || isAsking.current) return;
    isAsking.current = true;
    setIsUnlinking(true);
    void ask(true);
  });

  const unlink = (address: string) => {
    stopWaiting.current();
    stopWaiting.current = onAppStateChange(handleReturn);
    openExternalLink(address);
  };
  return { isUnlinking, unlink };
}
