import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';

/** The press of an error page's button: counted, then carried out. */
export function useReload(reload: () => void): () => void {
  return () => {
    logEvent(CustomEventNames.APP_ERROR_RELOAD, EventTypes.Other);
    reload();
  };
}
