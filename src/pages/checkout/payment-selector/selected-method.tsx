import { PaymentMethodIcon } from '@/features/payment/methods/method-icon';
import { useMethodTexts } from '@/features/payment/methods/use-method-texts';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import type { PaymentAccount } from '@/state/payment/payment-kinds';

interface Props {
  method: PaymentAccount | undefined;
  testID: string;
  isDisabled?: boolean;
  onChange: () => void;
}

/** The method that pays, and the way to another one. */
export function SelectedMethod({ method, testID, isDisabled = false, onChange }: Props) {
  const formatMessage = useFormatMessage();
  const getTexts = useMethodTexts();
  const { name, details } = method ? getTexts(method) : { name: '', details: [] };
  return (
    <HStack alignItems="center" gap="$3">
      <PaymentMethodIcon paymentMethod={method} bordered />
      <VStack flex={1}>
        <Header variant="headerThree" mb="$0">
          {name}
        </Header>
        {details.map((text) => (
          <Text key={text} variant="copyTwo">
            {text}
          </Text>
        ))}
      </VStack>
      <ActionButton
        testID={testID}
        aria-label={`${formatMessage({ id: 'change' })}: ${name}`}
        size={ActionButtonSizes.SMALL}
        variant={ActionButtonVariants.OUTLINE}
        disabled={isDisabled}
        onPress={onChange}
      >
        {formatMessage({ id: 'change' })}
      </ActionButton>
    </HStack>
  );
}
