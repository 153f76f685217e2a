import { toaster } from '@/components/toaster';
import { ModalToasts } from '@/components/toaster/modal-toasts';
import { connectUi } from '@/ruv/ui-bridge';
import { logButtonClick, logNavigationClick } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAppTakeover } from '@/state/app-takeover';
import { useFormatMessage } from '@/state/intl/format-message';
import { checkForOSPrompts } from '@/state/os-prompts';
import { connectToaster } from '@/state/ui/toaster';
import { logger } from '@/utils/logger';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

/** Hands the design system and the state what they need from the app above them. */
export function connectDesignSystem(): void {
  connectUi({
    logEvent: (name, type = EventTypes.Navigation, attributes) => logEvent(name, type, attributes),
    logButtonClick,
    logNavigationClick,
    logModalAppearance: ({ message, heading, body, isError }) => {
      logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
        Message: message,
        ModalHeader: heading,
        ModalMessage: body,
        isErrorModal: isError,
      });
      if (isError) logger.error({ message: [heading, body].filter(Boolean).join(' - ') });
    },
    checkForOSPrompts,
    useButtonTakeover: useAppTakeover,
    useCloseLabel: () => useFormatMessage()({ id: 'close' }),
    LayerToasts: ModalToasts,
    splashHidden: nativeSplashScreenHiddenDeferred.promise,
  });
  connectToaster(() => toaster);
}
