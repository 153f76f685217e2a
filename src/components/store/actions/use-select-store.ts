import { toaster } from '@/components/toaster';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext, type OrderStoreSelection } from '@/state/order';
import { useServiceModeContext } from '@/state/service-mode';
import { useDefaultServiceMode } from '@/state/store-locator/use-default-service-mode';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { closeLocator } from './close-locator';

/** Chooses a restaurant for ordering; once it is chosen or refused, the locator closes. */
export function useSelectStore(): (selection: OrderStoreSelection) => Promise<void> {
  const formatMessage = useFormatMessage();
  const { selectOrderStore, reorder } = useOrderContext();
  const { selectServiceMode } = useServiceModeContext();
  const getDefaultServiceMode = useDefaultServiceMode();

  return useStableCallback(
    async ({ newStore, requestedServiceMode, skipChangeStoreMessage, callback }) => {
      const serviceMode = requestedServiceMode ?? getDefaultServiceMode(newStore);
      const complete = async (isChosen: boolean) => {
        closeLocator();
        logEvent(CustomEventNames.ORDER_HERE_STORE_CONFIRMATION_FLOW, EventTypes.Navigation, {
          'Restaurant Id': newStore._id,
          'Restaurant Name': newStore.name,
        });
        if (isChosen) {
          selectServiceMode(serviceMode);
          if (reorder.pendingReorder) reorder.setShouldHandleReorder(true);
          else WebLocalStorage.setItem(StorageKeys.SKIP_AUTO_SELECT_PROMPT, true);
        }
        await callback?.(isChosen);
      };
      try {
        await selectOrderStore({
          newStore,
          requestedServiceMode: serviceMode,
          skipChangeStoreMessage,
          callback: complete,
        });
      } catch (error) {
        logger.error({ error, message: `Failed to select restaurant ${newStore.number}` });
        toaster.negative(formatMessage({ id: 'errorProcessingRequest' }));
      }
    },
  );
}
