import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';

const KEY = StorageKeys.LAST_SEEN_LOYALTY_POINTS;
const readAll = () => readStored(KEY, isRecord, {});

function readLastSeen(loyaltyId: string): number {
  const points = readAll()[loyaltyId];
  return typeof points === 'number' ? points : 0;
}

interface Comparison {
  loyaltyId?: string;
  points?: number;
  /** Null until an account has been compared. */
  lastSeen: number | null;
}

/**
 * The balance that this account has last seen on this device, to show what was gained since. The
 * present one is stored at once, so that a gain is told one time.
 */
export function useLastSeenLoyaltyPoints(loyaltyId: string | undefined, currentPoints: number) {
  const isFocused = useIsFocused();
  const [compared, setCompared] = useState<Comparison>({ lastSeen: null });
  const isCompared = compared.loyaltyId === loyaltyId && compared.points === currentPoints;
  // While rendering, or the number would be drawn from the former balance first.
  if (isFocused && loyaltyId && !isCompared) {
    setCompared({ loyaltyId, points: currentPoints, lastSeen: readLastSeen(loyaltyId) });
  }

  useEffect(() => {
    if (!isFocused || !loyaltyId || readLastSeen(loyaltyId) === currentPoints) return;
    WebLocalStorage.setItem(KEY, { ...readAll(), [loyaltyId]: currentPoints });
  }, [isFocused, loyaltyId, currentPoints]);

  return {
    lastSeenPoints: compared.loyaltyId === loyaltyId ? compared.lastSeen : null,
    /** The gain has been told: from now on the card shows the balance as it is. */
    catchUp: () => setCompared((now) => ({ ...now, lastSeen: now.points ?? null })),
  };
}
