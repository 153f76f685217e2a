import { Redirect } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { CardModal } from '@/components/card-modal';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';
import { runAfterInteractions } from '@/platform/interactions';
import { Text } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyHistory } from '@/state/loyalty/history/use-loyalty-history';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { routes } from '@/utils/routing/routes';

import { HistoryColumn } from './column';
import { HistoryLazyTableList } from './list';
import { LoyaltyNoRewardPoints } from './no-reward-points';
import { HistorySkeleton } from './skeletons';
import { useVisibleMonths } from './use-visible-months';

/** The next frame. */
const REVEAL_MS = 16;

/** Whether the page has finished opening: a long list would make it stutter. */
function useAfterInteractions(): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    let isGone = false;
    runAfterInteractions(() => {
      if (!isGone) setIsOver(true);
    });
    return () => {
      isGone = true;
    };
  }, []);
  return isOver;
}

function GuestHistory({ loyaltyId }: { loyaltyId: string }) {
  const formatMessage = useFormatMessage();
  const { months, transactionsLoading, refetchTransactionHistory } = useLoyaltyHistory(loyaltyId);
  const { scrollProps, ...visible } = useVisibleMonths(months?.length ?? 0, REVEAL_MS);
  if (transactionsLoading) return <HistorySkeleton />;
  if (!months) {
    return (
      <BlankScreen
        context={{ reason: 'LoyaltyHistory no data after loading' }}
        onReload={refetchTransactionHistory}
      />
    );
  }
  if (months.length === 0) return <LoyaltyNoRewardPoints />;
  return (
    <ScrollView testID="loyalty-history" {...scrollProps}>
      <HistoryColumn>
        <Text textAlign="center">{formatMessage({ id: 'viewYourPurchases' })}</Text>
        <HistoryLazyTableList months={months} {...visible} />
      </HistoryColumn>
    </ScrollView>
  );
}

function LoyaltyHistory() {
  const { loyaltyUserId, loading } = useLoyaltyUserId();
  if (loyaltyUserId) return <GuestHistory key={loyaltyUserId} loyaltyId={loyaltyUserId} />;
  return loading ? <HistorySkeleton /> : <LoyaltyNotEnrolled />;
}

/** The tab to which this address leads a guest who can't see the page. */
function useOtherPlace(): string | undefined {
  const hasProfile = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_PROFILE);
  const { isAuthenticated, loading } = useAuthContext();
  if (!hasProfile) return routes.rewardsHistory;
  return isAuthenticated || loading ? undefined : routes.rewardsProfile;
}

/** The points' history over the loyalty profile. */
export function LoyaltyHistoryModal() {
  const formatMessage = useFormatMessage();
  const isOpen = useAfterInteractions();
  const otherPlace = useOtherPlace();
  useLoyaltyUserState();
  if (otherPlace) return <Redirect href={otherPlace} />;
  return (
    <CardModal alwaysShowHeader headerText={formatMessage({ id: 'historyTitle' })}>
      {isOpen ? <LoyaltyHistory /> : <HistorySkeleton />}
    </CardModal>
  );
}
