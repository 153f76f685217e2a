import { router } from 'expo-router';
import { useState } from 'react';

import { getMarkerTypeForAlias } from '@/components/map/alias-markers';
import type { MarkerRequest } from '@/components/map/marker-types';
import { useOrderContext } from '@/state/order';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useDistanceText } from '@/state/store/use-distance';
import { routes } from '@/utils/routing/routes';
import { SessionStorageKeys, WebSessionStorage } from '@/utils/session-storage';

const joinTown = (city?: string | null, state?: string | null, code?: string | null): string =>
  [city, [state, code].filter(Boolean).join(' ')].filter(Boolean).join(', ');

const NO_MARKERS: readonly MarkerRequest[] = [];

function toDeliveryMarkers({
  alias,
  latitude,
  longitude,
}: ReturnType<typeof useOrderContext>['deliveryAddress']): readonly MarkerRequest[] {
  if (!latitude || !longitude) return NO_MARKERS;
  const location = { lat: latitude, lng: longitude };
  return [{ id: 'delivery', type: getMarkerTypeForAlias(alias), location }];
}

/** Where the guest gets the order, and the way to another place. */
export function useStoreLocatorWithMap() {
  const { isDelivery } = useServiceModeContext();
  const { deliveryAddress } = useOrderContext();
  const { store } = useStoreContext();
  const { distanceText, isLoading, canShowDistance } = useDistanceText({
    restaurant: store,
    shouldUseUserCoordinatesIfAvailable: true,
  });
  const [showDialog, setShowDialog] = useState(false);
  const { latitude, longitude } = store;
  const { address1, city, stateProvince, postalCode } = store.physicalAddress ?? {};

  const onConfirm = () => {
    setShowDialog(false);
    router.navigate({
      pathname: isDelivery ? routes.deliveryAddress : routes.storeLocator,
      // A new address would else lead on to the menu.
      params: { redirectUrl: routes.cartCheckout },
    });
    // The guest has just been asked.
    WebSessionStorage.setItem(SessionStorageKeys.HAS_SHOWN_STORE_CHANGE_DIALOG, true);
  };

  return {
    addressLine1: (isDelivery ? deliveryAddress.addressLine1 : address1) ?? '',
    cityStateZip: isDelivery
      ? joinTown(deliveryAddress.city, deliveryAddress.state, deliveryAddress.zip)
      : joinTown(city, stateProvince, postalCode),
    /** Where the map is; nothing when nobody has told it. */
    restaurantCoordinates: latitude && longitude ? { lat: latitude, lng: longitude } : undefined,
    deliveryMarkers: isDelivery ? toDeliveryMarkers(deliveryAddress) : NO_MARKERS,
    isDelivery,
    /** Empty while nobody knows where the guest is. */
    distanceText: !isLoading && canShowDistance ? distanceText : '',
    handleChangeStore: () => setShowDialog(true),
    dialogProps: { showDialog, onConfirm, onDismiss: () => setShowDialog(false) },
  };
}
