import { router, useLocalSearchParams } from 'expo-router';

import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';
import { routes } from '@/utils/routing/routes';

/** Nobody delivers to the address: the guest may come by, or have it brought elsewhere. */
export function DeliveryUnavailable({ address, close }: { address: string; close: () => void }) {
  const formatMessage = useFormatMessage();
  const { redirectUrl } = useLocalSearchParams<{ redirectUrl?: string }>();
  useLogUserErrorMessage({
    message: 'delivery-unavailable-for-address',
    severity: LogUserErrorSeverity.Irrecoverable,
  });
  // The finder may lie beneath already, and leads back to where the guest came from.
  const orderPickup = () =>
    router.dismissTo({
      pathname: routes.storeLocator,
      params: redirectUrl ? { redirectUrl } : {},
    });
  return (
    <VStack
      testID="delivery-unavailable-for-address"
      role="alert"
      alignItems="center"
      gap="$4"
      px="$4"
      py="$8"
    >
      <Text textAlign="center" mb="$0">
        {formatMessage({ id: 'cannotDeliveryTo' })}
      </Text>
      <Header variant="headerThree" textAlign="center">
        {address}
      </Header>
      <ActionButton fullWidth onPress={orderPickup}>
        {formatMessage({ id: 'orderPickup' })}
      </ActionButton>
      <ActionButton
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        testID="use-different-address"
        onPress={close}
      >
        {formatMessage({ id: 'useDifferentAddress' })}
      </ActionButton>
    </VStack>
  );
}
