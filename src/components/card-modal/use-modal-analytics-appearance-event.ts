import { useEffect } from 'react';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';

export const logModalAppearanceEvent = (message: string): void =>
  logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
    Message: message,
    ModalHeader: message,
    modalHeader: message,
  });

export function useModalAnalyticsAppearanceEvent(message?: string): void {
  useEffect(() => {
    if (message) logModalAppearanceEvent(message);
  }, [message]);
}
