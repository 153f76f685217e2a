import { useCardFields } from '@/features/payment/card-form/card-settings';
import { getNonce } from '@/remote/card-processor/get-nonce';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { usePaymentContext } from '@/state/payment';
import type { PaymentValues } from '@/state/payment/card-values';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';

import type { RequestOutcome } from './outcome';

const FAILURE = { failure: paymentErrorType.firstDataCreditCardGeneric };

/** Has the processor take a card that pays this order only. */
export function useFirstDataCardPayment(paymentValues: PaymentValues | undefined) {
  const { getEncryptionDetails, transformPaymentValues } = usePaymentContext();
  const sendPostalCodeOnly = useFlag(LaunchDarklyFlag.SEND_POSTAL_CODE_ONLY_FOR_FIRST_DATA_PAYMENT);
  const paymentFieldVariations = useCardFields();

  return async (): Promise<RequestOutcome> => {
    if (!paymentValues) {
      logger.error({
        message: '[useFirstDataCardPayment][requestPayment] Missing payment values.',
        error: new Error('The payment values are missing'),
      });
      return FAILURE;
    }
    try {
      const encryptionDetails = await getEncryptionDetails();
      const fdNonce = await getNonce({
        credit: transformPaymentValues({ paymentValues, paymentFieldVariations }),
        encryptionDetails,
        sendPostalCodeOnly: Boolean(sendPostalCodeOnly),
      });
      return { fdAccessToken: encryptionDetails.fdAccessToken, fdNonce };
    } catch (error) {
      logger.error({
        message:
          '[useFirstDataCardPayment][requestPayment] Error occurred while processing First Data card payment.',
        error,
      });
      return FAILURE;
    }
  };
}
