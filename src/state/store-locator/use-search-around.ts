/*
 * Gives its caller a callback that queries the restaurants around a place and resolves with the
 * stores themselves, next to the query's `called` flag. Nothing is dispatched to the finder's
 * state here; the result comes from the promise alone.
 */
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { DEFAULT_SEARCH_RADIUS_IN_METERS, type Store } from '@/state/store/record';
import type { Coordinates } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useNearbyRestaurants } from './use-restaurant-queries';
import { toCoordinates } from './use-search-restaurants';

const FIRST_FEW = 10;

/** Asks for the few restaurants nearest to a place, as they are now. */
export function useSearchAround() {
  // `||` and not `??`, so a flag of 0 falls back to the default of 8000 as well.
  const searchRadius =
    useFlag(LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR) || DEFAULT_SEARCH_RADIUS_IN_METERS;
  const { fetch, called } = useNearbyRestaurants();
  const searchAround = useStableCallback(
    (
      place: Coordinates,
      { radiusStrictMode }: { radiusStrictMode: boolean },
    ): Promise<Store[] | undefined> =>
      fetch(
        {
          first: FIRST_FEW,
          coordinates: { ...toCoordinates(place), searchRadius },
          radiusStrictMode,
        },
        { allowFromCache: false },
      ),
  );
  return { searchAround, called };
}
