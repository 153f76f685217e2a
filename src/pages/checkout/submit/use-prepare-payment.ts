import { useCardFields } from '@/features/payment/card-form/card-settings';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import {
  buildCommitOrderPayloadWithAccount,
  buildCommitOrderPayloadWithoutAccount,
} from '@/state/order/placement/commit-payload';
import type { PreparedPayment } from '@/state/order/placement/placement';
import { logger } from '@/utils/logger';

import { getFailureMessageId } from '../payment-requests/outcome';
import { useRequestPaymentDetails } from '../payment-requests/use-request-payment-details';
import { useCheckoutContext } from '../state/context';

import { useLoadGiftCard } from './use-load-gift-card';

/** Gets what the order is paid with, after the press. */
export function usePreparePayment(): () => Promise<PreparedPayment> {
  const checkout = useCheckoutContext();
  const { isDeliveryOrder, totals } = checkout;
  const paymentFieldVariations = useCardFields();
  const isOneTimePaymentFlowEnabled = useFlag(
    LaunchDarklyFlag.ENABLE_VAULT_AFTER_MAKING_ONE_TIME_PAYMENT,
  );
  const loadGiftCard = useLoadGiftCard();
  const requestPaymentDetails = useRequestPaymentDetails(checkout.checkoutPaymentMethod);

  return async () => {
    if (!checkout.checkoutPaymentMethod) return { messageId: 'invalidPaymentMethodError' };
    const loaded = checkout.isPaymentType.prepaid ? await loadGiftCard() : 'done';
    if (loaded !== 'done') return loaded;
    const details = await requestPaymentDetails();
    if (details === 'left') return 'left';
    if (details && 'failure' in details) {
      return { messageId: getFailureMessageId(details.failure) };
    }
    const payment = {
      ...checkout,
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
      isPaymentType: checkout.isPaymentType,
      isPaymentProcessor: checkout.isPaymentProcessor,
    });
    return { messageId: 'couldntProcessPayment' };
  };
}
