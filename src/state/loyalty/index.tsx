import { useEffect, type ReactNode } from 'react';

import { createLateProvider } from '@/utils/create-late-provider';
import { createStrictContext } from '@/utils/create-strict-context';
import { createLateCommands } from '@/utils/late-commands';

import type { LoyaltyContextValue } from './use-loyalty';
import { useLoyalty } from './use-loyalty';

export type { LoyaltyContextValue };

export const [LoyaltyContext, useLoyaltyContext] =
  createStrictContext<LoyaltyContextValue>('LoyaltyContext');

const { later, start } = createLateCommands<LoyaltyContextValue>();

const NOT_LOADED: LoyaltyContextValue = {
  loyaltyUserId: undefined,
  isAccountMissing: false,
  claimPointsEnabled: true,
  refetchLoyaltyUser: later('refetchLoyaltyUser'),
  userQuest: undefined,
  loadingQuests: true,
  questsError: undefined,
  refetchQuests: later('refetchQuests'),
  addOffersCallbackUrl: '',
  setAddOffersCallbackUrl: later('setAddOffersCallbackUrl'),
  shouldQuestsModalBeVisible: false,
  setShouldQuestsModalBeVisible: later('setShouldQuestsModalBeVisible'),
  loyaltyOffersEnabled: true,
  loyaltyStandardOffersEnabled: true,
  queryLoyaltyOffers: later('queryLoyaltyOffers'),
  queryLoyaltyUserStandardOffers: later('queryLoyaltyUserStandardOffers'),
  refetchCmsOffers: later('refetchCmsOffers'),
  areOffersKnown: false,
  engineRewardsMap: {},
  refetchRewards: later('refetchRewards'),
  allRewards: undefined,
  rewards: null,
  sanityRewardsMap: null,
  rewardsLoading: true,
  evaluateLoyaltyUserOffers: later('evaluateLoyaltyUserOffers'),
  evaluateLoyaltyUserRewards: later('evaluateLoyaltyUserRewards'),
  offersCooldown: { isActive: false },
  rewardsCooldown: { isActive: false },
  loyaltyNotifications: [],
  loadingNotifications: true,
  markAsReadLoading: false,
  challengeCompletedModalData: { monthlyChallengePoints: 0, profileChallengePoints: 0 },
  markLoyaltyNotificationsAsRead: later('markLoyaltyNotificationsAsRead'),
  fetchLoyaltyNotifications: later('fetchLoyaltyNotifications'),
  openChallengeCompletedModal: later('openChallengeCompletedModal'),
};

const LateLoyaltyProvider = createLateProvider(LoyaltyContext, NOT_LOADED, () => useLoyalty());

function StartCommands() {
  const value = useLoyaltyContext();
  useEffect(() => {
    if (value !== NOT_LOADED) start(value);
  }, [value]);
  return null;
}

/** Loads the guest's points, offers and rewards, once for the whole app. */
export function LoyaltyProvider({ children }: { children: ReactNode }) {
  return (
    <LateLoyaltyProvider>
      <StartCommands />
      {children}
    </LateLoyaltyProvider>
  );
}
