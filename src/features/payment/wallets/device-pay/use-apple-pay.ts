import { useEffect, useRef, useState } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway';
import { applePay } from '@/platform/device-pay/apple-pay';
import type { ApplePayAuthorization, Subscription } from '@/platform/device-pay/types';
import { useAuthContext } from '@/state/auth';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { applePayCardDetails } from '@/state/payment/payment-kinds';
import { fullBrandName, getConfigValue } from '@/utils/environment';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { useFormatApplePayCartPayload, type ApplePayCartPayload } from './apple-pay-payload';
import { toApplePayRecord, type ApplePayRecord } from './wallet-record';

/** Empty when the guest left. */
export interface ApplePayOutcome {
  data?: ApplePayRecord;
  error?: string;
}

interface Input {
  /** It is to load the gift card. */
  prepaid?: boolean;
  tipAmount: number;
  serverOrder: OrderFragment | null | undefined;
  handleApplePay: (outcome: ApplePayOutcome) => void;
}

type Request = Pick<ApplePayCartPayload, 'countryCode' | 'currencyCode' | 'total'> &
  Partial<ApplePayCartPayload>;

function readAuthorization(
  { paymentData, billingInformation, ...names }: ApplePayAuthorization['data'],
  options: { country: string; decryptAlias: string },
): ApplePayOutcome {
  if (!paymentData) return { error: 'Did not receive apple pay data' };
  if (!billingInformation) return { error: 'Did not receive Apple Pay billing information' };
  try {
    return { data: toApplePayRecord({ paymentData, billingInformation, ...names }, options) };
  } catch (error) {
    return { error: `Invalid information received from Apple Pay: ${String(error)}` };
  }
}

/** Asks the guest to pay with Apple Pay; the outcome comes to `handleApplePay`. */
export function useApplePay({ prepaid = false, tipAmount, serverOrder, handleApplePay }: Input) {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const { canUseApplePay } = usePaymentContext();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { formatApplePayCartPayload } = useFormatApplePayCartPayload({
    serverOrder,
    tipAmount,
    billingCountry: user?.details?.isoCountryCode,
    cartEntries,
  });
  const [requestingPayment, setRequestingPayment] = useState(false);
  const subscriptions = useRef<Subscription[]>([]);

  const stopListening = () => {
    subscriptions.current.forEach((subscription) => subscription.remove());
    subscriptions.current = [];
  };
  useEffect(() => stopListening, []);

  const end = (outcome: ApplePayOutcome) => {
    stopListening();
    setRequestingPayment(false);
    if (outcome.error) {
      logger.error({ message: 'Device Apple Payment Failed', error: outcome.error });
    }
    handleApplePay(outcome);
  };

  const requestApplePayPayment = useStableCallback(({ total, ...request }: Request) => {
    if (!canUseApplePay || subscriptions.current.length > 0) return;
    const apple = getConfigValue({ key: 'apple', defaultValue: undefined });
    const merchantId = (prepaid ? apple?.prepaidMerchantId : apple?.merchantId) ?? '';
    setRequestingPayment(true);
    subscriptions.current = [
      applePay.addPaymentAuthorizationClosedListener(() => end({})),
      applePay.addPaymentAuthorizationListener(({ data }) =>
        end(readAuthorization(data, { country: request.countryCode, decryptAlias: merchantId })),
      ),
    ];
    applePay.makePaymentRequest({
      ...request,
      total: total / 100,
      payeeName: String(fullBrandName()),
      merchantId,
      itemLabel: formatMessage({ id: 'reloadCard' }),
    });
  });

  return {
    requestingPayment,
    requestApplePayPayment,
    applePayCardDetails,
    formatApplePayCartPayload,
    canUseApplePay,
  };
}
