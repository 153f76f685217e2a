import { useEffect, useEffectEvent, useState } from 'react';

import { noop } from '@/utils/noop';

/** The waits before it is asked for once and twice more. */
const DELAYS_MS = [1000, 5000];

/**
 * For what a guest must not miss because of one bad moment of the gateway: asks again after a while.
 * Gives true for as long as that may still bring it.
 */
export function useAskAgain(hasFailed: boolean, refetch: () => Promise<unknown>): boolean {
  const [tries, setTries] = useState(0);
  // The next failure starts anew.
  if (!hasFailed && tries > 0) setTries(0);
  const askAgain = useEffectEvent(() =>
    refetch()
      .catch(noop)
      .finally(() => setTries(tries + 1)),
  );
  useEffect(() => {
    const delay = DELAYS_MS[tries];
    if (!hasFailed || delay === undefined) return undefined;
    const timer = setTimeout(() => void askAgain(), delay);
    return () => clearTimeout(timer);
  }, [hasFailed, tries]);
  return hasFailed && tries < DELAYS_MS.length;
}
