import type { MessageId } from '@/state/intl/format-message';
import {
  getBalance,
  getPaymentMethodId,
  isApplePay,
  isGooglePay,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import type { ReloadRequest } from '@/state/payment/value';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';

interface PrepaidReload {
  /** What the guest has to pay, in cents. */
  sumDue: number;
  /** What the gift card lacks for the order, in cents. */
  reloadAmount: number;
  /** The gift card. */
  checkoutPaymentMethod: PaymentAccount | null | undefined;
  /** Who pays for it. */
  prepaidReloadPaymentMethodId: string | null | undefined;
  billingCountry: string;
  /** Opens the wallet that pays for it; nothing when the guest closes it. */
  requestWalletDetails: () => Promise<unknown>;
  reloadPrepaidCard: (request: ReloadRequest) => Promise<number | undefined>;
}

/**
 * Loads the gift card that pays for an order. The order waits for it, also when a wallet pays. A load
 * that fails tells the guest by itself; 'left' means that there is nothing to go on with.
 */
export async function reloadPrepaid({
  sumDue,
  reloadAmount,
  checkoutPaymentMethod,
  prepaidReloadPaymentMethodId: payer,
  billingCountry,
  requestWalletDetails,
  reloadPrepaidCard,
}: PrepaidReload): Promise<'done' | 'left' | { messageId: MessageId }> {
  if (reloadAmount <= 0) return 'done';
  const isWallet = isApplePay(payer) || isGooglePay(payer);
  const details = isWallet ? await requestWalletDetails() : undefined;
  if (isWallet && !details) return 'left';
  const balance = await reloadPrepaidCard({
    countryCode: getCountryAndCurrencyCodes(billingCountry).countryCode,
    fundValue: reloadAmount,
    prepaidBalance: getBalance(checkoutPaymentMethod),
    prepaidFdAccountId: getPaymentMethodId(checkoutPaymentMethod),
    fdAccountId: payer ?? '',
    applePayDetails: isApplePay(payer) ? details : undefined,
    googlePayDetails: isGooglePay(payer) ? details : undefined,
  });
  if (balance === undefined) return 'left';
  // The card was used elsewhere in the meantime.
  return balance < sumDue ? { messageId: 'insufficientBalanceReloadAgain' } : 'done';
}
