import type { RefObject } from 'react';

import { toaster } from '@/components/toaster';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  StoreLocatorAction,
  StoreLocatorActionType,
  type StoreSummary,
} from '@/state/store-locator/stores-state';
import { isValidPosition, type Coordinates } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { MapHandle } from './map-handle';
import type { PendingActions } from './pending-actions';
import type { Highlight } from './use-highlight-store';

interface Options {
  actions: PendingActions;
  mapRef: RefObject<MapHandle | null>;
  cachedStoresNearby: readonly StoreSummary[];
  highlightStore: (highlight: Highlight) => void;
  fetchAndSortNearbyRestaurantsAsync: (location: Coordinates) => Promise<StoreSummary[]>;
}

/** Tells which place the guest has searched by now; none while the finder is where the guest is. */
export function useGetSearchedPlace(): () => Coordinates | null {
  const { manualCoordinates, searchThisAreaCoordinates } = useGeolocation();
  return useStableCallback(() => searchThisAreaCoordinates ?? manualCoordinates);
}

/** The ways to look somewhere else: the map's area, an address, and back to the guest. */
export function useStoreLocatorHandlers({
  actions,
  mapRef,
  cachedStoresNearby,
  highlightStore,
  fetchAndSortNearbyRestaurantsAsync,
}: Options) {
  const formatMessage = useFormatMessage();
  const {
    isPermissionGranted,
    userCoordinates,
    loadCurrentPositionAsync,
    resetCoordinatesManual,
    setManualAddress,
    setSearchThisAreaCoordinates,
    updateManualCoordinates,
  } = useGeolocation();
  const getSearchedPlace = useGetSearchedPlace();

  const showFirstAt = async (coords: Coordinates) => {
    const [restaurant] = await fetchAndSortNearbyRestaurantsAsync(coords);
    highlightStore({ restaurant, coords });
  };

  const handleSearchThisArea = useStableCallback(async (centre: Coordinates) => {
    actions.start(StoreLocatorActionType.AREA_SEARCH);
    setSearchThisAreaCoordinates(centre);
    await showFirstAt(centre);
  });

  const handleAddressSelected = useStableCallback(async (address: string, placeId: string) => {
    actions.start(StoreLocatorActionType.MANUAL_SEARCH);
    setManualAddress(address);
    const coords = await updateManualCoordinates(address, placeId);
    if (!coords) {
      toaster.negative(formatMessage({ id: 'addressError' }));
      return;
    }
    // An area that was searched before would go on being the place that distances count from.
    setSearchThisAreaCoordinates(null);
    await showFirstAt(coords);
  });

  const handleResetUserCoords = useStableCallback(async () => {
    if (!isPermissionGranted) return;
    resetCoordinatesManual();
    setSearchThisAreaCoordinates(null);
    mapRef.current?.focus({
      focusReason: StoreLocatorAction.isReset,
      restaurant: cachedStoresNearby[0],
      coordinates: userCoordinates ?? undefined,
    });
    const position = await loadCurrentPositionAsync();
    // The guest may have searched somewhere else before the phone has found itself.
    if (!isValidPosition(position) || getSearchedPlace()) return;
    actions.start(StoreLocatorActionType.LOCATION_RESET);
    await showFirstAt(position);
  });

  const handleResetManualSearch = useStableCallback(async () => {
    resetCoordinatesManual();
    await handleResetUserCoords();
  });

  return {
    handleSearchThisArea,
    handleAddressSelected,
    handleResetUserCoords,
    handleResetManualSearch,
  };
}
