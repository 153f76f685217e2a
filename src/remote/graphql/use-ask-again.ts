import { useEffect, useEffectEvent, useState } from 'react';

import { noop } from '@/utils/noop';

/** The waits before each try. Only a guest who asks begins with the first. */
const DELAYS_MS = [0, 1000, 5000];
const [BY_GUEST, BY_ITSELF] = [0, 1];
/** By then it counts as failed, but a gateway that is well again is still noticed. */
const LATER_DELAY_MS = 30_000;

/** For what a guest must not miss because of one bad moment of the gateway: asks for it again. */
export function useAskAgain(isMissing: boolean, refetch: () => Promise<unknown>) {
  const [next, setNext] = useState(BY_ITSELF);
  // Another failure starts anew.
  if (!isMissing && next !== BY_ITSELF) setNext(BY_ITSELF);
  const ask = useEffectEvent(() =>
    refetch()
      .catch(noop)
      .finally(() => setNext((before) => before + 1)),
  );
  useEffect(() => {
    if (!isMissing) return undefined;
    const timer = setTimeout(() => void ask(), DELAYS_MS[next] ?? LATER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isMissing, next]);
  return {
    /** It may still come soon: until then it loads. */
    isAskingAgain: isMissing && next < DELAYS_MS.length,
    /** For the guest who is told that it has failed. */
    askNow: () => setNext(BY_GUEST),
  };
}
