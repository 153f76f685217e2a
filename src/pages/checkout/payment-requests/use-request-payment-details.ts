import { CurrentSelectedMethodType } from '@/state/payment/payment-kinds';

import { useCheckoutContext } from '../state/context';

import type { RequestOutcome } from './outcome';
import { requestBraintreePayment } from './request-braintree-payment';
import { useFirstDataCardPayment } from './use-first-data-card-payment';
import { useRequestApplePayPayment } from './use-request-apple-pay-payment';
import { useRequestCashAppPayment } from './use-request-cash-app-payment';
import { useRequestGooglePayPayment } from './use-request-google-pay-payment';

/**
 * Asks the guest, or the card's processor, for what pays this one order. Gives nothing when what the
 * guest's account holds pays it.
 */
export function useRequestPaymentDetails(): () => Promise<RequestOutcome | undefined> {
  const {
    billingCountry,
    totals,
    serverOrder,
    paymentValues,
    checkoutPaymentMethodId,
    isPaymentType,
    isPaymentProcessor,
  } = useCheckoutContext();
  const requestCard = useFirstDataCardPayment(paymentValues);
  const requestGooglePay = useRequestGooglePayPayment({ billingCountry, total: totals.grandTotal });
  const requestApplePay = useRequestApplePayPayment({
    billingCountry,
    serverOrder,
    tip: totals.tipAmount,
  });
  const requestCashApp = useRequestCashAppPayment({
    total: totals.grandTotal,
    tax: totals.taxCents,
  });

  return async () => {
    if (isPaymentType.paypal) return requestBraintreePayment('Paypal');
    if (isPaymentType.venmo) return requestBraintreePayment('Venmo');
    if (isPaymentType.googlePay) return requestGooglePay();
    if (isPaymentType.applePay) return requestApplePay();
    if (isPaymentType.cashApp) return requestCashApp();
    // A typed card pays only while it is the chosen one.
    if (checkoutPaymentMethodId !== CurrentSelectedMethodType.ADD_NEW_CARD) return undefined;
    // The other processor has it encrypted by the form already.
    return isPaymentProcessor.orbital ? {} : requestCard();
  };
}
