import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';

/** The guest's cards couldn't be had, maybe because nobody knows whose they are. */
export function MissingMethods() {
  const formatMessage = useFormatMessage();
  const { user, askForUserAgain } = useAuthContext();
  const { getPaymentMethods } = usePaymentContext();
  return (
    <VStack p="$4" gap="$4" alignItems="center">
      <Text textAlign="center">{formatMessage({ id: 'paymentLoadingError' })}</Text>
      <ActionButton
        variant={ActionButtonVariants.OUTLINE}
        onPress={() => (user ? void getPaymentMethods() : askForUserAgain())}
      >
        {formatMessage({ id: 'tryAgain' })}
      </ActionButton>
    </VStack>
  );
}
