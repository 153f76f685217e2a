import { renderHookInApp } from '../../../tools/jest/render-in-app';
import { useLoyaltyPoints } from './use-loyalty-points';

const END = '2030-06-05T14:30:00';
const bucket = (pointsToExpire: number) => ({ expirationDate: END, pointsToExpire });

test.each([
  ['no account', null, 0, false],
  ['points that run out together', { points: 1200 }, 0, true],
  ['no points', { points: 0 }, 0, false],
  ['months of which the next has none', { points: 9, buckets: [0, 5] }, 0, false],
  ['months of which the next has some', { points: 9, buckets: [5] }, 5, true],
])('tells of %s what runs out', (_, account, toExpire, isExpiring) => {
  const { result } = renderHookInApp(() =>
    useLoyaltyPoints(
      account && {
        points: account.points,
        pointsExpiryDateKey: END,
        expirationBuckets: 'buckets' in account ? account.buckets?.map(bucket) : null,
      },
    ),
  );
  expect(result.current).toMatchObject({
    currentPoints: account?.points ?? 0,
    pointsToExpire: toExpire,
    userHasExpiringPoints: isExpiring,
  });
  const date = result.current.pointsExpirationDate.formatted.replaceAll(/\s/g, ' ');
  expect(date).toBe(account ? '06/05/2030 - 2:30 PM' : '');
});
