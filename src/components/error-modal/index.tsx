import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useEffect, useRef, useState, type ComponentType } from 'react';

import { toaster } from '@/components/toaster';
import { isGuestKnown } from '@/remote/auth/cognito/session';
import { createGqlErrorMap, lacksSession, parseGraphQLErrorCodes } from '@/remote/graphql/errors';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLiveComponent } from '@/utils/hooks/use-live-component';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { ErrorDialogView, type ErrorDialogData, type ErrorDialogProps } from './error-dialog';

export type { ErrorDialogData, ErrorDialogProps };

export interface ErrorModalOptions {
  /** Shown instead of the standard dialog. */
  Component?: ComponentType<{ onDismiss: () => void; onConfirm: () => void }>;
  onConfirm?: (data?: ErrorDialogData) => void;
  /** Follows a confirmation, and stands in for `onDismiss`. */
  onCancel?: (data?: ErrorDialogData) => void;
  onDismiss?: (data?: ErrorDialogData) => void;
  onOpen?: (data?: ErrorDialogData) => void;
  init?: boolean;
  allowDismiss?: boolean;
  modalAppearanceEventMessage?: string;
  /** The guest may close the screen while it saves: a toast then says what went wrong. */
  isToldAfterClosing?: boolean;
}

type ErrorModal = [
  ErrorDialog: ComponentType<ErrorDialogProps>,
  openErrorDialog: (data?: ErrorDialogData) => void,
  dismissErrorDialog: () => void,
];

/** One dialog for what goes wrong on a screen. Each failure that it shows is logged, once. */
export function useErrorModal(options: ErrorModalOptions = {}): ErrorModal {
  const { Component, onConfirm, onCancel, onDismiss = onCancel, onOpen } = options;
  const { init = false, allowDismiss = true, isToldAfterClosing = false } = options;
  const [isOpen, setIsOpen] = useState(init);
  const [pending, setPending] = useState<ErrorDialogData | undefined>(undefined);
  const [appearanceLabel, setAppearanceLabel] = useState<string | undefined>(undefined);
  const [errorEvent, setErrorEvent] = useState<string | undefined>(undefined);

  const report = ({ error, message, modalAppearanceEventMessage }: ErrorDialogData) => {
    if (modalAppearanceEventMessage) setAppearanceLabel(modalAppearanceEventMessage);
    const [coded] = parseGraphQLErrorCodes(error);
    const isOfClient = CombinedGraphQLErrors.is(error) && coded;
    if (isOfClient) setErrorEvent(`${coded.errorCode} ${coded.message}`);
    const label = modalAppearanceEventMessage || options.modalAppearanceEventMessage;
    logger.error({
      error: isOfClient ? createGqlErrorMap(error.errors) : error,
      message: label,
      modalHeader: label,
      modalMessage: typeof message === 'string' ? message : null,
      isErrorModal: true,
    });
  };

  const formatMessage = useFormatMessage();
  const { askForSignInAgain } = useAuthContext();

  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);

  const open = useStableCallback((failure?: ErrorDialogData) => {
    const isUnsent = lacksSession(failure?.error);
    // The session has ended. The screen stays as it is, for another press.
    if (isUnsent && !isGuestKnown()) return askForSignInAgain();
    // The screen's own words would blame what the guest has entered, which nobody has seen.
    const data = isUnsent
      ? { ...failure, message: formatMessage({ id: 'errorProcessingRequest' }) }
      : failure;
    onOpen?.(data);
    if (data) report(data);
    if (isClosed.current && isToldAfterClosing && typeof data?.message === 'string') {
      toaster.negative(data.message);
    }
    setPending(data);
    setIsOpen(true);
  });

  const dismiss = useStableCallback(() => {
    onDismiss?.(pending);
    if (allowDismiss) setIsOpen(false);
    setPending(undefined);
  });

  const confirm = () => {
    onConfirm?.(pending);
    setIsOpen(false);
    setPending(undefined);
    onCancel?.();
  };

  const ErrorDialog = useLiveComponent<ErrorDialogProps>((props) => {
    if (!isOpen) return null;
    if (Component) return <Component onDismiss={dismiss} onConfirm={confirm} />;
    return (
      <ErrorDialogView
        data={pending}
        dismiss={dismiss}
        confirm={confirm}
        modalAppearanceEventMessage={appearanceLabel ?? options.modalAppearanceEventMessage}
        errorEventMessage={errorEvent}
        {...props}
      />
    );
  });

  return [ErrorDialog, open, dismiss];
}
