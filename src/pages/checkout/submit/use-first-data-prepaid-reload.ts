import { usePrepaidsPaymentMethods } from '@/features/payment/prepaid/use-prepaids-payment-methods';
import type { MessageId } from '@/state/intl/format-message';
import { isOrderPressOver, placement } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import { getBalance, getPaymentMethodId } from '@/state/payment/payment-kinds';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';

import { getFailureMessageId } from '../payment-requests/outcome';
import { useRequestPaymentDetails } from '../payment-requests/use-request-payment-details';
import { useCheckoutContext } from '../state/context';

/**
 * Loads what the gift card lacks for the order, which waits for it. A load that fails tells the guest
 * by itself; 'left' means that there is nothing to go on with.
 */
export function useFirstDataPrepaidReload(): () => Promise<
  'done' | 'left' | { messageId: MessageId }
> {
  const { billingCountry, totals, reloadAmount, showReloadPaymentMethods } = useCheckoutContext();
  const { checkoutPaymentMethod, reloadPrepaidCard } = usePaymentContext();
  const { selectedReloadPaymentMethod: payer } = usePrepaidsPaymentMethods();
  const requestDetails = useRequestPaymentDetails(payer, { isForPrepaidReload: true });

  return async () => {
    if (reloadAmount <= 0) return 'done';
    // Where gift cards are switched off, the page hasn't said that another card would be charged.
    if (!showReloadPaymentMethods) return { messageId: 'unableToReloadCardError' };
    if (!payer) return { messageId: 'invalidReloadError' };
    const details = await requestDetails();
    if (details === 'left') return 'left';
    if (details && 'failure' in details) {
      return { messageId: getFailureMessageId(details.failure) };
    }
    const balance = await reloadPrepaidCard({
      ...getCountryAndCurrencyCodes(billingCountry),
      cardType: payer.credit?.cardType ?? undefined,
      fundValue: reloadAmount,
      prepaidBalance: getBalance(checkoutPaymentMethod),
      prepaidFdAccountId: getPaymentMethodId(checkoutPaymentMethod),
      fdAccountId: getPaymentMethodId(payer),
      applePayDetails: details?.applePayDetails,
      googlePayDetails: details?.googlePayDetails,
    });
    if (balance === undefined) return 'left';
    placement.happen({ type: 'gift card loaded' });
    // The card was used elsewhere in the meantime.
    if (balance < totals.grandTotal) return { messageId: 'insufficientBalanceReloadAgain' };
    return isOrderPressOver() ? { messageId: 'giftCardLoadedTooLate' } : 'done';
  };
}
