import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Button } from '@/ruv/components/button';
import { useFormatMessage } from '@/state/intl/format-message';

import { Dialog, type DialogProps } from '.';

export interface ConfirmDialogProps extends DialogProps {
  onConfirm?: () => void;
  onCancel?: () => void;
  confirmLabel?: string;
  cancelLabel?: string;
}

/** A dialog that asks: its two buttons are the guest's answer. */
export function ConfirmDialog({
  onConfirm,
  onCancel,
  confirmLabel,
  cancelLabel,
  ...dialog
}: ConfirmDialogProps) {
  const formatMessage = useFormatMessage();
  return (
    <Dialog
      {...dialog}
      actions={
        <Button.Group>
          <ActionButton
            fullWidth
            skipLogEvent
            testID="dialog-confirm-btn"
            onPress={() => onConfirm?.()}
          >
            {confirmLabel ?? formatMessage({ id: 'okay' })}
          </ActionButton>
          <ActionButton
            fullWidth
            skipLogEvent
            variant={ActionButtonVariants.TEXT_ONLY}
            testID="dialog-cancel-btn"
            onPress={() => onCancel?.()}
          >
            {cancelLabel ?? formatMessage({ id: 'cancel' })}
          </ActionButton>
        </Button.Group>
      }
    />
  );
}
