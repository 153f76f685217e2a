import { useCallback, useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import { useGeolocation } from '@/state/geolocation';
import {
  StoreLocatorAction,
  StoreLocatorActionType,
  type StoreSummary,
} from '@/state/store-locator/stores-state';
import type { Coordinates } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { useUpdateOnAppStateChange } from '@/utils/hooks/use-update-on-app-state-change';
import { logger } from '@/utils/logger';
import { milesBetweenCoordinates } from '@/utils/restaurant/distance';

import type { MapHandle } from './map-handle';
import type { PendingActions } from './pending-actions';
import type { Highlight } from './use-highlight-store';
import { useGetSearchedPlace } from './use-store-locator-handlers';

const CHECK_AFTER_MS = 1000;
const TRY_AGAIN_AFTER_MS = 10_000;
const FAR_KILOMETERS = 5;
const KILOMETERS_PER_MILE = 1.60934;

const isFar = (from: Coordinates | null, to: Coordinates): boolean =>
  !from || milesBetweenCoordinates(from, to) * KILOMETERS_PER_MILE >= FAR_KILOMETERS;

interface Options {
  mapRef: RefObject<MapHandle | null>;
  activeStore: StoreSummary | null;
  nearbyStore: StoreSummary | null;
  onRestaurantHighlight: (highlight: Highlight) => void;
  actions: PendingActions;
  onSearchAllStores: (location?: Coordinates | null) => void;
  onSearchNearbyAsync: (location: Coordinates) => Promise<StoreSummary[]>;
  /** The last searches are over, and one of them failed. */
  hasFailed: boolean;
  /** Repeats only what has failed. */
  onSearchAgain: () => void;
  restaurantFocused: StoreSummary | null;
}

/** Searches when the finder opens, when it comes back, and when the guest has moved far. */
export function useStoreLocatorInit({
  mapRef,
  activeStore,
  nearbyStore,
  onRestaurantHighlight,
  actions,
  onSearchAllStores,
  onSearchNearbyAsync,
  hasFailed,
  onSearchAgain,
  restaurantFocused,
}: Options) {
  const { isPermissionGranted, isLoadingPermission, userCoordinates, loadCurrentPositionAsync } =
    useGeolocation();
  const getSearchedPlace = useGetSearchedPlace();
  /** The permission at the last load; nothing before the first one. */
  const loadedWith = useRef<boolean | null>(null);
  const lastPlace = useRef<Coordinates | null>(null);
  const searchedBefore = useRef<Coordinates | null>(null);
  const knownStore = activeStore ?? nearbyStore;

  /** Around that place: everything, and one restaurant that stands out. */
  const searchAround = useStableCallback(async (coords: Coordinates) => {
    lastPlace.current = coords;
    const restaurant = knownStore ?? (await onSearchNearbyAsync(coords))[0];
    onSearchAllStores(coords);
    onRestaurantHighlight({ restaurant, coords });
  });

  const load = useEffectEvent(async () => {
    if (!mapRef.current?.mapIsReady || isLoadingPermission) return;
    if (loadedWith.current === isPermissionGranted) return;
    // A phone that gives up leads here again: what was searched while it was looking still counts.
    if (!loadedWith.current) searchedBefore.current = getSearchedPlace();
    loadedWith.current = isPermissionGranted;
    const position = isPermissionGranted ? await loadCurrentPositionAsync() : undefined;
    const searched = getSearchedPlace();
    if (searched && searched !== searchedBefore.current) {
      // The guest was faster than the phone: the finder stays where they have searched.
      if (position) lastPlace.current = position;
      onSearchAllStores(searched);
      return;
    }
    actions.start(StoreLocatorActionType.INITIAL_LOAD);
    if (position) {
      mapRef.current?.focus({ focusReason: StoreLocatorAction.isInitial, coordinates: position });
      await searchAround(position);
    } else {
      onSearchAllStores();
      onRestaurantHighlight({ restaurant: knownStore });
    }
  });
  const tryToLoad = useEffectEvent(() => {
    load().catch((error: unknown) =>
      logger.error({ error, message: 'Failed to search for restaurants' }),
    );
  });
  // Each change may be what the load has waited for.
  useEffect(() => tryToLoad());

  const reset = useCallback(() => {
    actions.drop(StoreLocatorActionType.INITIAL_LOAD);
    loadedWith.current = null;
  }, [actions]);
  useUpdateOnAppStateChange(
    useCallback((state: string) => void (state === 'active' || reset()), [reset]),
  );
  useEffect(() => reset, [reset]);

  const tryAgain = useEffectEvent(() => {
    const searched = getSearchedPlace();
    if (restaurantFocused || (searched && searched !== searchedBefore.current)) {
      // The place, the tab, the map and the open card stay as the guest has them.
      onSearchAgain();
      return;
    }
    reset();
    tryToLoad();
  });
  // A guest who stays here has nothing to press for another try.
  useEffect(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(() => tryAgain(), TRY_AGAIN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasFailed]);

  useEffect(() => {
    if (!isPermissionGranted || !userCoordinates) return undefined;
    const timer = setTimeout(() => {
      if (!isFar(lastPlace.current, userCoordinates)) return;
      searchAround(userCoordinates).catch((error: unknown) =>
        logger.error({ error, message: 'Failed to update location-based store data' }),
      );
    }, CHECK_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isPermissionGranted, userCoordinates, searchAround]);
}
