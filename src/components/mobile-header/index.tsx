import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CenteredRowContainer } from '@/components/centered-row-container';
import { Logo } from '@/components/logo';
import { ServiceModeBar } from '@/components/service-mode-bar';
import { View } from '@/ruv/components/box';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useAuthContext } from '@/state/auth';
import { useAuthFlow } from '@/state/auth/use-auth-flow';
import { useContentCardsNotificationsExperiment } from '@/state/experiments/use-content-cards-notifications-experiment';
import { useFormatMessage } from '@/state/intl/format-message';
import { useNetworkContext } from '@/state/network';
import { routes } from '@/utils/routing/routes';

import { CartButton } from './cart-button';
import { HamburgerButton } from './hamburger-button';
import { HeaderLoyaltyPointsButton } from './loyalty-points-button';
import { NoNetworkHeader } from './no-network-header';
import { NotificationsButton } from './notifications-button';
import { SignupMobileHeader } from './signup-mobile-header';
import {
  Header,
  LinkNoDecoration,
  MenuButtonContainer,
  NO_NETWORK_BACKGROUND_COLOR,
  StyledCenterSpacer,
  StyledLogo,
  StyledRightSpacer,
} from './styles';

interface StandardMobileHeaderProps {
  /** Without the notification of the order's service mode. */
  hideTsm?: boolean;
}

function MobileHeader({ hideTsm = false }: StandardMobileHeaderProps) {
  const formatMessage = useFormatMessage();
  const { isNewsFeedEnabled } = useContentCardsNotificationsExperiment();
  const isMobile = useIsMobileBreakpoint();
  const { isNetworkConnected, isInternetReachable } = useNetworkContext();
  const { modalAuthIsOpen } = useAuthContext();
  const { isInAuthFlow } = useAuthFlow();
  const { top } = useSafeAreaInsets();

  if (!modalAuthIsOpen && isInAuthFlow) return <SignupMobileHeader />;
  const isOffline = !isNetworkConnected || !isInternetReachable;
  return (
    <View
      collapsable={false}
      testID="mobile-header"
      role="navigation"
      aria-label={formatMessage({ id: 'primaryNavLinks' })}
      style={{ paddingTop: top }}
      bg={isOffline && isMobile ? NO_NETWORK_BACKGROUND_COLOR : 'token.background-hero-light'}
    >
      {isOffline ? <NoNetworkHeader /> : null}
      <CenteredRowContainer standardPadding>
        <Header>
          <MenuButtonContainer>
            <HamburgerButton />
          </MenuButtonContainer>
          <StyledCenterSpacer>
            <LinkNoDecoration to={routes.base} alignSelf="flex-start" ml={isMobile ? '$8' : 'auto'}>
              <StyledLogo testID="mobile-header-logo">
                <Logo width={130} height={40} preserveAspectRatio="xMinYMid" />
              </StyledLogo>
            </LinkNoDecoration>
          </StyledCenterSpacer>
          <StyledRightSpacer>
            <HeaderLoyaltyPointsButton />
            {isNewsFeedEnabled ? <NotificationsButton /> : null}
            <CartButton />
          </StyledRightSpacer>
        </Header>
      </CenteredRowContainer>
      <ServiceModeBar hideTsm={hideTsm} />
    </View>
  );
}

/** The bar at the top of the tabs: account, home, points, news. */
export const StandardMobileHeader = memo(MobileHeader);
