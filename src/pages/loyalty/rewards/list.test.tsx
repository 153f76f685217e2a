import { act, fireEvent, screen } from '@testing-library/react-native';

import { LoyaltyContext } from '@/state/loyalty';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { LoyaltyRewards } from './list';

const mockCategories = { data: undefined, loading: false, refetch: jest.fn(async () => {}) };
jest.mock('@/state/loyalty/rewards/use-reward-categories', () => ({
  useFeatureLoyaltyRewardListCategories: () => mockCategories,
  useFilteredRewardCategories: () => [],
}));
jest.mock('@/state/loyalty/use-loyalty-user-state', () => ({
  useLoyaltyUserState: () => ({ loading: false, refetch: async () => {} }),
}));
jest.mock('@/state/loyalty/quests/use-user-quest', () => ({ useUserQuest: () => ({}) }));
jest.mock('../celebrations/use-loyalty-celebrations', () => ({
  useLoyaltyCelebrations: () => ({ recheckCelebrations: () => {} }),
}));

it('asks again for the categories that are missing, and ends also when the network is lost', async () => {
  jest.useFakeTimers();
  const refetchRewards = () => new Promise(() => {});
  const loyalty = { refetchRewards, refetchQuests: async () => {} };
  renderInApp(
    <LoyaltyContext.Provider value={loyalty as never}>
      <LoyaltyRewards />
    </LoyaltyContext.Provider>,
    { auth: { isAuthenticated: true, isSessionLoading: false, user: { loyaltyId: 'ann' } } },
  );
  await act(async () => fireEvent.press(screen.getByText('Reload')));
  expect(mockCategories.refetch).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Reload')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('Reload')).toBeTruthy();
});
