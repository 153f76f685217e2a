import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';

import DrawerPage from '@/components/drawer-page';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { Box } from '@/ruv/components/box';
import { ModalAuthScreen, ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { routes } from '@/utils/routing/routes';

import { showOffers } from '../leave';

import { BlockContainer } from './block-container';
import { EligibilityErrorModal } from './error-dialog';
import { MarquellFooter } from './footer';
import { MarquellHeader } from './header-bar';
import { getHeaderVersion } from './header-version';
import { MarquellLandingOffers } from './offers';
import { MarquellLandingHeader } from './picture-header';
import { MarquellMembership, MarquellTamselProgMember, MarquellTerms } from './sections';
import { MarquellWelcome, MarquellWelcomeBack } from './sheets';
import { useLinking } from './use-linking';
import { usePartnerPage } from './use-partner-page';

/** Which of the partner's links led here. */
enum LandingPageType {
  DISTRO = 'distro',
  OFFERS = 'offers',
}

/** Whoever signed in to connect is told how to go on, each time the account was loaded again. */
function useWelcome(isLinked: boolean) {
  const { user, isSessionLoading } = useAuthContext();
  const { loyaltyUser, loading } = useLoyaltyUser();
  const [isWanted, setIsWanted] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const isDue = isWanted && Boolean(user && loyaltyUser) && !isSessionLoading && !loading;
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the guest may close it until then
    if (isDue && !isLinked) setIsOpen(true);
  }, [isDue, isLinked]);
  return { isOpen, close: () => setIsOpen(false), want: () => setIsWanted(true) };
}

function useMembershipTitle(isMonthly: boolean) {
  const formatMessage = useFormatMessage();
  const { type = LandingPageType.DISTRO } = useLocalSearchParams<{ type?: string }>();
  if (type === LandingPageType.DISTRO) return undefined;
  return formatMessage({
    id: isMonthly ? 'dontHaveMarquellPlusAccountMonthly' : 'dontHaveMarquellPlusAccount',
  });
}

/** What the retail partner's members get, and the way to link their account with the guest's. */
export function MarquellLandingPage() {
  const { user, isAuthenticated, setModalAuthState } = useAuthContext();
  const { loading: isContentLoading } = useLoyaltyMarquell();
  const linking = useLinking();
  const { openPartnerPage, isTrial, isMonthly } = usePartnerPage();
  const { hasCode, isLinked, eligibility } = linking;
  const welcome = useWelcome(isLinked);
  const membershipTitle = useMembershipTitle(isMonthly);

  const connect = () => {
    linking.clearError();
    void openPartnerPage();
  };
  const signInToConnect = () =>
    setModalAuthState({
      screen: ModalAuthScreen.SIGN_IN,
      trigger: ModalAuthTrigger.Global,
      // An earlier sign-in may have left one.
      navigateOnSuccessRoute: undefined,
      onSignInSuccess: welcome.want,
    });
  const dismissError = () => {
    linking.clearError();
    router.navigate(routes.marquell);
  };

  return (
    <DrawerPage
      _headerOverride={<MarquellHeader />}
      footer={
        <MarquellFooter
          linking={linking}
          isLoading={linking.isLoading || isContentLoading}
          isAuthenticated={isAuthenticated}
          onConnect={connect}
          onSignInToConnect={signInToConnect}
          onRedeemOffers={showOffers}
        />
      }
    >
      <MarquellLandingHeader headerVersion={getHeaderVersion(isLinked, hasCode)} />
      {isContentLoading ? (
        <LoyaltyLoader />
      ) : (
        <>
          <MarquellLandingOffers isAlreadyLinked={isLinked} />
          <BlockContainer>
            {isTrial && !hasCode && !isLinked ? (
              <MarquellMembership title={membershipTitle} />
            ) : null}
            {!isAuthenticated || eligibility?.isExistingUser ? <MarquellTamselProgMember /> : null}
            <Box width="full" height="1px" mt="40px" mb="$4" bg="token.border-color-default" />
            <MarquellTerms />
          </BlockContainer>
        </>
      )}
      <MarquellWelcome
        // A guest who comes back from the partner has connected.
        isOpen={welcome.isOpen && !hasCode}
        onClose={welcome.close}
        onConfirm={connect}
      />
      <MarquellWelcomeBack linking={linking} />
      <EligibilityErrorModal
        errorCode={linking.error}
        user={user}
        eligibility={eligibility}
        onTryAgain={connect}
        onDismiss={dismissError}
      />
    </DrawerPage>
  );
}
