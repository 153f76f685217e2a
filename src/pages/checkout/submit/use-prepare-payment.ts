import { useCardFields } from '@/features/payment/card-form/card-settings';
import { useCartContext } from '@/pages/cart/context';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import {
  buildCommitOrderPayloadWithAccount,
  buildCommitOrderPayloadWithoutAccount,
} from '@/state/order/placement/commit-payload';
import type { PreparedPayment } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import { canPay } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';

import { getFailureMessageId } from '../payment-requests/outcome';
import { useRequestPaymentDetails } from '../payment-requests/use-request-payment-details';
import { useCheckoutContext } from '../state/context';

import { useFirstDataPrepaidReload } from './use-first-data-prepaid-reload';

interface Props {
  payerName?: string;
  /** Which order it is for, and how it is paid. */
  logContext: Record<string, unknown>;
}

/** Gets what the order is paid with, after the press. */
export function usePreparePayment({
  payerName,
  logContext,
}: Props): () => Promise<PreparedPayment> {
  const { vehicleDescription } = useCartContext();
  const { checkoutPaymentMethod, checkoutPaymentMethodId, paymentDetails } = usePaymentContext();
  const { isDeliveryOrder, totals, isPaymentType, isPaymentProcessor } = useCheckoutContext();
  const paymentFieldVariations = useCardFields();
  const isOneTimePaymentFlowEnabled = useFlag(
    LaunchDarklyFlag.ENABLE_VAULT_AFTER_MAKING_ONE_TIME_PAYMENT,
  );
  const reloadPrepaid = useFirstDataPrepaidReload();
  const requestPaymentDetails = useRequestPaymentDetails(checkoutPaymentMethod);

  return async () => {
    if (!checkoutPaymentMethod) return { messageId: 'invalidPaymentMethodError' };
    if (!canPay(checkoutPaymentMethod, isPaymentProcessor.orbital)) {
      return { messageId: 'checkoutPaymentMethodNeedRevaultError' };
    }
    const loaded = isPaymentType.prepaid ? await reloadPrepaid() : 'done';
    if (loaded !== 'done') return loaded;
    const details = await requestPaymentDetails();
    if (details === 'left') return 'left';
    if (details && 'failure' in details) {
      logger.error({
        message: '[useCheckoutSubmit][submitOrder]: Error requesting payment details',
        paymentDetailsError: details.failure,
        ...logContext,
      });
      return { messageId: getFailureMessageId(details.failure) };
    }
    const payment = {
      checkoutPaymentMethodId,
      checkoutPaymentMethod,
      isPaymentProcessor,
      isPaymentType,
      paymentValues: paymentDetails.state,
      payerName,
      orbitalEncryptionResult: paymentDetails.encryptionResult,
      vehicleDescription,
      paymentFieldVariations,
      isOneTimePaymentFlowEnabled: Boolean(isOneTimePaymentFlowEnabled),
      isDelivery: isDeliveryOrder,
      tipAmount: totals.tipAmount,
    };
    const payload = details
      ? buildCommitOrderPayloadWithoutAccount(payment, details)
      : buildCommitOrderPayloadWithAccount(payment);
    if (payload) return payload;
    logger.error({
      message: '[useCheckoutSubmit][submitOrder]: Empty order payload',
      ...logContext,
      isPaymentProcessor,
    });
    return { messageId: 'couldntProcessPayment' };
  };
}
