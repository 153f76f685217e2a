import { screen } from '@testing-library/react-native';
import { router, useLocalSearchParams } from 'expo-router';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { LoyaltyContext } from '@/state/loyalty';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { RewardDetail } from './reward-detail';

const frame = { x: 0, y: 0, width: 360, height: 740 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

it.each([
  ['the guest has no such reward', {}, 1],
  ['the rewards couldn’t be loaded', null, 0],
])('calls a reward unavailable only when somebody has said so: %s', (_name, known, dismissed) => {
  jest.mocked(router.dismiss).mockClear();
  jest.mocked(useLocalSearchParams).mockReturnValue({ rewardId: 'coffee' });
  const loyalty = { loyaltyUserId: 'ann', sanityRewardsMap: known, rewardsLoading: false };
  renderInApp(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <LoyaltyContext.Provider value={loyalty as never}>
        <RewardDetail />
      </LoyaltyContext.Provider>
    </SafeAreaProvider>,
    { auth: { isAuthenticated: true, loading: false, user: { loyaltyId: 'ann' } } },
  );
  expect(router.dismiss).toHaveBeenCalledTimes(dismissed);
  expect(screen.queryAllByText('Reload')).toHaveLength(1 - dismissed);
});
