import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { RunningExperiments, useExperiments } from '@/state/experiments';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';
import { useLinkOnce } from '@/utils/routing/use-link-once';
import { useOpenPageParams } from '@/utils/routing/use-route';

import { BadgeText, BellIcon, StyledNotificationButton, UnreadNotificationBadge } from './styles';
import { Box } from '@/ruv/components/box';

const MOST_SHOWN = 9;
const openInbox = () => router.navigate(routes.notificationInbox);

/** The bell, with the number of news that wait. */
export function NotificationsButton() {
  const formatMessage = useFormatMessage();
  const { logExposure } = useExperiments();
  const { news } = useOpenPageParams<{ news: string }>();
  const unread = useAppSelector(selectors.loyalty.selectUnreadContentCards);

  const countBell = useEffectEvent(() => logExposure(RunningExperiments.NotificationCenterTest));
  useEffect(() => countBell(), []);
  useLinkOnce(useIsFocused() && news === 'true', openInbox);

  return (
    <StyledNotificationButton
      testID="app-header-notification-cta"
      aria-label={formatMessage({ id: 'news' })}
      keepIconSize
      startIcon={<BellIcon />}
      onPress={openInbox}
    >
      {unread > 0 ? (
        <Box>
          <UnreadNotificationBadge>
            <BadgeText>{unread > MOST_SHOWN ? `${MOST_SHOWN}+` : String(unread)}</BadgeText>
          </UnreadNotificationBadge>
        </Box>
      ) : null}
    </StyledNotificationButton>
  );
}
