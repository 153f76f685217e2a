import { BackArrow } from '@/components/mobile-header/back-arrow';
import { Box, HStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useSafeArea } from '@/ruv/kit/hooks';
import { useFormatMessage } from '@/state/intl/format-message';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';

import { LanguageSection } from './language-section';

/** The account menu; so far it has the guest's language. */
export function AccountPage() {
  const formatMessage = useFormatMessage();
  const safeArea = useSafeArea({ safeAreaTop: true });
  useRumPageView('account', 'Account');
  return (
    <Box flex={1} bg="__legacyToken.background-default" style={safeArea}>
      <HStack p="$4" alignItems="center" space="$3">
        <BackArrow color="__legacyToken.text-default" />
        <Header mb="0">{formatMessage({ id: 'myAccount' })}</Header>
      </HStack>
      <LanguageSection />
    </Box>
  );
}
