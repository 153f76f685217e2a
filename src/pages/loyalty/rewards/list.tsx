import { router } from 'expo-router';
import { useState } from 'react';

import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';
import { QuestSection } from '@/components/loyalty/quests/quest-section';
import { PullToReloadScrollView } from '@/components/loaders/pull-to-reload-scroll-view';
import { ROOM_FOR_VIEW_CART } from '@/pages/menu/tab/floating-view-cart-fab';
import { logLoyaltyEvent } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { useAuthContext } from '@/state/auth';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { AllowedCelebrationTypes } from '@/state/loyalty/incentives';
import type { RewardContent } from '@/state/loyalty/offers/types';
import { useUserQuest } from '@/state/loyalty/quests/use-user-quest';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';
import {
  useFeatureLoyaltyRewardListCategories,
  useFilteredRewardCategories,
} from '@/state/loyalty/rewards/use-reward-categories';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { settledWithin } from '@/utils/network/settled-within';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { routes } from '@/utils/routing/routes';
import { useFocusEffect } from '@/utils/routing/use-focus-effect';

import { useLoyaltyCelebrations } from '../celebrations/use-loyalty-celebrations';
import { LoyaltyRewardsList } from './category-list';
import { LoyaltyRewardsExpiringPoints } from './points-notice';
import { LoyaltyRewardsSkeletonLoader } from './skeleton';

const ALLOWED_CELEBRATIONS = [
  AllowedCelebrationTypes.CHALLENGE_COMPLETED,
  AllowedCelebrationTypes.COMBINED_CHALLENGE_COMPLETED,
  AllowedCelebrationTypes.PROFILE_CHALLENGE_COMPLETED,
];

/** On a lost network the answers come only once it is back: the guest has the list again sooner. */
const LONGEST_REFRESH_MS = 10_000;

function openReward(reward: RewardContent): void {
  logLoyaltyEvent({ name: CustomEventNames.REWARD_SELECTED, incentives: [reward] });
  router.navigate(`${routes.loyaltyRewardsList}/${reward._id}`);
}

/** What points bring. */
export function LoyaltyRewards() {
  const { user, isSessionLoading, isAuthenticated } = useAuthContext();
  const { loyaltyUser, loading: isUserLoading, refetch: refetchUser } = useLoyaltyUserState();
  const { loading: areRewardsLoading, sanityRewardsMap, refetchRewards } = useLoyaltyRewardsList();
  const {
    data: content,
    loading: isContentLoading,
    refetch: refetchContent,
  } = useFeatureLoyaltyRewardListCategories();
  const rewardCategories = useFilteredRewardCategories();
  const { loadingQuests, refetchQuests } = useLoyaltyContext();
  const { isLoading: isQuestCardLoading } = useUserQuest();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { recheckCelebrations } = useLoyaltyCelebrations({
    allowedCelebrationTypes: ALLOWED_CELEBRATIONS,
    disableCelebrations: !useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_CELEBRATIONS),
  });
  useFocusEffect(() => emitEvent(EventName.SCREEN_RENDER, { screenId: 'loyaltyRewards' }));

  const refresh = async () => {
    setIsRefreshing(true);
    const reloads = [refetchUser(), refetchRewards(), refetchQuests()];
    await settledWithin(
      LONGEST_REFRESH_MS,
      Promise.allSettled(content ? reloads : [...reloads, refetchContent()]),
    );
    setIsRefreshing(false);
    void recheckCelebrations();
  };

  if (isAuthenticated && !isSessionLoading && !user?.loyaltyId) return <LoyaltyNotEnrolled />;
  const isKnown = Boolean(content && sanityRewardsMap);
  // The challenge stands above the rewards, and would push them down.
  const isQuestLoading = loadingQuests || isQuestCardLoading;
  const isLoading =
    isSessionLoading ||
    isRefreshing ||
    isQuestLoading ||
    (isUserLoading && !loyaltyUser) ||
    (!isKnown && (areRewardsLoading || isContentLoading));
  if (isLoading) return <LoyaltyRewardsSkeletonLoader />;
  if (!isKnown) {
    return <BlankScreen context={{ reason: 'No rewards after loading' }} onReload={refresh} />;
  }
  return (
    <PullToReloadScrollView
      onRefresh={refresh}
      isDisabled={!isAuthenticated}
      progressViewOffset={10}
      contentContainerStyle={ROOM_FOR_VIEW_CART}
    >
      <LoyaltyRewardsExpiringPoints />
      <QuestSection showHeader={false} />
      <LoyaltyRewardsList rewardCategories={rewardCategories} handleOnPress={openReward} />
    </PullToReloadScrollView>
  );
}
