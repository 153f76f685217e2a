import { DeliveryCancellationPolicy } from '@/components/checkout/delivery-fees/cancellation-policy';
import { getNativePaymentDisclaimer } from '@/components/checkout/placement-outcome/failure-texts';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCheckoutContext } from './state/context';

/** What holds for every order, and why nothing may be there to pay with. */
export function Disclaimers() {
  const formatMessage = useFormatMessage();
  const { checkoutPaymentMethod, canUseApplePay, canUseGooglePay, isLoadingPaymentMethods } =
    useCheckoutContext();
  const isUnpaid = !checkoutPaymentMethod && !isLoadingPaymentMethods;
  const warning =
    isUnpaid && getNativePaymentDisclaimer(canUseApplePay, canUseGooglePay, formatMessage);
  return (
    <>
      {warning ? (
        <HStack gap="$2">
          <Icon testID="error-icon" variant="error" size="4" aria-hidden />
          <Text variant="copyTwo" flex={1}>
            {warning}
          </Text>
        </HStack>
      ) : null}
      <DeliveryCancellationPolicy />
    </>
  );
}
