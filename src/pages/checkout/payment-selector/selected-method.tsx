import { PaymentMethodIcon } from '@/features/payment/methods/method-icon';
import { useMethodTexts } from '@/features/payment/methods/use-method-texts';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import type { PaymentAccount } from '@/state/payment/payment-kinds';

import { ChangeButton, WidgetText } from '../widget';

interface Props {
  method: PaymentAccount | undefined;
  testID: string;
  isDisabled?: boolean;
  onChange: () => void;
}

/** The method that pays, and the way to another one. */
export function SelectedMethod({ method, testID, isDisabled = false, onChange }: Props) {
  const getTexts = useMethodTexts();
  const { name, details } = method ? getTexts(method) : { name: '', details: [] };
  return (
    <HStack alignItems="center" gap="$3" testID={testID}>
      <PaymentMethodIcon paymentMethod={method} bordered />
      <WidgetText>
        <Text bold>{name}</Text>
        {details.map((text) => (
          <Text key={text} variant="copyTwo">
            {text}
          </Text>
        ))}
      </WidgetText>
      <ChangeButton subject={name} disabled={isDisabled} onPress={onChange} />
    </HStack>
  );
}
