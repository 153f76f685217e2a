import { PaymentMethodIcon } from '@/features/payment/methods/method-icon';
import { useMethodTexts } from '@/features/payment/methods/use-method-texts';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import {
  isCreditCardPaymentMethod,
  shouldReVaultPaymentMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';

import { ChangeButton, WidgetText } from '../widget';

interface Props {
  method: PaymentAccount | undefined;
  testID: string;
  isDisabled?: boolean;
  onChange: () => void;
}

/** The method that pays, and the way to another one. */
export function SelectorSelection({ method, testID, isDisabled = false, onChange }: Props) {
  const formatMessage = useFormatMessage();
  const { isOrbital } = usePaymentContext();
  const getTexts = useMethodTexts();
  const { name, details } = method ? getTexts(method) : { name: '', details: [] };
  const isCard = isCreditCardPaymentMethod(method);
  const isInvalid = method && shouldReVaultPaymentMethod(method, isOrbital).isInvalid;
  return (
    <HStack alignItems="center" gap="$3" testID={testID}>
      <PaymentMethodIcon paymentMethod={method} bordered />
      <WidgetText>
        <Text bold testID={isCard ? 'payment-method-card' : undefined}>
          {name}
        </Text>
        {details.map((text, at) => (
          <Text
            key={text}
            variant="copyTwo"
            testID={isCard && at === 0 ? 'payment-method-alias' : undefined}
          >
            {text}
          </Text>
        ))}
        {isInvalid ? (
          <Text variant="copyTwo" color="token.text-error">
            {formatMessage({ id: 'unverifiedCard' })}
          </Text>
        ) : null}
      </WidgetText>
      <ChangeButton subject={name} disabled={isDisabled} onPress={onChange} />
    </HStack>
  );
}
