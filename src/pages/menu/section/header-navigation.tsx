import { router, useRoute } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardModalHeader } from '@/components/card-modal/header';
import { CenteredRowContainer } from '@/components/centered-row-container';
import { StandardMobileHeader } from '@/components/mobile-header';
import { DeliveryFeesStripe } from '@/components/product/delivery-fees-stripe/delivery-fees-stripe';
import { useHardwareBack } from '@/platform/hardware-back';
import { Box } from '@/ruv/components/box';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { routes } from '@/utils/routing/routes';

interface MenuHeaderNavigationProps {
  /** Empty while it loads. */
  title?: string;
  headerBackgroundColorOverride?: string;
}

/** Beneath a page that a link opened lies the home page, which the guest didn't come from. */
function useGoBackToMenu() {
  // Only a link leaves its path on the route.
  const isOpenedByLink = Boolean(useRoute().path);
  return () => {
    if (isOpenedByLink || !router.canGoBack()) router.dismissTo(routes.menu);
    else router.back();
  };
}

/** The section's name and the way back. */
export function MenuHeaderNavigation({
  title = '',
  headerBackgroundColorOverride,
}: MenuHeaderNavigationProps) {
  const { top } = useSafeAreaInsets();
  const isDesktop = useIsDesktopBreakpoint();
  const goBackToMenu = useGoBackToMenu();
  useHardwareBack(goBackToMenu);
  return (
    <>
      {isDesktop ? (
        <StandardMobileHeader />
      ) : (
        <Box
          height={`${top || primitive.spacing.$4}px`}
          bg={headerBackgroundColorOverride as 'white'}
        />
      )}
      <CenteredRowContainer>
        <CardModalHeader
          isFullScreen
          headerText={title}
          dismissType="back"
          isLoading={!title}
          onDismiss={goBackToMenu}
          backgroundColorOverride={headerBackgroundColorOverride}
        />
      </CenteredRowContainer>
      <DeliveryFeesStripe />
    </>
  );
}
