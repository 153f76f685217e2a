import { addDays } from 'date-fns/addDays';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { ProfileCard } from '.';

jest.mock('@/state/loyalty/rewards/use-reward-categories', () => ({
  useFeatureLoyaltyRewardListCategories: () => ({ loading: false }),
  useFilteredRewardCategories: () => [],
}));

const end = addDays(new Date(), 5).toISOString();
test.each([
  ['the next month’s', [{ expirationDate: end, pointsToExpire: 40 }], 40],
  ['all', null, 120],
])('tells how many points run out: %s', (_name, expirationBuckets, points) => {
  const account = { id: 'ann', name: 'Ann Lee', points: 120, pointsExpiryDateKey: end };
  const { getByRole } = renderInApp(
    <RuvProvider theme={theme}>
      <ProfileCard
        loyaltyUser={{ ...account, expirationBuckets } as never}
        engineRewardsMap={{}}
        loading={false}
      />
    </RuvProvider>,
  );
  expect(getByRole('alert')).toHaveProp('aria-label', expect.stringContaining(` ${points} Mirels`));
});
