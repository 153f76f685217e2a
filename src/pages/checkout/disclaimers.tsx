import { DeliveryCancellationPolicy } from '@/components/checkout/delivery-fees/cancellation-policy';
import { getNativePaymentDisclaimer } from '@/components/checkout/placement-outcome/failure-texts';
import { WarningMessage } from '@/components/checkout/warning-message';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';

import { useCheckoutContext } from './state/context';

/** Why nothing may be there to pay with. */
export function PaymentWarning() {
  const formatMessage = useFormatMessage();
  const { isLoadingPaymentMethods } = useCheckoutContext();
  const { checkoutPaymentMethod, canUseApplePay, canUseGooglePay } = usePaymentContext();
  const isUnpaid = !checkoutPaymentMethod && !isLoadingPaymentMethods;
  const warning =
    isUnpaid && getNativePaymentDisclaimer(canUseApplePay, canUseGooglePay, formatMessage);
  return warning ? <WarningMessage message={warning} /> : null;
}

export const Disclaimers = () => (
  <>
    <PaymentWarning />
    <DeliveryCancellationPolicy />
  </>
);
