import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useNetworkContext } from '@/state/network';

const { Expired, None, RequestError } = ShortCodeState;

/**
 * A guest who opens My Code finds a code that can be used. One that runs out before their eyes is
 * renewed when they say so: it may be at the till right now.
 */
export function useShortCodeRefresh(): void {
  const isFocused = useIsFocused();
  const { isInternetReachable } = useNetworkContext();
  const { loyaltyUserId } = useLoyaltyUserId();
  const { shortCodeState, generateShortCode } = useInRestaurantRedemptionContext();
  const isJustOpened = useRef(false);
  const stateBefore = useRef(shortCodeState);

  useEffect(() => {
    isJustOpened.current = isFocused;
  }, [isFocused]);

  useEffect(() => {
    // Right after the app's start nobody knows yet whose code it would be.
    if (!loyaltyUserId) return;
    const before = stateBefore.current;
    stateBefore.current = shortCodeState;
    const isFirstFailure = shortCodeState === RequestError && before === Expired;
    const isOld = shortCodeState === Expired && isJustOpened.current;
    // The app's start knows no state yet.
    if (shortCodeState !== None) isJustOpened.current = false;
    if (isInternetReachable && (isOld || isFirstFailure)) generateShortCode();
  }, [isFocused, shortCodeState, isInternetReachable, loyaltyUserId, generateShortCode]);
}
