import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';

import { getAvailableDayParts } from './hours';
import type { Store } from './record';

/** Gives what explains why a restaurant can or can't take an order, for the log. */
export function useStoreDiagnostics() {
  const fns = useStoreAvailabilityFns();
  return (store: Store) => ({
    storeName: store.name ?? '',
    storeCountry: store.physicalAddress?.country ?? '',
    storeStreetAddress: store.physicalAddress?.address1 ?? '',
    storeId: store.number,
    storePosVendor: store.pos?.vendor,
    storeLocalTime: store.localTime,
    storeServiceModeHours: store.serviceModeHours,
    storeDayPartHours: store.dayPartHours,
    storeAvailableDayParts:
      getAvailableDayParts(store)
        ?.map(({ key }) => key)
        .join(',') || undefined,
    storeHasMobileOrdering: Boolean(store.hasMobileOrdering),
    storeMobileOrderingStatus: store.mobileOrderingStatus,
    storeServiceModeStatuses: fns.getStoreServiceModeStatuses(store),
    isStoreAvailableForPickup: fns.isStoreAvailableForPickup(store),
    isStoreAvailableForDelivery: fns.isStoreAvailableForDelivery(store),
    isMobileOrderingAvailable: fns.isMobileOrderingAvailable(store),
    isPOSAvailable: fns.isPOSAvailable(store),
    isOneMenu: store.isOneMenu,
  });
}
