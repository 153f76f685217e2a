import { reloadPrepaid } from '@/state/order/placement/prepaid-reload';
import { usePaymentContext } from '@/state/payment';
import { isGooglePay } from '@/state/payment/payment-kinds';

import { useRequestApplePayPayment } from '../payment-requests/use-request-apple-pay-payment';
import { useRequestGooglePayPayment } from '../payment-requests/use-request-google-pay-payment';
import { useCheckoutContext } from '../state/context';

/** Loads what the gift card lacks for the order. 'left': there is nothing to pay with. */
export function useLoadGiftCard(): () => Promise<'done' | 'left'> {
  const { billingCountry, serverOrder, reloadAmount, checkoutPaymentMethod } = useCheckoutContext();
  const { prepaidReloadPaymentMethodId, reloadPrepaidCard } = usePaymentContext();
  const reload = { billingCountry, isForPrepaidReload: true };
  const requestGooglePay = useRequestGooglePayPayment({ ...reload, total: reloadAmount });
  const requestApplePay = useRequestApplePayPayment({
    ...reload,
    serverOrder,
    tip: 0,
    reloadAmount,
  });

  const requestWalletDetails = async () => {
    const isGoogle = isGooglePay(prepaidReloadPaymentMethodId);
    const outcome = await (isGoogle ? requestGooglePay() : requestApplePay());
    if (outcome === 'left' || 'failure' in outcome) return undefined;
    return outcome.googlePayDetails ?? outcome.applePayDetails;
  };

  return () =>
    reloadPrepaid({
      reloadAmount,
      checkoutPaymentMethod,
      prepaidReloadPaymentMethodId,
      billingCountry,
      requestWalletDetails,
      reloadPrepaidCard,
    });
}
