import type { ReactNode } from 'react';

import { Dialog, type DialogProps } from '@/components/dialog';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { AlertDialog } from '@/ruv/components/alert-dialog';
import { Button } from '@/ruv/components/button';
import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';

/** What an error dialog is opened with. */
export interface ErrorDialogData {
  /** The failure, for the log. */
  error?: unknown;
  /** A fixed English name for analytics, also of later openings. */
  modalAppearanceEventMessage?: string;
  title?: string;
  body?: ReactNode;
  /** The body where there is no `body`. */
  message?: ReactNode;
  /** Makes the body of the message `key`, whose placeholder `link` leads to `to`. */
  link?: { key: MessageId; to: string; text: string };
  /** Follows the body. */
  note?: string;
  /** With the other button's label and both handlers, the first of two buttons. */
  confirmationText?: string;
  dismissText?: string;
  onConfirm?: () => void;
  onDismiss?: () => void;
  /** The body brings its own heading. */
  isPspError?: boolean;
  dialogProps?: Partial<DialogProps>;
}

export interface ErrorDialogProps extends Omit<DialogProps, 'showDialog' | 'onDismiss'> {
  buttonLabel?: string;
}

interface Props extends ErrorDialogProps {
  data: ErrorDialogData | undefined;
  dismiss: () => void;
  confirm: () => void;
}

function Actions({ data, buttonLabel, confirm }: Pick<Props, 'data' | 'buttonLabel' | 'confirm'>) {
  const formatMessage = useFormatMessage();
  const { confirmationText, dismissText, onConfirm, onDismiss } = data ?? {};
  if (confirmationText && dismissText && onConfirm && onDismiss) {
    return (
      <Button.Group mt="$4">
        <ActionButton
          fullWidth
          mb={2}
          testID="error-dialog-confirm-btn"
          onPress={() => onConfirm()}
        >
          {confirmationText}
        </ActionButton>
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.TEXT_ONLY}
          testID="error-dialog-dismiss-btn"
          onPress={() => onDismiss()}
        >
          {dismissText}
        </ActionButton>
      </Button.Group>
    );
  }
  return (
    <ActionButton
      fullWidth
      mt="$4"
      testID="error-dialog-confirm-btn"
      onPress={() => (onConfirm ?? confirm)()}
    >
      {dismissText || (buttonLabel ?? formatMessage({ id: 'okay' }))}
    </ActionButton>
  );
}

export function ErrorDialogView({ data, dismiss, confirm, buttonLabel, heading, ...props }: Props) {
  const formatMessage = useFormatMessage();
  const { link, isPspError, title, note } = data ?? {};
  const body = link ? (
    <Text textAlign="center">
      {formatMessage(
        { id: link.key },
        {
          link: (
            <LinkBase isInline isUnderlined to={link.to} onPress={dismiss}>
              {link.text}
            </LinkBase>
          ),
        },
      )}
    </Text>
  ) : (
    data?.body || data?.message || formatMessage({ id: 'errorProcessingRequest' })
  );

  return (
    <Dialog
      heading={
        isPspError ? undefined : title || (heading ?? formatMessage({ id: 'somethingWrong' }))
      }
      body={typeof body === 'string' ? body : undefined}
      bodyComponent={
        <>
          <AlertDialog.Body>{body}</AlertDialog.Body>
          {note ? <AlertDialog.Body mt="$4">{note}</AlertDialog.Body> : null}
        </>
      }
      actions={<Actions data={data} buttonLabel={buttonLabel} confirm={confirm} />}
      showDialog
      onDismiss={dismiss}
      isErrorModal
      shouldLogToDdWhenIsErrorModal={false}
      {...props}
      {...data?.dialogProps}
    />
  );
}
