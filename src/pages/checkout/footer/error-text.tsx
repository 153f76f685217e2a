import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

import { useCheckoutContext } from '../state/context';
import { useCheckoutValidation } from '../validation';

export const FooterError = Text.withConfig({
  variant: 'copyTwo',
  color: primitive.zu.$alertRed,
  textAlign: 'center',
});

/** Why the button is off. */
export function ErrorText({ testID = 'checkout-error-text' }: { testID?: string }) {
  const { isCheckoutLoading } = useCheckoutContext();
  const errors = useCheckoutValidation()
    .validate()
    .filter(({ placement }) => placement === 'footer');
  if (isCheckoutLoading || errors.length === 0) return null;
  return (
    <VStack testID={testID} mb="$2">
      {errors.map(({ message }) => (
        <FooterError key={message}>{errors.length > 1 ? `• ${message}` : message}</FooterError>
      ))}
    </VStack>
  );
}
