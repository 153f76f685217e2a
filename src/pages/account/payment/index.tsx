import { DrawerPage } from '@/components/drawer-page';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { MissingMethods } from '@/features/payment/methods/missing-methods';
import { PaymentMethodOption } from '@/features/payment/methods/payment-method-option';
import { AuthRequired } from '@/pages/auth/auth-required';
import { Box, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import {
  getPaymentMethodId,
  isCreditCardPaymentMethod,
  shouldReVaultPaymentMethod,
} from '@/state/payment/payment-kinds';
import { useKnownMethods } from '@/state/payment/use-known-methods';

import { AddMethodButtons } from './add-method-buttons';
import { useStoredMethods } from './use-stored-methods';
import { UserVerificationModal } from './user-verification-modal';

const Methods = VStack.withConfig({
  bg: 'white',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
  overflow: 'hidden',
});
const Divider = Box.withConfig({ borderTopWidth: 1, borderColor: 'token.border-color-default' });

/** Everything that the guest can pay with; a press makes it the default. */
function PaymentMethods() {
  const formatMessage = useFormatMessage();
  const { defaultPaymentMethodId, setDefaultPaymentMethodId, deletePaymentMethod, isOrbital } =
    usePaymentContext();
  const { methods, isLoading, haveFailed } = useStoredMethods();
  useKnownMethods();

  if (isLoading) return <LoadingAnimation />;
  if (haveFailed) return <MissingMethods />;
  if (methods.length === 0) {
    return (
      <Text textAlign="center" mt="$8">
        {formatMessage({ id: 'noPaymentMethodOnFile' })}
      </Text>
    );
  }
  return (
    <VStack>
      <Text variant="copyTwo" textAlign="right" textTransform="uppercase" mb="$1" mr="$10">
        {formatMessage({ id: 'accountDefault' })}
      </Text>
      <Methods role="radiogroup" aria-label={formatMessage({ id: 'paymentMethods' })}>
        {methods.map((method, at) => {
          const id = getPaymentMethodId(method);
          const row = (
            <PaymentMethodOption
              method={method}
              showDefault
              isDefaultPaymentMethod={id === defaultPaymentMethodId}
              onPress={(chosen) => void setDefaultPaymentMethodId(chosen)}
              // A gift card would go with its money, and wallets aren't stored here.
              deletePaymentMethod={
                isCreditCardPaymentMethod(method)
                  ? (removed) => void deletePaymentMethod(removed)
                  : undefined
              }
              revaultInformation={shouldReVaultPaymentMethod(method, isOrbital)}
            />
          );
          return at === 0 ? <Box key={id}>{row}</Box> : <Divider key={id}>{row}</Divider>;
        })}
      </Methods>
    </VStack>
  );
}

export function AccountPaymentPage() {
  const formatMessage = useFormatMessage();
  return (
    <AuthRequired>
      <DrawerPage
        headerText={formatMessage({ id: 'paymentMethods' })}
        footer={<AddMethodButtons />}
      >
        <PaymentMethods />
      </DrawerPage>
      <UserVerificationModal />
    </AuthRequired>
  );
}
