import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { useStableCallback } from './use-stable-callback';

/**
 * For what decides how a page looks, but may take its time. The page waits for a while, then shows
 * without it; what comes later counts from the next visit on, so nothing moves while a guest looks.
 */
export function usePatience(isComing: boolean, longestMs: number) {
  const [isLate, setIsLate] = useState(false);
  const isWaiting = isComing && !isLate;
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsLate(true), longestMs);
    return () => clearTimeout(timer);
  }, [isWaiting, longestMs]);
  const catchUp = useStableCallback(() => {
    if (!isComing) setIsLate(false);
  });
  useFocusEffect(useCallback(() => catchUp(), [catchUp]));
  return { isWaiting, isLate };
}
