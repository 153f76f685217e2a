import { useIncentiveFormatters } from './formatters';
import type { LoyaltyUser } from './user-slice';

type PointsAccount = Pick<LoyaltyUser, 'points' | 'pointsExpiryDateKey' | 'expirationBuckets'>;

/** What a guest has in points, and what of it runs out next. Without an account all is zero. */
export function useLoyaltyPoints(loyaltyUser: PointsAccount | null | undefined) {
  const { formatDate, formatTime } = useIncentiveFormatters();
  const currentPoints = loyaltyUser?.points ?? 0;
  const buckets = loyaltyUser?.expirationBuckets ?? [];
  const pointsToExpire = buckets[0]?.pointsToExpire ?? 0;
  // Points used to run out all at once; now each month's do.
  const isNewPointsModel = buckets.length > 0;
  const raw = loyaltyUser?.pointsExpiryDateKey ?? '';
  const date = new Date(raw);
  const hasDate = !Number.isNaN(date.getTime());
  return {
    currentPoints,
    pointsToExpire,
    pointsExpirationDate: {
      raw,
      formatted: hasDate ? `${formatDate(date)} - ${formatTime(date)}` : '',
    },
    isNewPointsModel,
    userHasExpiringPoints: hasDate && (isNewPointsModel ? pointsToExpire : currentPoints) > 0,
  };
}
