import { router, useIsFocused } from 'expo-router';

import { LoyaltyContext } from '@/state/loyalty';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { ActivateChallenge } from './activate-challenge';

jest.mock('./list', () => ({ LoyaltyRewards: () => null }));
jest.mock('@/components/loyalty/rewards-tabs', () => ({ LoyaltyRewardsTabs: () => null }));
jest.mock('@/state/loyalty/use-loyalty-user-state', () => ({ useLoyaltyUserState: () => {} }));

it.each([
  ['a link to a challenge leads a guest without one home', true, 1],
  ['a challenge that ends beneath another page leaves that one alone', false, 0],
])('%s', (_name, isOnTop, replaced) => {
  jest.mocked(router.replace).mockClear();
  jest.mocked(useIsFocused).mockReturnValue(isOnTop);
  renderInApp(
    <LoyaltyContext.Provider value={{ loyaltyUserId: 'ann', loadingQuests: false } as never}>
      <ActivateChallenge />
    </LoyaltyContext.Provider>,
  );
  expect(router.replace).toHaveBeenCalledTimes(replaced);
});
