import { useEffect, useRef, type ReactNode } from 'react';

import { AlertDialog } from '@/ruv/components/alert-dialog';
import type { OverlayProps } from '@/ruv/components/overlay';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { rumWrapperStartView, rumWrapperStopView } from '@/utils/performance/use-rum-page-view';
import { logger } from '@/utils/logger';

export interface AppearanceProps {
  /** A fixed English name of the dialog for analytics. */
  modalAppearanceEventMessage?: string;
  errorEventMessage?: string;
  isErrorModal?: boolean;
  /** Whether an error dialog also leaves a record in the log. */
  shouldLogToDdWhenIsErrorModal?: boolean;
}

interface Props extends OverlayProps, AppearanceProps {
  modalAppearanceHeader?: ReactNode;
  modalAppearanceMessage?: ReactNode;
}

const textOf = (content: ReactNode): string => (typeof content === 'string' ? content : '');

/** The dialog's frame, which tells analytics, monitoring and the log when it appears. */
export function AlertDialogEventLogger({
  modalAppearanceEventMessage,
  modalAppearanceHeader,
  modalAppearanceMessage,
  errorEventMessage,
  isErrorModal,
  shouldLogToDdWhenIsErrorModal = true,
  ...frame
}: Props) {
  const hasStarted = useRef(false);
  const { isOpen } = frame;
  // An element is another one with every render, and would count as another appearance.
  const header = textOf(modalAppearanceHeader);
  const message = textOf(modalAppearanceMessage);

  useEffect(() => {
    const view = `dialog:${modalAppearanceEventMessage}`;
    const stopView = () => {
      if (!hasStarted.current) return;
      rumWrapperStopView(view);
      hasStarted.current = false;
    };
    if (!isOpen) {
      stopView();
      return;
    }
    hasStarted.current = true;
    const attributes = {
      ErrorMessage: errorEventMessage,
      ModalHeader: header,
      ModalMessage: message,
      isErrorModal,
    };
    logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
      ...attributes,
      Message: modalAppearanceEventMessage,
      bodyMessage: message,
      modalHeader: header,
    });
    if (isErrorModal && shouldLogToDdWhenIsErrorModal) {
      logger.error({
        message: errorEventMessage || `${header} - ${message}`,
        modalHeader: header,
        modalMessage: message,
        isErrorModal: true,
      });
    }
    rumWrapperStartView(view, view, attributes);
    return stopView;
  }, [
    isOpen,
    modalAppearanceEventMessage,
    header,
    message,
    errorEventMessage,
    isErrorModal,
    shouldLogToDdWhenIsErrorModal,
  ]);

  return <AlertDialog {...frame} />;
}
