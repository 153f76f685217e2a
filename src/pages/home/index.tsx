import { memo, useEffect } from 'react';

import { PageAnnouncer } from '@/components/common/page-announcer';
import { PromoMessageRibbon } from '@/components/loyalty/promo-message-ribbon';
import { Box } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAuthFlow } from '@/state/auth/use-auth-flow';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { logMeasurement, Measures, PerformanceMarks, setMark } from '@/utils/performance/marks';

import { useFeatureHomePage } from './page-data/use-feature-home-page';
import { HomePageView } from './sections';

function HomePage() {
  const { featureHomePageLoading, featureHomePage, retry } = useFeatureHomePage();
  useEffect(() => {
    if (featureHomePageLoading) return;
    setMark(PerformanceMarks.MAIN_MENU_LOADING_FINISHED);
    logMeasurement(
      Measures.MENU_LOADING,
      PerformanceMarks.APP_MODULE_START,
      PerformanceMarks.MAIN_MENU_LOADING_FINISHED,
    );
  }, [featureHomePageLoading]);
  return (
    <HomePageView
      isLoading={featureHomePageLoading}
      featureHomePage={featureHomePage}
      onRetry={retry}
    />
  );
}

export const Home = memo(function Home() {
  const formatMessage = useFormatMessage();
  return (
    <>
      <HomePage />
      {/* Over the page: it comes late, and must not push it down. */}
      <Box position="absolute" top="$0" left="$0" right="$0">
        <PromoMessageRibbon />
      </Box>
      <PageAnnouncer pageTitle={formatMessage({ id: 'homepage' })} />
    </>
  );
});

/** The first tab. */
export function HomeScreen() {
  const formatMessage = useFormatMessage();
  const { triggerSignInAccessibility } = useAuthFlow();
  useLoyaltyUserState();
  const announcement = triggerSignInAccessibility && {
    accessibilityRole: 'alert' as const,
    'aria-label': formatMessage({ id: 'visuallyHiddenSignInSuccess' }),
  };
  return (
    <Box flex={1} bg={primitive.zu.$mayoEggWhite} testID="homepage" {...announcement}>
      <Home />
    </Box>
  );
}
