import { Redirect } from 'expo-router';

import { LoyaltyRewardsTabs } from '@/components/loyalty/rewards-tabs';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

import { LoyaltyProfile } from './loyalty-profile';

/** The rewards tab's second page; without it the history has that place. */
export function ProfileTab() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_PROFILE);
  if (!isEnabled) return <Redirect href={routes.rewardsHistory} />;
  return (
    <>
      <LoyaltyRewardsTabs />
      <LoyaltyProfile />
    </>
  );
}
