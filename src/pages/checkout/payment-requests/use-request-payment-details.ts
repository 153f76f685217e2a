import { useCartContext } from '@/pages/cart/context';
import { confirmPress } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import { kindOf, type PaymentAccount, type PaymentKind } from '@/state/payment/payment-kinds';

import { useCheckoutContext } from '../state/context';

import type { RequestOutcome } from './outcome';
import { requestBraintreePayment } from './request-braintree-payment';
import { useFirstDataCardPayment } from './use-first-data-card-payment';
import { useRequestApplePayPayment } from './use-request-apple-pay-payment';
import { useRequestCashAppPayment } from './use-request-cash-app-payment';
import { useRequestGooglePayPayment } from './use-request-google-pay-payment';

/** However long the guest was in the wallet, they are here now. */
const inWallet = (ask: () => Promise<RequestOutcome>) => async () => {
  const outcome = await ask();
  confirmPress();
  return outcome;
};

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
    applePay: inWallet(requestApplePay),
    googlePay: inWallet(requestGooglePay),
    paypal: inWallet(() => requestBraintreePayment('Paypal')),
    paypalAccount: undefined,
    venmo: inWallet(() => requestBraintreePayment('Venmo')),
    cashApp: inWallet(requestCashApp),
  };
  const kind = kindOf(method);
  return async () => (kind ? requests[kind]?.() : undefined);
}
