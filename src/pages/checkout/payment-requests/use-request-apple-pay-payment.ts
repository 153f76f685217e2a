import { useRef } from 'react';

import {
  useApplePay,
  type ApplePayOutcome,
} from '@/features/payment/wallets/device-pay/use-apple-pay';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import { createDeferred, type Deferred } from '@/utils/deferred';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';
import { logger } from '@/utils/logger';

import type { RequestOutcome } from './outcome';

interface Input {
  billingCountry?: string;
  serverOrder: OrderFragment | undefined;
  /** In cents. */
  tip: number;
  /** What the gift card lacks, in cents. */
  reloadAmount?: number;
  isForPrepaidReload?: boolean;
}

const FAILURE = { failure: paymentErrorType.applePayGeneric };

export function useRequestApplePayPayment({
  billingCountry,
  serverOrder,
  tip,
  reloadAmount = 0,
  isForPrepaidReload = false,
}: Input) {
  const answer = useRef<Deferred<ApplePayOutcome> | undefined>(undefined);
  const { canUseApplePay, requestApplePayPayment, formatApplePayCartPayload } = useApplePay({
    tipAmount: tip,
    prepaid: isForPrepaidReload,
    serverOrder,
    handleApplePay: (outcome) => answer.current?.resolve(outcome),
  });

  return async (): Promise<RequestOutcome> => {
    const request = isForPrepaidReload
      ? { ...getCountryAndCurrencyCodes(billingCountry), total: reloadAmount }
      : formatApplePayCartPayload();
    if (!canUseApplePay || !request) {
      logger.error({
        message:
          '[useRequestApplePayPayment][requestPayment] Apple Pay params could not be generated.',
        isForPrepaidReload,
        reloadAmount,
        billingCountry,
        tip,
        tovarOrderId: serverOrder?.tovarOrderId,
      });
      return FAILURE;
    }
    try {
      answer.current = createDeferred<ApplePayOutcome>();
      requestApplePayPayment(request);
      const { data, error } = await answer.current.promise;
      if (data) return { applePayDetails: data };
      return error ? FAILURE : 'left';
    } catch (error) {
      logger.error({
        message:
          '[useRequestApplePayPayment][requestPayment] Error occurred while requesting Apple Pay payment.',
        error,
      });
      return FAILURE;
    }
  };
}
