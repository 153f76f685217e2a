/*
 * Runs the finder's searches for nearby, recent and favorite restaurants and turns their progress
 * into actions for the reducer. A call to one of the returned functions starts a query;
 * `useReport` watches that query's flags and dispatches requested, success or error.
 * `useSearching` reads the reducer's state back and derives from it what counts as busy. A list
 * that was never filled is kept apart from an empty one, because only the former shows as loading.
 */
import { useEffect, useEffectEvent, type Dispatch } from 'react';

import { FilterRestaurantType } from '@/generated/graphql-gateway/enums';
import { useAuthContext } from '@/state/auth';
import { useGeolocation } from '@/state/geolocation';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { DEFAULT_SEARCH_RADIUS_IN_METERS, type Store } from '@/state/store/record';
import { isValidPosition, type Coordinates } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import {
  searchFavRequested,
  searchFavsError,
  searchFavsSuccess,
  searchNearbyError,
  searchNearbyRequested,
  searchNearbySuccess,
  searchRecentError,
  searchRecentRequested,
  searchRecentSuccess,
  type StoreLocatorState,
  type StoresAction,
} from './stores-state';
import { useNearbyRestaurants, useRestaurants } from './use-restaurant-queries';

type MaybePosition = Coordinates | null | undefined;

const USUAL_COUNT = 20;
/** The gateway widens it when nothing lies within. */
const FIRST_RESTAURANT_RADIUS = 30;
const FROM_NETWORK = { allowFromCache: false };

/** A hundred metres are near enough, and tell less about the guest. */
const round = (degrees: number): number => Math.round(degrees * 1000) / 1000;
/**
 * Applies the rounding to both axes, so 25.76168 is sent as 25.762, and places very close together
 * can yield the same query variables.
 */
export const toCoordinates = ({ lat, lng }: Coordinates) => ({
  userLat: round(lat),
  userLng: round(lng),
});

/** Puts the restaurants first that take orders for pickup now. */
export function useSortStores() {
  const { isStoreAvailableForPickup } = useStoreAvailabilityFns();
  return useStableCallback((stores: readonly Store[], order: 'asc' | 'desc' = 'desc'): Store[] => {
    // With `desc` the available ones match, with `asc` the others do. Both filters keep the
    // incoming order, so A (unavailable), B and C (available) come out as B, C, A by default.
    const isFirst = (store: Store) =>
      isStoreAvailableForPickup(store, store.localTime) === (order === 'desc');
    return [...stores.filter(isFirst), ...stores.filter((store) => !isFirst(store))];
  });
}

interface Search {
  /** Whether anybody has searched yet: until then the list isn't empty but unknown. */
  called: boolean;
  error?: unknown;
  loading: boolean;
  /**
   * Null or undefined once the query has ended is reported as an empty list.
   */
  stores: readonly Store[] | null | undefined;
}

interface Reports {
  requested: () => StoresAction;
  success: (stores: readonly Store[]) => StoresAction;
  error: (error: unknown) => StoresAction;
}

const NEARBY: Reports = {
  requested: searchNearbyRequested,
  success: searchNearbySuccess,
  error: searchNearbyError,
};
const RECENT: Reports = {
  requested: searchRecentRequested,
  success: searchRecentSuccess,
  error: searchRecentError,
};
const FAVORITES: Reports = {
  requested: searchFavRequested,
  success: searchFavsSuccess,
  error: searchFavsError,
};

/** Tells the finder's state whenever the search has got further. */
function useReport(
  { called, error, loading, stores }: Search,
  reports: Reports,
  dispatch: Dispatch<StoresAction>,
  onError?: (error: unknown) => void,
) {
  const sortStores = useSortStores();
  // An effect event sees the latest `reports`, `dispatch` and `onError` without their being
  // dependencies, so a new callback from the caller doesn't send a report again.
  const report = useEffectEvent(() => {
    if (!called) return;
    // The error is tested before `loading`, so a query that carries both is reported as failed.
    if (error) {
      dispatch(reports.error(error));
      onError?.(error);
    } else if (loading) dispatch(reports.requested());
    else dispatch(reports.success(sortStores(stores ?? [])));
  });
  useEffect(() => report(), [called, error, loading, stores]);
}

interface Options {
  storeLocatorDispatch: Dispatch<StoresAction>;
  onNearbyError: (error: unknown) => void;
}

/** The three searches of the restaurant finder; each reports to its state as it goes. */
export function useSearchRestaurants({ storeLocatorDispatch, onNearbyError }: Options) {
  const { isAuthenticated } = useAuthContext();
  const searchRadius =
    useFlag(LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR) || DEFAULT_SEARCH_RADIUS_IN_METERS;
  // One query serves both nearby functions below, so the async one moves the nearby list of the
  // state as well.
  const nearby = useNearbyRestaurants();
  const recent = useRestaurants(FilterRestaurantType.RECENT);
  const favorites = useRestaurants(FilterRestaurantType.FAVORITE);

  useReport(nearby, NEARBY, storeLocatorDispatch, onNearbyError);
  useReport({ ...recent, stores: recent.data?.restaurants?.nodes }, RECENT, storeLocatorDispatch);
  useReport(
    { ...favorites, stores: favorites.data?.restaurants?.nodes },
    FAVORITES,
    storeLocatorDispatch,
  );

  const searchNearbyRestaurants = useStableCallback(
    ({ location, first = USUAL_COUNT }: { location: Coordinates; first?: number }) =>
      void nearby.fetch(
        { first, coordinates: { ...toCoordinates(location), searchRadius } },
        FROM_NETWORK,
      ),
  );
  const searchNearbyRestaurantsAsync = useStableCallback(
    async ({ location, first = USUAL_COUNT }: { location: MaybePosition; first?: number }) => {
      // Resolves without a request, so nothing is reported and the state stays as it was.
      if (!location || !isValidPosition(location)) return undefined;
      const coordinates = { ...toCoordinates(location), searchRadius: FIRST_RESTAURANT_RADIUS };
      return nearby.fetch({ first, coordinates }, FROM_NETWORK);
    },
  );

  const searchOwn = (
    search: ReturnType<typeof useRestaurants>,
    reports: Reports,
    location: MaybePosition,
    first?: number,
  ) => {
    // Without a sign-in there are no lists of one's own to ask for. The empty success is
    // dispatched by hand, since no query runs that `useReport` could report.
    if (!isAuthenticated) storeLocatorDispatch(reports.success([]));
    else if (!location) search.fetch({}, FROM_NETWORK);
    else search.fetch({ coordinates: toCoordinates(location), first }, FROM_NETWORK);
  };
  const searchRecentRestaurants = useStableCallback(
    (location?: MaybePosition, first: number = USUAL_COUNT) =>
      searchOwn(recent, RECENT, location, first),
  );
  // Passes no `first`, so unlike the recent list this one is asked for without a count.
  const searchFavRestaurants = useStableCallback((location?: MaybePosition) =>
    searchOwn(favorites, FAVORITES, location),
  );

  return {
    searchNearbyRestaurants,
    searchNearbyRestaurantsAsync,
    searchRecentRestaurants,
    searchFavRestaurants,
  };
}

type SearchState = Pick<
  StoreLocatorState,
  'searchingNearby' | 'searchingRecent' | 'searchingFavs' | 'storesRecent' | 'storesFavs'
>;

/** Which lists are busy, the check of the location permission included. */
export function useSearching({
  searchingNearby,
  searchingRecent,
  searchingFavs,
  storesRecent,
  storesFavs,
}: SearchState) {
  const { isAuthenticated } = useAuthContext();
  const { coordinatesAvailable, isLoadingPermission, isPermissionGranted } = useGeolocation();
  const rawIsSearching = searchingNearby || searchingRecent || searchingFavs;
  // Runs on mount too: if nothing is being searched then, the finished event goes out before any
  // search has begun.
  useEffect(() => {
    emitEvent(
      rawIsSearching
        ? EventName.STORE_LOCATOR_SEARCHING
        : EventName.STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED,
    );
  }, [rawIsSearching]);
  // A granted permission without coordinates counts as busy, since the place is still awaited. An
  // empty array is truthy, so `!storesRecent` holds for an unknown list but not for a guest who
  // has no recent restaurants.
  return {
    isSearchingNearby:
      (searchingNearby && coordinatesAvailable) ||
      isLoadingPermission ||
      (isPermissionGranted && !coordinatesAvailable),
    isSearchingRecent: searchingRecent || isLoadingPermission || (isAuthenticated && !storesRecent),
    isSearchingFavorites: searchingFavs || isLoadingPermission || (isAuthenticated && !storesFavs),
  };
}
