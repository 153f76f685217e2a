import { toaster } from '@/components/toaster';
import { logStoreConfirmation } from '@/state/amplitude/store-events';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import type { OrderStoreSelection } from '@/state/order/use-select-order-store';
import { useServiceModeContext } from '@/state/service-mode';
import { isDriveThru, ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useDefaultServiceMode } from '@/state/store-locator/use-default-service-mode';
import type { StoreChoice } from '@/state/store/use-store-selection';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { closeLocator } from './close-locator';

/**
 * Chooses a restaurant for ordering; once it is chosen or refused, the locator closes. A failure
 * tells the guest by itself and leaves the locator open.
 */
export function useSelectStore(): (
  selection: OrderStoreSelection,
) => Promise<StoreChoice | 'failed'> {
  const formatMessage = useFormatMessage();
  const { selectOrderStore, reorder } = useOrderContext();
  const { selectServiceMode } = useServiceModeContext();
  const { isServiceModeAvailable } = useStoreAvailabilityFns();
  const getDefaultServiceMode = useDefaultServiceMode();

  return useStableCallback(async (selection) => {
    const { newStore, requestedServiceMode } = selection;
    // Some restaurants have no drive-thru, and others close theirs before the dining room.
    const isDriveThruClosed =
      isDriveThru(requestedServiceMode) &&
      !isServiceModeAvailable(newStore, ServiceMode.DRIVE_THRU);
    const serviceMode =
      (!isDriveThruClosed && requestedServiceMode) || getDefaultServiceMode(newStore);
    try {
      const choice = await selectOrderStore({ ...selection, requestedServiceMode: serviceMode });
      if (choice === 'declined') return choice;
      closeLocator();
      logStoreConfirmation(newStore);
      if (choice === 'refused') return choice;
      selectServiceMode(serviceMode);
      if (reorder.pendingReorder) reorder.setShouldHandleReorder(true);
      else WebLocalStorage.setItem(StorageKeys.SKIP_AUTO_SELECT_PROMPT, true);
      return choice;
    } catch (error) {
      logger.error({ error, message: `Failed to select restaurant ${newStore.number}` });
      toaster.negative(formatMessage({ id: 'errorProcessingRequest' }));
      return 'failed';
    }
  });
}
