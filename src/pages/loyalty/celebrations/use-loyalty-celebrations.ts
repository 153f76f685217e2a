import { router, useIsFocused, useSegments } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { toaster } from '@/components/toaster';
import { LoyaltyCmsType } from '@/generated/graphql-gateway/enums';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import type { AllowedCelebrationTypes } from '@/state/loyalty/incentives';
import { useLoyaltyQuestQuery } from '@/state/loyalty/quests';
import { usePrevious } from '@/utils/hooks/use-previous';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import { findCelebration, type Celebration } from './find-celebration';

interface Options {
  allowedCelebrationTypes: readonly AllowedCelebrationTypes[];
  disableCelebrations?: boolean;
  onBadgeCelebration?: () => void;
}

/** Greets a guest with what they have newly achieved: one thing for each visit of the screen. */
export function useLoyaltyCelebrations({
  allowedCelebrationTypes: allowed,
  disableCelebrations = false,
  onBadgeCelebration,
}: Options) {
  const formatMessage = useFormatMessage();
  const isFocused = useIsFocused();
  const {
    loyaltyUserId: loyaltyId,
    loyaltyNotifications: notifications,
    loadingNotifications,
    fetchLoyaltyNotifications,
    markLoyaltyNotificationsAsRead,
    openChallengeCompletedModal,
  } = useLoyaltyContext();
  const profile = useLoyaltyQuestQuery({ loyaltyId, cmsType: LoyaltyCmsType.USER_JOURNEY });
  const monthly = useLoyaltyQuestQuery({ loyaltyId });
  /** This visit has had its greeting, or gets none. */
  const isChecked = useRef(false);
  const segmentsBefore = usePrevious<readonly string[]>(useSegments());

  const beginVisit = useEffectEvent(() => {
    // A guest who comes back from a page that lay over this one has been greeted.
    isChecked.current = segmentsBefore?.includes('(modals)') ?? false;
    void fetchLoyaltyNotifications();
  });
  // A link may open the screen before it is known who the guest is.
  const isOpen = isFocused && !disableCelebrations && loyaltyId !== undefined;
  useEffect(() => {
    if (isOpen) beginVisit();
  }, [isOpen]);

  const show = (celebration: Celebration): void => {
    switch (celebration.kind) {
      case 'challenge':
        openChallengeCompletedModal(celebration);
        break;
      case 'badge':
        router.navigate(`${routes.badgeDetail(celebration.badgeId)}?justEarned=true`);
        onBadgeCelebration?.();
        break;
      case 'progress': {
        const { points, isStart } = celebration;
        if (points <= 0) return;
        toaster.celebrationToast({
          title: formatMessage({
            id: isStart ? 'profileCompletionStarted' : 'profileCompletionUpdated',
          }),
          message: formatMessage({ id: 'mirelsEarnedKeepGoing' }, { mirels: points }),
          points,
        });
      }
    }
  };

  const isLoading = loadingNotifications || profile.loadingQuests || monthly.loadingQuests;
  const greet = useEffectEvent(() => {
    if (isChecked.current) return;
    const celebration = findCelebration({
      notifications,
      allowed,
      profileChallenge: profile.quest,
      monthlyChallenge: monthly.quest,
    });
    // Those at hand may be of the last visit, and the newest still on their way.
    if (!celebration) return;
    isChecked.current = true;
    show(celebration);
    void markLoyaltyNotificationsAsRead(celebration.ids);
  });
  const count = notifications.length;
  useEffect(() => {
    if (isOpen && !isLoading && count > 0) greet();
  }, [isOpen, isLoading, count]);

  return {
    /** Looks again within the same visit. */
    recheckCelebrations: useStableCallback(async (): Promise<void> => {
      if (disableCelebrations) return;
      isChecked.current = false;
      await fetchLoyaltyNotifications();
    }),
  };
}
