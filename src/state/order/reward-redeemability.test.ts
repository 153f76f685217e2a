import type { RewardContent } from '@/state/loyalty/offers/types';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';

import { buildEvaluationResultsMap, type RewardsMenu } from './reward-redeemability';

const reward = (id: string, loyaltyEngineId: string | null = id) =>
  ({
    __typename: 'Reward',
    _id: `content-${id}`,
    loyaltyEngineId,
    incentives: [{ __typename: 'Item', _id: `benefit-${id}`, _type: 'item' }],
  }) as RewardContent;

const STATUSES: Record<string, ItemAvailabilityStatus> = {
  'benefit-breakfast': ItemAvailabilityStatus.OUT_OF_DAYPART,
  'benefit-gone': ItemAvailabilityStatus.OUT_OF_MENU,
};
const menu: RewardsMenu = {
  isListed: ({ _id }) => _id !== 'content-unlisted',
  getStatus: (benefit) => STATUSES[benefit?._id ?? ''] ?? ItemAvailabilityStatus.AVAILABLE,
};

it('says what is in the way of a reward, under every id that the engine knows it by', () => {
  const ids = ['coffee', 'breakfast', 'gone', 'unlisted', 'locked'];
  const evaluate = (isCooldownActive: boolean) => {
    const results = buildEvaluationResultsMap({
      rewards: [...ids.map((id) => reward(id)), reward('unknown'), reward('own', 'config')],
      engineRewardsMap: {
        ...Object.fromEntries(ids.map((id) => [id, { id, locked: id === 'locked' }])),
        'content-own': { id: 'own-engine' },
      },
      menu,
      dayParts: [],
      isCooldownActive,
    });
    return Object.fromEntries(
      Object.entries(results).map(([id, list]) => [id, list.map(({ code }) => code)]),
    );
  };
  const always = {
    breakfast: ['out-of-day-part'],
    gone: ['not-available-in-store'],
    unlisted: ['not-available-in-store'],
    locked: [],
    unknown: [],
  };
  expect(evaluate(false)).toEqual(always);
  const cooling = ['within-cool-down-period'];
  expect(evaluate(true)).toEqual({
    ...always,
    coffee: cooling,
    config: cooling,
    'own-engine': cooling,
  });
});
