import { DeliveryStatus } from '@/generated/graphql-gateway/enums';
import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';
import {
  logDeliveryAddressSubmitted,
  logDeliveryStoreAssigned,
} from '@/state/amplitude/store-events';
import { usePlaceIdDetails } from '@/state/geolocation/use-place-id-details';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { useServiceModeContext } from '@/state/service-mode';
import type { RestaurantNode } from '@/state/store/record';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useGetDeliveryRestaurant } from './use-get-delivery-restaurant';

export enum SelectDeliveryStoreStatus {
  QUOTE_ERROR = 'QUOTE_ERROR',
  QUOTE_UNAVAILABLE = 'QUOTE_UNAVAILABLE',
  QUOTE_SUCCESSFUL = 'QUOTE_SUCCESSFUL',
  UNRECOGNIZED_ADDRESS = 'UNRECOGNIZED_ADDRESS',
}

interface Coordinates {
  lat: number;
  lng: number;
}

interface DeliveryWish {
  address: DeliveryAddressInput;
  phoneNumber: string;
  alias: string;
  isNewAddress: boolean;
  coordinates?: Coordinates;
  placeId?: string;
}

type DeliveryStoreResult =
  | { status: Exclude<SelectDeliveryStoreStatus, SelectDeliveryStoreStatus.QUOTE_SUCCESSFUL> }
  | {
      status: SelectDeliveryStoreStatus.QUOTE_SUCCESSFUL;
      restaurant: RestaurantNode;
      /** Keeps the address and its quote for the order, once the restaurant is the guest's. */
      keepDelivery: () => void;
    };

export function getFailureReason(
  storeId: string | null | undefined,
  hasError: boolean,
): string | undefined {
  if (hasError) return 'Delivery restaurant API fail';
  return storeId ? undefined : 'Restaurant not found';
}

export function useGetCoordinates() {
  const getPlaceIdDetails = usePlaceIdDetails();
  return async ({
    coordinates,
    placeId,
  }: Pick<DeliveryWish, 'coordinates' | 'placeId'>): Promise<Coordinates | undefined> => {
    if (coordinates || !placeId) return coordinates;
    return (await getPlaceIdDetails(placeId))?.coordinates;
  };
}

/** Finds who delivers to an address. Nothing of the order changes before `keepDelivery`. */
export function useSelectDeliveryStore(): (wish: DeliveryWish) => Promise<DeliveryStoreResult> {
  const deliveryRadius = Number(useFlag(LaunchDarklyFlag.DELIVERY_RADIUS_IN_MILES));
  const getCoordinates = useGetCoordinates();
  const getDeliveryRestaurant = useGetDeliveryRestaurant();
  const { setDeliveryAddress, setQuoteId } = useOrderContext();
  const { setDeliverySurchargeFee } = useServiceModeContext();

  return useStableCallback(async (wish: DeliveryWish): Promise<DeliveryStoreResult> => {
    const { address, alias, phoneNumber, isNewAddress } = wish;
    const coordinates = await getCoordinates(wish);
    if (!coordinates) return { status: SelectDeliveryStoreStatus.UNRECOGNIZED_ADDRESS };

    const { data, error } = await getDeliveryRestaurant({
      address,
      deliveryRadius,
      coordinates,
      phoneNumber,
    });
    const { quote, restaurant, quoteId, deliverySurchargeFeeCents } = data;
    const storeId = restaurant?.storeId;
    const failureReason = getFailureReason(storeId, Boolean(error));
    logDeliveryAddressSubmitted({ storeId, failureReason, isNewAddress });

    if (quote === DeliveryStatus.QUOTE_ERROR) {
      return { status: SelectDeliveryStoreStatus.QUOTE_ERROR };
    }
    if (quote !== DeliveryStatus.QUOTE_SUCCESSFUL || !restaurant) {
      return { status: SelectDeliveryStoreStatus.QUOTE_UNAVAILABLE };
    }
    logDeliveryStoreAssigned(restaurant);
    return {
      status: SelectDeliveryStoreStatus.QUOTE_SUCCESSFUL,
      restaurant,
      keepDelivery: () => {
        if (deliverySurchargeFeeCents) setDeliverySurchargeFee(deliverySurchargeFeeCents);
        setQuoteId(quoteId ?? '');
        setDeliveryAddress({
          ...address,
          shouldSave: false,
          alias,
          latitude: coordinates.lat,
          longitude: coordinates.lng,
        });
      },
    };
  });
}
