import { useCartContext } from '@/pages/cart/context';
import { usePaymentContext } from '@/state/payment';
import { kindOf, type PaymentAccount, type PaymentKind } from '@/state/payment/payment-kinds';

import { useCheckoutContext } from '../state/context';

import type { RequestOutcome } from './outcome';
import { requestBraintreePayment } from './request-braintree-payment';
import { useFirstDataCardPayment } from './use-first-data-card-payment';
import { useRequestApplePayPayment } from './use-request-apple-pay-payment';
import { useRequestCashAppPayment } from './use-request-cash-app-payment';
import { useRequestGooglePayPayment } from './use-request-google-pay-payment';

/**
 * Asks the guest, or the card's processor, for what pays: this one order, or what the gift card lacks
 * for it. Gives nothing when what the guest's account holds pays it.
 */
export function useRequestPaymentDetails(
  method: PaymentAccount | undefined,
  { isForPrepaidReload = false } = {},
): () => Promise<RequestOutcome | undefined> {
  const { serverOrder } = useCartContext();
  const { paymentDetails } = usePaymentContext();
  const { billingCountry, totals, reloadAmount, isPaymentProcessor } = useCheckoutContext();
  const requestCard = useFirstDataCardPayment(paymentDetails.state);
  const requestGooglePay = useRequestGooglePayPayment({
    billingCountry,
    total: isForPrepaidReload ? reloadAmount : totals.grandTotal,
    isForPrepaidReload,
  });
  const requestApplePay = useRequestApplePayPayment({
    billingCountry,
    serverOrder,
    tip: totals.tipAmount,
    reloadAmount,
    isForPrepaidReload,
  });
  const requestCashApp = useRequestCashAppPayment({
    total: totals.grandTotal,
    tax: totals.taxCents,
  });

  const requests: Readonly<Record<PaymentKind, (() => Promise<RequestOutcome>) | undefined>> = {
    card: undefined,
    // The other processor has it encrypted by the form already.
    oneTimeCard: isPaymentProcessor.orbital ? async () => ({}) : requestCard,
    prepaid: undefined,
    cash: undefined,
    applePay: requestApplePay,
    googlePay: requestGooglePay,
    paypal: () => requestBraintreePayment('Paypal'),
    paypalAccount: undefined,
    venmo: () => requestBraintreePayment('Venmo'),
    cashApp: requestCashApp,
  };
  const kind = kindOf(method);
  return async () => (kind ? requests[kind]?.() : undefined);
}
