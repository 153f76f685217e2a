import { useLayoutEffect, useRef } from 'react';

import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';

const LONGEST_PAUSE_MS = 60_000;

/** Nothing before the first try, then 2 s, 4 s, 8 s … */
const getPause = (tries: number): number =>
  tries === 0 ? 0 : Math.min(1000 * 2 ** tries, LONGEST_PAUSE_MS);

/** Asks for a code where there is none. The gateway may answer without one. */
export function useFirstShortCode(isWanted: boolean): void {
  const { shortCode, shortCodeState, shortCodeLoading, generateShortCode } =
    useInRestaurantRedemptionContext();
  const tries = useRef(0);
  const isMissing =
    isWanted && !shortCode && !shortCodeLoading && shortCodeState === ShortCodeState.None;

  // These also run when a phone's page is back in sight: it has missed which codes came and went.
  useLayoutEffect(() => {
    tries.current = 0;
  }, [shortCode]);
  useLayoutEffect(() => {
    if (!isMissing) return undefined;
    const timer = setTimeout(() => {
      tries.current += 1;
      generateShortCode();
    }, getPause(tries.current));
    return () => clearTimeout(timer);
  }, [isMissing, generateShortCode]);
}
