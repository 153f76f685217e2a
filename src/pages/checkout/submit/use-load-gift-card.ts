import type { MessageId } from '@/state/intl/format-message';
import { reloadPrepaid } from '@/state/order/placement/prepaid-reload';
import { usePaymentContext } from '@/state/payment';
import { isGooglePay } from '@/state/payment/payment-kinds';

import { getFailureMessageId } from '../payment-requests/outcome';
import { useRequestApplePayPayment } from '../payment-requests/use-request-apple-pay-payment';
import { useRequestGooglePayPayment } from '../payment-requests/use-request-google-pay-payment';
import { useCheckoutContext } from '../state/context';

/** Loads what the gift card lacks for the order. Anything but 'done' ends the press. */
export function useLoadGiftCard(): () => Promise<'done' | 'left' | { messageId: MessageId }> {
  const { billingCountry, serverOrder, totals, reloadAmount, checkoutPaymentMethod } =
    useCheckoutContext();
  const { prepaidReloadPaymentMethodId, reloadPrepaidCard } = usePaymentContext();
  const reload = { billingCountry, isForPrepaidReload: true };
  const requestGooglePay = useRequestGooglePayPayment({ ...reload, total: reloadAmount });
  const requestApplePay = useRequestApplePayPayment({
    ...reload,
    serverOrder,
    tip: 0,
    reloadAmount,
  });

  return async () => {
    let messageId: MessageId | undefined;
    const requestWalletDetails = async () => {
      const isGoogle = isGooglePay(prepaidReloadPaymentMethodId);
      const outcome = await (isGoogle ? requestGooglePay() : requestApplePay());
      if (outcome === 'left') return undefined;
      if (!('failure' in outcome)) return outcome.googlePayDetails ?? outcome.applePayDetails;
      messageId = getFailureMessageId(outcome.failure);
      return undefined;
    };
    const loaded = await reloadPrepaid({
      sumDue: totals.grandTotal,
      reloadAmount,
      checkoutPaymentMethod,
      prepaidReloadPaymentMethodId,
      billingCountry,
      requestWalletDetails,
      reloadPrepaidCard,
    });
    return messageId ? { messageId } : loaded;
  };
}
