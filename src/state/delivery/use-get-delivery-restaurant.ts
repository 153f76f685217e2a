import { CombinedGraphQLErrors } from '@apollo/client/errors';

import {
  useDeliveryRestaurantLazyQuery,
  useGetDeliveryRestaurantsLazyQuery,
  useGetFirstQuoteLazyQuery,
} from '@/generated/graphql-gateway';
import { DeliveryStatus } from '@/generated/graphql-gateway/enums';
import type { DeliveryWaypointInput, StoreLocationInput } from '@/generated/graphql-gateway/types';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { RestaurantNode } from '@/state/store/record';
import { platform } from '@/utils/environment';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

const METERS_IN_MILE = 1.60934 * 1000;
/** Asked of the network each time: a quote is for now. */
const fetchPolicy = 'no-cache';

interface Wish {
  address: DeliveryWaypointInput;
  deliveryRadius: number;
  coordinates: { lat: number; lng: number };
  phoneNumber: string;
}

export interface DeliveryOffer {
  quote?: DeliveryStatus | null;
  restaurant?: RestaurantNode | null;
  deliverySurchargeFeeCents?: number | null;
  quoteId?: string | null;
  storeId?: string | null;
}

interface LookupResult {
  data: DeliveryOffer;
  error?: { message: string };
}

const toStoreLocation = ({
  storeId,
  phoneNumber,
  latitude,
  longitude,
  physicalAddress,
}: RestaurantNode): StoreLocationInput[] =>
  storeId && latitude && longitude
    ? [{ storeId, phoneNumber, coordinates: { latitude, longitude }, physicalAddress }]
    : [];

/** The gateway couldn't be asked. That is no "nobody delivers there": the guest may try again. */
const isUnanswered = (error: unknown): boolean =>
  error instanceof Error && !CombinedGraphQLErrors.is(error);

/** Finds the restaurant that delivers to an address. A failure is in the answer, not thrown. */
export function useGetDeliveryRestaurant(): (wish: Wish) => Promise<LookupResult> {
  const isQuotedFirst = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_FIRST_QUOTE_V2);
  const [getDeliveryRestaurant] = useDeliveryRestaurantLazyQuery({ fetchPolicy });
  const [getDeliveryRestaurants] = useGetDeliveryRestaurantsLazyQuery({ fetchPolicy });
  const [getFirstQuote] = useGetFirstQuoteLazyQuery({ fetchPolicy });

  const askForRestaurant = async (dropoff: DeliveryWaypointInput, miles: number) => {
    const { data, error } = await getDeliveryRestaurant({
      variables: { dropoff, searchRadius: miles * METERS_IN_MILE, platform: platform() },
    });
    const found = data?.deliveryRestaurant;
    return { data: { ...found, storeId: found?.restaurant?.storeId }, error };
  };

  const askForFirstQuote = async (
    dropoff: DeliveryWaypointInput,
    { coordinates, ...wish }: Wish,
  ) => {
    const near = await getDeliveryRestaurants({
      variables: {
        input: {
          coordinates: {
            userLat: coordinates.lat,
            userLng: coordinates.lng,
            // This search takes miles, unlike all others.
            searchRadius: wish.deliveryRadius,
          },
        },
      },
    });
    const nodes = (near.data?.deliveryRestaurants?.nodes ?? []).filter((node) => node !== null);
    if (near.error || nodes.length === 0) {
      const error = near.error ?? { message: 'Delivery not available for current address' };
      return { data: { quote: DeliveryStatus.QUOTE_UNAVAILABLE }, error };
    }
    const { data, error } = await getFirstQuote({
      variables: { dropoff, storeAddresses: nodes.flatMap(toStoreLocation), platform: platform() },
    });
    const quoted = data?.firstQuote;
    const restaurant = nodes.find(({ storeId }) => storeId === quoted?.storeId);
    return { data: { ...quoted, restaurant }, error };
  };

  return useStableCallback(async (wish) => {
    const { address, coordinates, phoneNumber, deliveryRadius } = wish;
    const { lat: latitude, lng: longitude } = coordinates;
    const dropoff = { ...address, latitude, longitude, phoneNumber };
    const result = await (isQuotedFirst
      ? askForFirstQuote(dropoff, wish)
      : askForRestaurant(dropoff, deliveryRadius));
    return isUnanswered(result.error)
      ? { ...result, data: { quote: DeliveryStatus.QUOTE_ERROR } }
      : result;
  });
}
