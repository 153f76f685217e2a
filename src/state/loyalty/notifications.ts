import { router } from 'expo-router';
import { useRef, useState } from 'react';

import {
  useLoyaltyUserNotificationsLazyQuery,
  useMarkLoyaltyNotificationsAsReadMutation,
  type LoyaltyUserNotificationsQuery,
} from '@/generated/graphql-gateway';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

export type LoyaltyNotification = NonNullable<
  NonNullable<LoyaltyUserNotificationsQuery['loyaltyUserV2']>['notifications']
>[number];

/** The bonus points of challenges that are done. */
export interface ChallengeCompletedData {
  monthlyChallengePoints: number;
  profileChallengePoints: number;
}

const NONE: readonly LoyaltyNotification[] = [];

/** What the guest hasn't read yet of what loyalty has to tell. Screens ask for it. */
export function useLoyaltyUserNotifications({ loyaltyId }: { loyaltyId: string | undefined }) {
  const [loaded, setLoaded] = useState({ loyaltyId, notifications: NONE });
  const [runQuery, { loading: loadingNotifications }] = useLoyaltyUserNotificationsLazyQuery({
    fetchPolicy: 'network-only',
  });
  const [markAsRead, { loading: markAsReadLoading }] = useMarkLoyaltyNotificationsAsReadMutation();
  const [challengeCompletedModalData, setChallengeCompletedModalData] =
    useState<ChallengeCompletedData>({ monthlyChallengePoints: 0, profileChallengePoints: 0 });
  const newest = useRef(0);

  const fetchLoyaltyNotifications = useStableCallback(async (): Promise<void> => {
    if (!loyaltyId) return;
    newest.current += 1;
    const request = newest.current;
    const { data } = await runQuery({ variables: { loyaltyId, where: { wasRead: false } } });
    if (!data || request !== newest.current) return;
    setLoaded({ loyaltyId, notifications: data.loyaltyUserV2?.notifications ?? NONE });
  });

  const markLoyaltyNotificationsAsRead = useStableCallback(async (ids: string[]): Promise<void> => {
    if (ids.length === 0) return;
    try {
      await markAsRead({ variables: { input: { ids } } });
    } catch (error) {
      logger.warn({ error, message: 'Failed to mark notifications as read' });
    }
    await fetchLoyaltyNotifications();
  });

  const openChallengeCompletedModal = useStableCallback(
    ({
      monthlyChallengePoints = 0,
      profileChallengePoints = 0,
    }: Partial<ChallengeCompletedData>): void => {
      if (!monthlyChallengePoints && !profileChallengePoints) return;
      setChallengeCompletedModalData({ monthlyChallengePoints, profileChallengePoints });
      router.navigate(routes.loyaltyChallengeCompleted);
    },
  );

  return {
    /** Never those of the guest before. */
    loyaltyNotifications: loaded.loyaltyId === loyaltyId ? loaded.notifications : NONE,
    loadingNotifications,
    markAsReadLoading,
    challengeCompletedModalData,
    markLoyaltyNotificationsAsRead,
    fetchLoyaltyNotifications,
    openChallengeCompletedModal,
  };
}
