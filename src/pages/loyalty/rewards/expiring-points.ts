import { addMonths } from 'date-fns/addMonths';
import { startOfDay } from 'date-fns/startOfDay';

import type { LoyaltyUser } from '@/state/loyalty/user-slice';

/** Earlier than that nobody needs to hurry. */
const MONTHS_AHEAD = 3;

/** The points that a guest soon loses, and their last day; nothing when there are none. */
export function getExpiringPoints(
  user: Pick<LoyaltyUser, 'points' | 'pointsExpiryDateKey' | 'expirationBuckets'> | null,
  region: string,
  now = new Date(),
): { points: number; date: Date } | undefined {
  if (!user) return undefined;
  const [bucket] = user.expirationBuckets ?? [];
  const [points, end] =
    region === 'US'
      ? [bucket?.pointsToExpire, bucket?.expirationDate]
      : [user.points, user.pointsExpiryDateKey];
  const date = new Date(end ?? '');
  const isSoon = date <= addMonths(startOfDay(now), MONTHS_AHEAD);
  return points && points > 0 && isSoon ? { points, date } : undefined;
}
