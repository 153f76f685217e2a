import { router } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardModalHeader } from '@/components/card-modal/header';
import { CenteredRowContainer } from '@/components/centered-row-container';
import { StandardMobileHeader } from '@/components/mobile-header';
import { DeliveryFeesStripe } from '@/components/product/delivery-fees-stripe/delivery-fees-stripe';
import { Box } from '@/ruv/components/box';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { routes } from '@/utils/routing/routes';

interface MenuHeaderNavigationProps {
  /** Empty while it loads. */
  title?: string;
  headerBackgroundColorOverride?: string;
}

/** A page that a link opened has the menu beneath it. */
function goBackToMenu() {
  if (router.canGoBack()) router.back();
  else router.replace(routes.menu);
}

/** The section's name and the way back. */
export function MenuHeaderNavigation({
  title = '',
  headerBackgroundColorOverride,
}: MenuHeaderNavigationProps) {
  const { top } = useSafeAreaInsets();
  const isDesktop = useIsDesktopBreakpoint();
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
