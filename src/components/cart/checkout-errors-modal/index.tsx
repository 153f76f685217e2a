import { Dialog } from '@/components/dialog';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { AlertDialog } from '@/ruv/components/alert-dialog';
import { useFormatMessage } from '@/state/intl/format-message';
import type { CheckoutError } from '@/state/order/payment-errors';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { CheckoutErrorCell } from './checkout-error-cell';

interface Props {
  checkoutErrors: readonly CheckoutError[];
  onClose: () => void;
  /** Takes the place of closing. */
  onCtaPress?: () => void;
  ctaText?: string;
  heading?: string;
  /** By what the log tells one checkout's dialog from the other's. */
  moreInfo?: string;
}

/** Lists what keeps an order from being paid. It is open for as long as it is mounted. */
export function CheckoutErrorsModal({
  checkoutErrors,
  onClose,
  onCtaPress,
  ctaText,
  heading,
  moreInfo = 'checkout-errors-modal',
}: Props) {
  const formatMessage = useFormatMessage();
  const title = heading ?? formatMessage({ id: 'unableToProcessOrder' });
  useLogUserErrorMessage({
    message: title,
    severity: LogUserErrorSeverity.Recoverable,
    context: { moreInfo },
  });
  return (
    <Dialog
      showDialog
      testID="checkout-errors-dialog"
      heading={title}
      modalAppearanceEventMessage="Checkout errors"
      onDismiss={onClose}
      bodyComponent={
        <AlertDialog.Body alignItems="center" gap="$2">
          {checkoutErrors.map(({ messageId, message }, at) => (
            <CheckoutErrorCell
              key={messageId || at}
              checkoutErrorId={messageId}
              message={message}
              showDot={checkoutErrors.length > 1}
            />
          ))}
        </AlertDialog.Body>
      }
      actions={
        <ActionButton
          fullWidth
          variant={onCtaPress ? ActionButtonVariants.PRIMARY : ActionButtonVariants.OUTLINE}
          onPress={() => (onCtaPress ?? onClose)()}
        >
          {ctaText ?? formatMessage({ id: 'okay' })}
        </ActionButton>
      }
    />
  );
}
