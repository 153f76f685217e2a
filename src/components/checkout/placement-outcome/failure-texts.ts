import {
  getAppleOrGooglePayError,
  getErrorDialogForGraphQLCode,
  parseGraphQLErrorCodes,
  paymentErrorModalMaps,
} from '@/remote/graphql/errors';
import { messageIdMappingForDialogs } from '@/remote/graphql/error-message-ids';
import type { FormatMessage, MessageId } from '@/state/intl/format-message';

export const ORDER_FAILURE_MESSAGE_KEY = 'orderFailureMessage';

/** The text for an order that wasn't placed, by how it was to be paid and what the gateway said. */
export function getOrderFailureMessageKey(
  paymentMethodId: string | null | undefined,
  failure?: unknown,
): MessageId {
  const code = parseGraphQLErrorCodes(failure)[0]?.errorCode as keyof typeof paymentErrorModalMaps;
  const dialog = messageIdMappingForDialogs[paymentErrorModalMaps[code]];
  return getAppleOrGooglePayError(
    paymentMethodId,
    dialog?.message ?? ORDER_FAILURE_MESSAGE_KEY,
  ) as MessageId;
}

/** Heading and text of the dialog; what the gateway says of a field that it refused holds over ours. */
export function getErrorDialogOptions({
  error,
  errorMsgId,
  formatMessage,
}: {
  error?: unknown;
  errorMsgId: MessageId;
  formatMessage: FormatMessage;
}): { error: unknown; title: string; message: string } {
  const [first] = parseGraphQLErrorCodes(error);
  const format = formatMessage as (message: { id: string }, values: object) => string;
  // Some of the texts lead to the support.
  const say = (message: { id: string }) => format(message, { link: formatMessage({ id: 'here' }) });
  const dialog = first && getErrorDialogForGraphQLCode(first, say);
  return {
    error,
    title: dialog?.title ?? formatMessage({ id: 'uhoh' }),
    message: dialog?.message ?? say({ id: errorMsgId }),
  };
}

/** Says which of the phone's wallets can't be used, if one can't. */
export function getNativePaymentDisclaimer(
  canUseApplePay: boolean,
  canUseGooglePay: boolean,
  formatMessage: FormatMessage,
): string | undefined {
  if (canUseApplePay && canUseGooglePay) return undefined;
  if (canUseApplePay) return formatMessage({ id: 'googlePayPaymentNotAvailable' });
  return formatMessage({
    id: canUseGooglePay ? 'applePayPaymentNotAvailable' : 'nativePaymentNotAvailable',
  });
}
