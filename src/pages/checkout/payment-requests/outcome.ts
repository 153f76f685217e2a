import type { RequestedPaymentDetails } from '@/state/order/placement/commit-payload';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import type { MessageId } from '@/state/intl/format-message';

/** What pays, or why nothing does. 'left': the guest has closed the wallet, and knows. */
export type RequestOutcome = RequestedPaymentDetails | 'left' | { failure: paymentErrorType };

const MESSAGES: Partial<Record<paymentErrorType, MessageId>> = {
  [paymentErrorType.applePayGeneric]: 'orderFailureMessageForApplePay',
  [paymentErrorType.googlePayGeneric]: 'orderFailureMessageForGooglePay',
  [paymentErrorType.cashAppGeneric]: 'cashAppError',
  [paymentErrorType.cashAppDeclined]: 'cashAppDecline',
};

/** What the guest reads of it. */
export const getFailureMessageId = (failure: paymentErrorType): MessageId =>
  MESSAGES[failure] ?? 'pspPaymentDeclinedTransactionForterTitle';
