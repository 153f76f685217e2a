import { useState } from 'react';

import { googlePay } from '@/platform/device-pay/google-pay';
import { DISMISSED_MESSAGE } from '@/platform/device-pay/types';
import { useFormatMessage } from '@/state/intl/format-message';
import { googlePayCardDetails } from '@/state/payment/payment-kinds';
import { fullBrandName } from '@/utils/environment';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { toGooglePayRecord, type GooglePayRecord } from './wallet-record';

interface GooglePayOptions {
  countryCode: string;
  currencyCode: string;
  /** In cents. */
  total: number;
  gateway: string;
  gatewayMerchantId: string;
}

interface Callbacks {
  /** Called with nothing when the guest left. */
  onCompleted?: (record?: GooglePayRecord) => void;
  onError?: (error: unknown) => void;
}

/** Asks the guest to pay with Google Pay. */
export function useGooglePay({ onCompleted, onError }: Callbacks = {}) {
  const formatMessage = useFormatMessage();
  const [requestingPayment, setRequestingPayment] = useState(false);

  /** Gives what pays, or nothing when the guest left. */
  const requestGooglePayPayment = useStableCallback(
    async ({ total, ...options }: GooglePayOptions): Promise<GooglePayRecord | undefined> => {
      setRequestingPayment(true);
      try {
        const answer = await googlePay.makePaymentRequest({
          ...options,
          total: String(total / 100),
          itemLabel: formatMessage({ id: 'reloadCard' }),
          payeeName: String(fullBrandName()),
        });
        const record = toGooglePayRecord(answer, options.countryCode);
        onCompleted?.(record);
        return record;
      } catch (error) {
        if ((error as Error).message === DISMISSED_MESSAGE) {
          onCompleted?.();
          return undefined;
        }
        onError?.(error);
        logger.error({
          message: 'Device Google Payment Failed',
          error: error instanceof Error ? error.message : String(error),
        });
        throw error;
      } finally {
        setRequestingPayment(false);
      }
    },
  );
  return { requestGooglePayPayment, requestingPayment, googlePayCardDetails };
}
