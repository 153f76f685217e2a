import { Box } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useSafeArea } from '@/ruv/kit/hooks';
import { useFormatMessage } from '@/state/intl/format-message';

import { LanguageSection } from './language-section';

/** The account menu; so far it has the guest's language. */
export function AccountPage() {
  const formatMessage = useFormatMessage();
  const safeArea = useSafeArea({ safeAreaTop: true });
  return (
    <Box flex={1} bg="__legacyToken.background-default" style={safeArea}>
      <Header p="$4">{formatMessage({ id: 'myAccount' })}</Header>
      <LanguageSection />
    </Box>
  );
}
