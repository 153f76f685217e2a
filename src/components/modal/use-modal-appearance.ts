import { useEffect } from 'react';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { logger } from '@/utils/logger';

export interface AmplitudeEventData {
  /** A fixed English name of the modal. */
  modalAppearanceEventMessage: string;
  modalHeader?: string;
  modalMessage?: unknown;
}

interface Appearance {
  amplitudeEventData: AmplitudeEventData;
  isErrorModal?: boolean;
  skipLoggingHeaderAndMessage?: boolean;
  additionalLoggingContext?: Record<string, unknown>;
}

/** Reports a modal once, as it first appeared. */
export function useModalAppearance({
  amplitudeEventData,
  isErrorModal,
  skipLoggingHeaderAndMessage = false,
  additionalLoggingContext,
}: Appearance): void {
  useEffect(() => {
    const { modalAppearanceEventMessage, modalHeader, modalMessage } = amplitudeEventData;
    const ModalHeader = skipLoggingHeaderAndMessage ? '' : modalHeader;
    const isText = typeof modalMessage === 'string' && !skipLoggingHeaderAndMessage;
    const ModalMessage = isText ? modalMessage : '';
    logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
      ModalHeader,
      ModalMessage,
      isErrorModal,
      Message: modalAppearanceEventMessage,
      bodyMessage: ModalMessage,
      modalHeader: ModalHeader,
    });
    if (!isErrorModal) return;
    logger.error({
      message: modalAppearanceEventMessage,
      ModalHeader,
      ModalMessage,
      isErrorModal,
      ...additionalLoggingContext,
    });
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- as it first appeared
  }, []);
}
