import { useEffect, useState } from 'react';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useGeolocation } from '@/state/geolocation';
import { useServiceModeContext } from '@/state/service-mode';
import { SERVICE_MODE_ORDER, ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useSearchAround } from '@/state/store-locator/use-search-around';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { Store } from './record';

import { useStoreContext } from '.';

export function useAutoSelectStoreUtils() {
  const { setStore } = useStoreContext();
  const { selectServiceMode } = useServiceModeContext();
  const { isStoreAvailableForPickup, isServiceModeAvailable } = useStoreAvailabilityFns();

  /** The gateway lists the nearest restaurant first. */
  const getFirstAvailableStore = useStableCallback(
    (restaurants: readonly Store[] | undefined): Store | undefined =>
      restaurants?.find((store) => isStoreAvailableForPickup(store, store.localTime)),
  );

  /** The guest has none yet: there is no cart to look after, and nothing to ask. */
  const selectForPickup = useStableCallback((restaurant: Store) => {
    void setStore({ ...restaurant });
    // Late in the evening only the drive-thru may be open.
    const openMode = SERVICE_MODE_ORDER.find((mode) => isServiceModeAvailable(restaurant, mode));
    selectServiceMode(openMode ?? ServiceMode.TAKEOUT);
    logEvent(CustomEventNames.STORE_AUTO_SELECTED, EventTypes.Other);
  });

  return { getFirstAvailableStore, selectForPickup };
}

/** Looks once for the nearest restaurant that takes orders, for a guest who has chosen none. */
export function useAutoSelectStore() {
  const { noStoreSelected } = useStoreContext();
  const { activeCoordinates, loadCurrentPosition, loadingUserCoordinates, isPermissionGranted } =
    useGeolocation();
  const { getFirstAvailableStore, selectForPickup } = useAutoSelectStoreUtils();
  const { searchAround, called } = useSearchAround();
  const [restaurantToConfirm, setRestaurantToConfirm] = useState<Store>();
  // The guest was faster. When their choice is forgotten, this one will be out of date.
  if (restaurantToConfirm && !noStoreSelected) setRestaurantToConfirm(undefined);

  const search = useStableCallback(async () => {
    if (!noStoreSelected || called) return;
    // Who comes back after hours may be elsewhere by now, also while the phone can't say where.
    if (loadingUserCoordinates || !isPermissionGranted) return;
    if (!activeCoordinates) {
      loadCurrentPosition();
      return;
    }
    const found = await searchAround(activeCoordinates, { radiusStrictMode: false });
    setRestaurantToConfirm(getFirstAvailableStore(found));
  });
  useEffect(() => {
    void search();
  }, [
    search,
    noStoreSelected,
    called,
    activeCoordinates,
    loadCurrentPosition,
    loadingUserCoordinates,
    isPermissionGranted,
  ]);

  const confirmRestaurant = useStableCallback((confirmed: boolean) => {
    if (confirmed && restaurantToConfirm) selectForPickup(restaurantToConfirm);
    setRestaurantToConfirm(undefined);
  });
  return { restaurantToConfirm, confirmRestaurant };
}
