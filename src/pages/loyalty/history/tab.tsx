import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView } from 'react-native';

import { BlankScreen } from '@/components/error-pages/blank-screen';
import { PullToReloadScrollView } from '@/components/loaders/pull-to-reload-scroll-view';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';
import { LoyaltyRewardsTabs } from '@/components/loyalty/rewards-tabs';
import { LoyaltyClaimPointsLink } from '@/pages/loyalty/claim-points/claim-link';
import { ROOM_FOR_VIEW_CART } from '@/pages/menu/tab/floating-view-cart-fab';
import { waitForDuration } from '@/pages/menu/tab/main-menu/wait-for-duration';
import { Header, Text } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { useLoyaltyHistory } from '@/state/loyalty/history/use-loyalty-history';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { routes } from '@/utils/routing/routes';

import { LoyaltyBackground } from './background';
import { HistoryColumn } from './column';
import { HistoryLazyTableList } from './list';
import { LoyaltyNoRewardPoints } from './no-reward-points';
import { PointsExpirationCard } from './points-expiration-card';
import { HistorySignUp } from './sign-up';
import { LoyaltyHistorySkeletonLoader } from './skeletons';
import { useVisibleMonths } from './use-visible-months';

const REVEAL_MS = 600;
/** The sign of a reload stays long enough to be seen. */
const BEFORE_RELOAD_MS = 1500;

function HistoryHeader() {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mt="$6" mb="$1">
        {formatMessage({ id: 'yourMirelOrders' })}
      </Header>
      <Text textAlign="center">{formatMessage({ id: 'viewPurchasesAndOffers' })}</Text>
    </>
  );
}

function GuestHistory({ loyaltyId }: { loyaltyId: string }) {
  const { claimPointsEnabled } = useLoyaltyContext();
  const { loyaltyUser, loading: isUserLoading } = useLoyaltyUserState();
  const { months, transactionsLoading, refetchTransactionHistory } = useLoyaltyHistory(loyaltyId);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { scrollProps, ...visible } = useVisibleMonths(months?.length ?? 0, REVEAL_MS);

  if (transactionsLoading || isRefreshing || (isUserLoading && !loyaltyUser)) {
    return <LoyaltyHistorySkeletonLoader />;
  }
  if (!months) {
    return (
      <BlankScreen
        context={{ reason: 'LoyaltyHistory no data after loading' }}
        onReload={refetchTransactionHistory}
      />
    );
  }

  const forceRefresh = async () => {
    await waitForDuration(BEFORE_RELOAD_MS);
    setIsRefreshing(true);
    await refetchTransactionHistory();
    setIsRefreshing(false);
  };
  const hasPointsToShow = Boolean(loyaltyUser?.points && loyaltyUser.pointsExpiryDateKey);
  const isEmpty = months.length === 0;
  const isLinkFirst = !isEmpty || hasPointsToShow;
  const claimLink = claimPointsEnabled ? <LoyaltyClaimPointsLink renderAsButton mt="$4" /> : null;
  return (
    <LoyaltyBackground>
      <PullToReloadScrollView
        testID="loyalty-history"
        progressViewOffset={10}
        contentContainerStyle={ROOM_FOR_VIEW_CART}
        onRefresh={forceRefresh}
        {...scrollProps}
      >
        <HistoryColumn>
          {hasPointsToShow && loyaltyUser ? (
            <PointsExpirationCard loyaltyUser={loyaltyUser} />
          ) : null}
          {isLinkFirst ? claimLink : null}
          {isEmpty ? (
            <LoyaltyNoRewardPoints />
          ) : (
            <>
              <HistoryHeader />
              <HistoryLazyTableList months={months} {...visible} />
            </>
          )}
          {isLinkFirst ? null : claimLink}
        </HistoryColumn>
      </PullToReloadScrollView>
    </LoyaltyBackground>
  );
}

function LoyaltyHistory() {
  const { isAuthenticated } = useAuthContext();
  const { loyaltyUserId, loading } = useLoyaltyUserId();
  if (loyaltyUserId) return <GuestHistory key={loyaltyUserId} loyaltyId={loyaltyUserId} />;
  if (loading) return <LoyaltyHistorySkeletonLoader />;
  if (isAuthenticated) return <LoyaltyNotEnrolled />;
  return (
    <ScrollView>
      <HistoryColumn>
        <HistorySignUp />
      </HistoryColumn>
    </ScrollView>
  );
}

/** The profile comes first, so that closing the history leads there. */
function ToHistoryModal() {
  useFocusEffect(
    useCallback(() => {
      router.replace(routes.rewardsProfile);
      router.push(routes.history);
    }, []),
  );
  return null;
}

/** The points' history beside the rewards. With the loyalty profile it is a page over that one. */
export function HistoryTab() {
  const hasProfile = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_PROFILE);
  if (hasProfile) return <ToHistoryModal />;
  return (
    <>
      <LoyaltyRewardsTabs />
      <LoyaltyHistory />
    </>
  );
}
