import { useGetRestaurantQuery } from '@/generated/graphql-gateway';
import { useGetRestaurantsQuery, type RestaurantFragment } from '@/generated/sanity-graphql';
import { mergeRestaurantData, type Store } from '@/state/store/record';

/** A restaurant as its page shows it: its document with the gateway's live record over it. */
export interface StoreDetails extends Store {
  amenities: RestaurantFragment['amenities'];
  picture: RestaurantFragment['restaurantImage'];
}

/** Links name a restaurant by its number or by its document's id. */
export function useGetStoreDetails(id: string) {
  const filter = Number.isNaN(Number(id)) ? { _id: id } : { number: id };
  const content = useGetRestaurantsQuery({ variables: { filter, limit: 1 }, skip: !id });
  const document = content.data?.allRestaurants[0];
  const gateway = useGetRestaurantQuery({
    variables: { storeId: document?.number },
    skip: !document?.number,
    fetchPolicy: 'cache-and-network',
  });
  const live = gateway.data?.restaurant;
  const restaurant: StoreDetails | undefined =
    live && document
      ? {
          ...mergeRestaurantData({
            tovarRestaurant: live,
            sanityStore: document as unknown as Store,
          }),
          amenities: document.amenities,
          picture: document.restaurantImage,
        }
      : undefined;
  const loading = content.loading || gateway.loading;
  return {
    restaurant,
    error: gateway.error ?? content.error,
    loading,
    /** Both have answered, and there is no such restaurant. */
    isUnknown: !loading && !restaurant,
  };
}
