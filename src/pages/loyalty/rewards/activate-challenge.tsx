import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { LoyaltyRewardsTabs } from '@/components/loyalty/rewards-tabs';
import { useLoyaltyContext } from '@/state/loyalty';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { routes } from '@/utils/routing/routes';

import { LoyaltyRewards } from './list';

/** The rewards, for a link to the guest's challenge, whose card opens by itself. */
export function ActivateChallenge() {
  // All from one place: the store has the account a moment before its challenge is asked for.
  const { loyaltyUserId, loadingQuests, questsError, userQuest } = useLoyaltyContext();
  useLoyaltyUserState();
  const hasNoChallenge = Boolean(loyaltyUserId) && !loadingQuests && !questsError && !userQuest;
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => {
    // A challenge may end beneath the page of the order that fulfils it, which stays.
    if (isFocused) router.replace(routes.base);
  });
  useEffect(() => {
    if (hasNoChallenge) leave();
  }, [hasNoChallenge]);

  if (loadingQuests && loyaltyUserId) return <LoyaltyLoader />;
  return (
    <>
      <LoyaltyRewardsTabs />
      <LoyaltyRewards />
    </>
  );
}
