import type { ReactNode } from 'react';

import { Box, HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

const Dot = Box.withConfig({
  testID: 'checkout-error-dot',
  width: '6px',
  height: '6px',
  borderRadius: 'full',
  bg: 'black',
});

interface Props {
  showDot?: boolean;
  /** Empty when the message carries its own text. */
  checkoutErrorId: MessageId | '';
  message?: ReactNode;
}

/** One reason why the order can't go on. */
export function CheckoutErrorCell({ showDot = false, checkoutErrorId, message }: Props) {
  const formatMessage = useFormatMessage();
  // None of these messages takes values.
  const say = formatMessage as (message: { id: MessageId }) => string;
  const text = message ?? (checkoutErrorId ? say({ id: checkoutErrorId }) : '');
  useLogUserErrorMessage({
    message: typeof text === 'string' ? text : 'unknown-checkout-error',
    severity: LogUserErrorSeverity.Recoverable,
    context: { errorMessageId: checkoutErrorId },
  });
  return (
    <HStack alignItems="center" justifyContent="center" gap="$2">
      {showDot ? <Dot /> : null}
      <Text variant="copyOne" textAlign="center" flexShrink={1}>
        {text}
      </Text>
    </HStack>
  );
}
