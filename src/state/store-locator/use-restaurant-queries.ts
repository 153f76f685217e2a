/*
 * Wraps two generated lazy queries in a cache and gives each a simpler fetch function. Nothing is
 * requested until fetch is called; the hooks then return the state of the query beside it. Both
 * use cached answers unless the caller passes allowFromCache as false.
 */
import {
  useGetNearbyRestaurantsLazyQuery,
  useGetRestaurantsLazyQuery,
  type FilterRestaurantType,
  type NearbyRestaurantsInput,
  type RestaurantsInput,
} from '@/generated/graphql-gateway';
import { withLazySimpleCache } from '@/remote/with-simple-cache';
import type { Store } from '@/state/store/record';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/**
 * Wrapped once at module level, because a hook made anew in each render would not be the same hook
 * to its component.
 */
const useCachedRestaurants = withLazySimpleCache(useGetRestaurantsLazyQuery);
const useCachedNearbyRestaurants = withLazySimpleCache(useGetNearbyRestaurantsLazyQuery);

export interface CacheOptions {
  /** Takes what an earlier search with the same question found. */
  allowFromCache?: boolean;
}

/** The guest's favourite or recent restaurants. */
export function useRestaurants(filter: FilterRestaurantType) {
  const [run, { data, loading, error, called }] = useCachedRestaurants();
  // Returns nothing, so callers read the result from data. The filter is fixed by the hook, and
  // the options type leaves it out.
  const fetch = useStableCallback(
    (
      options: Omit<RestaurantsInput, 'filter'> = {},
      { allowFromCache = true }: CacheOptions = {},
    ) => void run({ variables: { input: { filter, ...options } }, allowFromCache }),
  );
  return { fetch, data, loading, error, called };
}

export interface NearbyOptions extends NonNullable<NearbyRestaurantsInput['pagination']> {
  coordinates: NearbyRestaurantsInput['coordinates'];
  radiusStrictMode?: boolean;
  serviceModes?: NearbyRestaurantsInput['serviceModes'];
}

/** Restaurants around a place. */
export function useNearbyRestaurants() {
  const [run, { data, loading, error, called }] = useCachedNearbyRestaurants();
  // Also resolves to the restaurants, for callers that need them right away. A gap anywhere in the
  // answer gives undefined, whereas a search without hits gives an empty list.
  const fetch = useStableCallback(
    async (
      { coordinates, radiusStrictMode = false, serviceModes, ...pagination }: NearbyOptions,
      { allowFromCache = true }: CacheOptions = {},
    ): Promise<Store[] | undefined> => {
      // Pagination is whatever remains after the three named options, so a new option that is not
      // about paging has to be taken out by name too.
      const input = { pagination, radiusStrictMode, serviceModes, coordinates };
      const answer = await run({ variables: { input }, allowFromCache });
      return answer.data?.restaurantsV2?.nearby?.nodes ?? undefined;
    },
  );
  return { fetch, stores: data?.restaurantsV2?.nearby?.nodes, loading, error, called };
}
