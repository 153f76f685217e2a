import { getPayPalNonce, getVenmoNonce } from '@/platform/payer-wallets';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import { getConfigValue } from '@/utils/environment';
import { logger } from '@/utils/logger';

import type { RequestOutcome } from './outcome';

/** PayPal and Venmo, which pay through the same service. */
export async function requestBraintreePayment(wallet: 'Paypal' | 'Venmo'): Promise<RequestOutcome> {
  const config = getConfigValue({ key: 'firstData', defaultValue: undefined });
  const getWalletNonce = wallet === 'Paypal' ? getPayPalNonce : getVenmoNonce;
  try {
    const answer = await getWalletNonce({
      authorization: config?.braintreeAuthorizationKey ?? '',
      billingAgreementDescription: config?.braintreeBillingAgreementDescription ?? '',
    });
    if (answer.error) throw new Error(answer.error);
    if (!answer.nonce) {
      if (!answer.deviceData && !answer.details) return 'left';
      throw new Error('There is no nonce in the answer');
    }
    const device = JSON.parse(answer.deviceData ?? '{}') as { correlation_id?: string };
    const details = {
      nonce: answer.nonce,
      deviceData: device.correlation_id ?? '',
      details: answer.details,
    };
    return wallet === 'Paypal' ? { paypalDetails: details } : { venmoDetails: details };
  } catch (error) {
    logger.error({
      message: `[useRequestBraintreePayment][requestPayment] Error occurred while requesting ${wallet} payment.`,
      error,
    });
    return { failure: paymentErrorType.genericError };
  }
}
