import { createFormatter } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';
import type { IncentiveFormatters } from '@/state/loyalty/day-parts';
import type { RewardContent } from '@/state/loyalty/offers/types';

import { buildRewardsFromCategory } from './build-cards';
import { getExpiringPoints } from './expiring-points';

const formatters = {
  formatMessage: createFormatter('en-US', messagesEnUS).formatMessage,
} as IncentiveFormatters;

const ids = ['fries', 'coffee', 'shake', 'muffin'];
const reward = (_id: string) =>
  ({
    __typename: 'Reward',
    _id,
    loyaltyEngineId: `r-${_id}`,
  }) as unknown as RewardContent;

type Situation = Parameters<typeof buildRewardsFromCategory>[1];
const build = (situation: Partial<Situation>) =>
  buildRewardsFromCategory(
    { rewards: ids.map((_id) => ({ _id })) as never },
    {
      sanityRewardsMap: Object.fromEntries(ids.map((_id) => [_id, reward(_id)])),
      rewardsEvaluationMap: undefined,
      rewardsCooldown: { isActive: false },
      cartEntries: [],
      formatters,
      ...situation,
    },
  ).map(({ incentive, inlineAlertMessage }) => [incentive._id, inlineAlertMessage ?? '']);

const endsAt = new Date(2026, 5, 1, 14, 5);
const outOfDayPart = (id: string, ...daypart: string[]) => ({
  code: 'out-of-day-part',
  targetValue: {
    incentive: { ...reward(id), incentives: [{ _type: 'item', operationalItem: { daypart } }] },
    dayParts: [{ key: 'Breakfast', displayName: { locale: 'Mornings' } }],
  },
});

it.each<[string, Partial<Situation>, string[][]]>([
  [
    'in the editors’ order while nobody knows what is sold',
    {},
    [
      ['fries', ''],
      ['coffee', ''],
      ['shake', ''],
      ['muffin', ''],
    ],
  ],
  [
    'what can be had first, without what the restaurant lacks',
    {
      rewardsEvaluationMap: {
        'r-fries': [outOfDayPart('fries')],
        'r-coffee': [{ code: 'not-available-in-store' }],
        'r-shake': [{ code: 'within-cool-down-period' }],
        'r-muffin': [outOfDayPart('muffin', 'breakfast')],
      },
    },
    [
      ['shake', ''],
      ['muffin', 'Mornings only'],
      ['fries', 'Not available at this time of day'],
    ],
  ],
  [
    'the applied one in front, and when the pause ends',
    { appliedRewardId: 'shake', rewardsCooldown: { isActive: true, endsAt } },
    [
      ['shake', 'Redeem at 2:05 PM'],
      ['fries', 'Redeem at 2:05 PM'],
      ['coffee', 'Redeem at 2:05 PM'],
      ['muffin', 'Redeem at 2:05 PM'],
    ],
  ],
])('shows rewards %s', (_name, situation, cards) => {
  expect(build(situation)).toEqual(cards);
});

it.each([
  ['2026-04-15T23:30:00Z', 120, 'US', 120],
  ['2026-04-17T12:00:00Z', 120, 'US', undefined],
  ['2026-04-15T23:30:00Z', 0, 'US', undefined],
  ['2026-04-15T23:30:00Z', 120, 'CA', 900],
  [null, 120, 'US', undefined],
])('warns of points that end within three months (%s, %s, %s)', (end, toExpire, region, points) => {
  const user = {
    points: 900,
    pointsExpiryDateKey: end,
    expirationBuckets: [{ expirationDate: end, pointsToExpire: toExpire }],
  };
  const now = new Date(2026, 0, 16, 9);
  expect(getExpiringPoints(user as never, region, now)?.points).toBe(points);
});
