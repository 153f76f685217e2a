import { router, useIsFocused, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { RunningExperiments, useExperiments } from '@/state/experiments';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';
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
  const pathname = usePathname();
  const isFocused = useIsFocused();
  const hasFollowed = useRef(false);
  const followLink = useEffectEvent(() => {
    // The parameter is there again when the guest comes back from the inbox: once is enough.
    if (!isFocused || pathname === routes.notificationInbox) return;
    const isWanted = news === 'true';
    if (isWanted && !hasFollowed.current) openInbox();
    hasFollowed.current = isWanted;
  });
  // On the way to another tab, its header has the focus before the parameters are those of that tab. A
  // timer would leave the rewards time to ask for a sign-in, over the news.
  useEffect(() => queueMicrotask(() => followLink()), [news]);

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
