import { memo, type ReactNode } from 'react';

import {
  ActionButton,
  ActionButtonVariants,
  type ActionButtonProps,
} from '@/ruv/components/action-button';
import { AlertDialog } from '@/ruv/components/alert-dialog';
import { Box, type BoxProps } from '@/ruv/components/box';
import type { OverlayProps } from '@/ruv/components/overlay';
import { Header } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { noop } from '@/utils/noop';

import { AlertDialogEventLogger, type AppearanceProps } from './event-logger';

export interface DialogProps
  extends AppearanceProps, Omit<OverlayProps, 'isOpen' | 'onClose' | 'placement'> {
  showDialog?: boolean;
  onDismiss?: () => void;
  heading?: ReactNode;
  /** Stands in place of the whole header. */
  headingComponent?: ReactNode;
  body?: ReactNode;
  bodyComponent?: ReactNode;
  /** Wins over `bodyComponent`, which wins over `body`. */
  children?: ReactNode;
  /** Stands above the header. */
  image?: ReactNode;
  actions?: ReactNode;
  /** Without `actions`, makes a confirm button. */
  confirmButtonLabel?: string;
  confirmDialog?: () => void;
  showCloseButton?: boolean;
  closeButtonLabelId?: MessageId;
  closeButtonDefaultMessage?: string;
  closeButtonVariant?: ActionButtonVariants;
  contentWidth?: BoxProps['width'];
  maxHeight?: BoxProps['maxHeight'];
  contentMaxWidth?: BoxProps['maxWidth'];
  marginBottom?: BoxProps['marginBottom'];
  contentPadding?: BoxProps['padding'];
}

export const CloseButton = ActionButton.withConfig({
  fullWidth: true,
  variant: ActionButtonVariants.TEXT_ONLY,
});

function DialogHeader({ heading, body }: { heading: ReactNode; body: ReactNode }) {
  const label = [heading, body].filter((text) => typeof text === 'string').join(': ');
  return (
    <AlertDialog.Header accessible role="heading" aria-label={label}>
      <Header variant="headerTwoLook" textAlign="center" aria-hidden>
        {heading}
      </Header>
    </AlertDialog.Header>
  );
}

function BaseDialog({
  showDialog,
  onDismiss,
  heading,
  headingComponent,
  body,
  bodyComponent,
  children,
  image,
  actions,
  confirmButtonLabel,
  confirmDialog = noop,
  showCloseButton = false,
  closeButtonLabelId = 'close',
  closeButtonDefaultMessage = 'Close',
  closeButtonVariant = ActionButtonVariants.TEXT_ONLY,
  testID,
  contentWidth,
  maxHeight,
  contentMaxWidth,
  marginBottom,
  contentPadding,
  ...frame
}: DialogProps) {
  const formatMessage = useFormatMessage();
  const confirmProps: ActionButtonProps = showCloseButton
    ? { fullWidth: true, variant: ActionButtonVariants.PRIMARY }
    : { variant: ActionButtonVariants.TEXT_ONLY };
  const shownActions =
    actions ||
    (confirmButtonLabel ? (
      <ActionButton {...confirmProps} testID="dialog-confirm-btn" onPress={() => confirmDialog()}>
        {confirmButtonLabel}
      </ActionButton>
    ) : null);
  // A condition that isn't met leaves a `false` here, which shows nothing of its own.
  const content = children || bodyComponent;

  return (
    <AlertDialogEventLogger
      aria-label={!heading && typeof body === 'string' ? body : undefined}
      {...frame}
      isOpen={showDialog}
      onClose={onDismiss}
      modalAppearanceHeader={heading}
      modalAppearanceMessage={body}
    >
      <AlertDialog.Content
        testID={testID}
        {...(contentWidth ? { width: contentWidth } : undefined)}
        {...(maxHeight ? { maxHeight } : undefined)}
        {...(contentMaxWidth ? { maxWidth: contentMaxWidth } : undefined)}
        marginBottom={marginBottom}
        padding={contentPadding}
      >
        {image}
        {headingComponent ?? (heading ? <DialogHeader heading={heading} body={body} /> : null)}
        {content || (body ? <AlertDialog.Body>{body}</AlertDialog.Body> : null)}
        {shownActions || showCloseButton ? (
          <AlertDialog.Footer>
            {shownActions}
            {showCloseButton ? (
              <Box mt="$2" width="full">
                <CloseButton variant={closeButtonVariant} onPress={() => onDismiss?.()}>
                  {formatMessage({
                    id: closeButtonLabelId,
                    defaultMessage: closeButtonDefaultMessage,
                  })}
                </CloseButton>
              </Box>
            ) : null}
          </AlertDialog.Footer>
        ) : null}
      </AlertDialog.Content>
    </AlertDialogEventLogger>
  );
}

/** Every centred dialog of the app. It is open while `showDialog` says so. */
export const Dialog = addWithConfig(memo(BaseDialog) as unknown as typeof BaseDialog);
export default Dialog;
