import { useState } from 'react';
import { ScrollView } from 'react-native';

import {
  AccountIcon,
  CommunicationPreferencesIcon,
  PartnershipsIcon,
} from '@/components/account-icons';
import { AccountLink } from '@/components/account-link';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { PullToReloadScrollView } from '@/components/loaders/pull-to-reload-scroll-view';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';
import { QuestSection } from '@/components/loyalty/quests/quest-section';
import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { LoyaltyCmsType } from '@/generated/graphql-gateway/enums';
import { ROOM_FOR_VIEW_CART } from '@/pages/menu/tab/floating-view-cart-fab';
import { ActionButtonVariants } from '@/ruv/components/action-button';
import { ActionLink } from '@/ruv/components/action-link';
import { Divider, VStack } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { AllowedCelebrationTypes } from '@/state/loyalty/incentives';
import { useLoyaltyQuestQuery } from '@/state/loyalty/quests';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { routes } from '@/utils/routing/routes';

import { BadgesSection } from '../badges/badges-section';
import { useGetLoyaltyBadges } from '../badges/use-loyalty-badges';
import { useLoyaltyCelebrations } from '../celebrations/use-loyalty-celebrations';
import { ProfileCard } from './card';
import { UserJourneyChallenge } from './journey/user-journey-challenge';
import { UnauthenticatedProfile } from './unauthenticated-profile';

const ALLOWED_CELEBRATIONS = [
  AllowedCelebrationTypes.PROFILE_CHALLENGE_COMPLETED,
  AllowedCelebrationTypes.BADGE_EARNED,
  AllowedCelebrationTypes.PARTIAL_PROFILE_CHALLENGE_COMPLETED,
];
const PULL_MS = 1500;
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const Column = VStack.withConfig({
  width: 'full',
  maxWidth: '600px',
  alignSelf: 'center',
  px: '$4',
});

function Links() {
  const formatMessage = useFormatMessage();
  const hasPartner = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_INTEGRATION);
  return (
    <Column gap="$4">
      <Divider />
      <ActionLink
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        keepIconSize
        leftIcon={<LoyaltyPointsIcon width="24px" height="24px" />}
        to={routes.claimPointsBase}
      >
        {formatMessage({ id: 'enterReceiptCode' })}
      </ActionLink>
      <VStack>
        <AccountLink
          link={routes.accountInfo}
          label={formatMessage({ id: 'accountInfo' })}
          leftIcon={<AccountIcon />}
        />
        <AccountLink
          link={routes.communication}
          label={formatMessage({ id: 'communicationPreferences' })}
          leftIcon={<CommunicationPreferencesIcon />}
        />
        {hasPartner ? (
          <AccountLink
            link={routes.partnerships}
            label={formatMessage({ id: 'partnerships' })}
            leftIcon={<PartnershipsIcon />}
          />
        ) : null}
      </VStack>
    </Column>
  );
}

/** Where a member stands in the loyalty programme. */
function MemberProfile() {
  const { user, isSessionLoading } = useAuthContext();
  const { loyaltyUser, loading: isUserLoading, hasFailed, refetch } = useLoyaltyUserState();
  const { loading: areRewardsLoading, engineRewardsMap, refetchRewards } = useLoyaltyRewardsList();
  const hasBadges = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_BADGES);
  const badges = useGetLoyaltyBadges({ skip: !hasBadges });
  const { quest, loadingQuests, refetchQuests } = useLoyaltyQuestQuery({
    loyaltyId: user?.loyaltyId ?? undefined,
    cmsType: LoyaltyCmsType.USER_JOURNEY,
  });
  const { recheckCelebrations } = useLoyaltyCelebrations({
    allowedCelebrationTypes: ALLOWED_CELEBRATIONS,
    disableCelebrations: !useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_CELEBRATIONS),
    onBadgeCelebration: () => void badges.refetch(),
  });
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = async () => {
    if (!user?.loyaltyId) return;
    setIsRefreshing(true);
    await Promise.allSettled([refetch(), refetchRewards(), badges.refetch(), refetchQuests()]);
    setIsRefreshing(false);
    void recheckCelebrations();
  };
  const forceRefresh = async () => {
    await wait(PULL_MS);
    await refresh();
  };

  if (!loyaltyUser && !isUserLoading && !isRefreshing && hasFailed) {
    return <BlankScreen context={{ reason: 'No loyalty user after loading' }} onReload={refresh} />;
  }
  return (
    <PullToReloadScrollView
      testID="loyalty-profile"
      onRefresh={forceRefresh}
      progressViewOffset={10}
      contentContainerStyle={ROOM_FOR_VIEW_CART}
    >
      <VStack gap="$8">
        <VStack bg={primitive.zu.$lightMustard} py="$4">
          <Column gap="$3">
            <ProfileCard
              loyaltyUser={loyaltyUser}
              engineRewardsMap={engineRewardsMap}
              loading={areRewardsLoading || isSessionLoading || isRefreshing}
            />
          </Column>
        </VStack>
        <Column gap="$8">
          <UserJourneyChallenge loading={loadingQuests} challenge={quest} />
          <QuestSection showSmallHeader />
        </Column>
        {hasBadges ? (
          <Column px="$0">
            <BadgesSection loading={badges.loading || isRefreshing} badges={badges.badges} />
          </Column>
        ) : null}
        <Links />
      </VStack>
    </PullToReloadScrollView>
  );
}

export function LoyaltyProfile() {
  const { user, loading, isAuthenticated } = useAuthContext();
  if (isAuthenticated && !loading && !user?.loyaltyId) return <LoyaltyNotEnrolled />;
  if (isAuthenticated) return <MemberProfile />;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <UnauthenticatedProfile />
    </ScrollView>
  );
}
