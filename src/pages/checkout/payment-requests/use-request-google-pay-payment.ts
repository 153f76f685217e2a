import { useGooglePay } from '@/features/payment/wallets/device-pay/use-google-pay';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import {
  getGooglePaymentsConfigs,
  TransactionType,
} from '@/utils/checkout/google-payments-configs';
import { getConfigValue } from '@/utils/environment';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';
import { logger } from '@/utils/logger';

import type { RequestOutcome } from './outcome';

interface Input {
  billingCountry?: string;
  /** What is to be paid, in cents: the order, or what the gift card lacks. */
  total: number;
  isForPrepaidReload?: boolean;
}

export function useRequestGooglePayPayment({
  billingCountry,
  total,
  isForPrepaidReload = false,
}: Input) {
  const { requestGooglePayPayment } = useGooglePay();

  return async (): Promise<RequestOutcome> => {
    const { countryCode, currencyCode } = getCountryAndCurrencyCodes(billingCountry);
    const googleConfig = getConfigValue({ key: 'google', defaultValue: undefined }) ?? {};
    try {
      const googlePayDetails = await requestGooglePayPayment({
        countryCode,
        currencyCode,
        total,
        ...getGooglePaymentsConfigs({
          transactionType: isForPrepaidReload ? TransactionType.PREPAID : TransactionType.PAYMENT,
          countryCode,
          googleConfig,
        }),
      });
      if (googlePayDetails) return { googlePayDetails };
      logger.warn('[useRequestGooglePayPayment][requestPayment] User left the Google Pay Flow.');
      return 'left';
    } catch (error) {
      logger.error({
        message:
          '[useRequestGooglePayPayment][requestPayment] Error occurred while requesting GooglePay payment.',
        error,
      });
      return { failure: paymentErrorType.googlePayGeneric };
    }
  };
}
