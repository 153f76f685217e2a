import { useCallback, useMemo } from 'react';

import { deriveMarkerIcon } from '@/components/map/marker-icons';
import { MarkerTypes, type MarkerInput } from '@/components/map/marker-types';
import { useGeolocation } from '@/state/geolocation';
import { useLocale } from '@/state/intl';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import type { StoreSummary } from '@/state/store-locator/stores-state';
import { isValidPosition } from '@/utils/geolocation/device';
import { useGoogleGeolocationLibrary } from '@/utils/geolocation/use-google-geolocation-library';
import { noop } from '@/utils/noop';

interface Facts {
  /** The guest orders there. */
  isSelected: boolean;
  /** It stands out in the finder. */
  isFocused: boolean;
  isAvailable: boolean;
  isFavorite: boolean;
}

export function getStoreMarkerType({ isSelected, isFocused, isAvailable, isFavorite }: Facts) {
  if (isAvailable) {
    if (isFocused) return MarkerTypes.StoreOpenSelected;
    return isFavorite ? MarkerTypes.StoreFav : MarkerTypes.StoreOpen;
  }
  const isLarge = isSelected ? !isFavorite : isFocused;
  if (isLarge) return MarkerTypes.StoreNotAvailableSelected;
  return isFavorite ? MarkerTypes.StoreFavNotAvailable : MarkerTypes.StoreNotAvailable;
}

interface Options {
  stores?: readonly StoreSummary[];
  favoritesStores?: readonly StoreSummary[] | null;
  restaurantFocused?: StoreSummary | null;
  selectedStoreId?: string | null;
  onPress: (restaurant: StoreSummary) => void;
}

/** Gives a function that lists the finder's markers: the restaurants, then the guest. */
export function useMarkerGenerator({
  stores,
  favoritesStores,
  restaurantFocused,
  selectedStoreId,
  onPress,
}: Options): () => MarkerInput[] {
  const { region } = useLocale();
  const { isPermissionGranted, userCoordinates, manualCoordinates, manualAddress } =
    useGeolocation();
  const { isOpenForPickup, isMobileOrderingAvailable } = useStoreAvailabilityFns();
  const { libraryLoaded } = useGoogleGeolocationLibrary();
  const favoriteIds = useMemo(
    () => new Set(favoritesStores?.map(({ _id }) => _id)),
    [favoritesStores],
  );

  const isGuestKnown = Boolean(userCoordinates ?? (manualCoordinates && manualAddress));
  const guest = isPermissionGranted ? userCoordinates : manualCoordinates;
  const focusedId = restaurantFocused?._id;
  const focusedLat = restaurantFocused?.latitude;
  const focusedLng = restaurantFocused?.longitude;

  return useCallback(() => {
    if (!libraryLoaded) return [];

    const toMarker = (store: StoreSummary): MarkerInput[] => {
      const { _id, latitude: lat, longitude: lng, country, address } = store;
      const location = { lat, lng };
      if (!_id || !isValidPosition(location)) return [];
      const isSelected = _id === selectedStoreId;
      const isFocused = _id === focusedId;
      const isAvailable =
        isMobileOrderingAvailable(store) &&
        isOpenForPickup(store) &&
        Boolean(region && country.toUpperCase().startsWith(region));
      const isFavorite = favoriteIds.has(_id);
      const type = getStoreMarkerType({ isSelected, isFocused, isAvailable, isFavorite });
      return [
        {
          id: _id,
          type,
          location,
          icon: deriveMarkerIcon(type),
          label: address,
          onPress: () => onPress(store),
          isSelected,
          isFocused,
          visible: true,
          preventMarkerPress: false,
        },
      ];
    };

    const markers = (stores ?? []).flatMap(toMarker);
    if (!isGuestKnown || !isValidPosition(guest)) return markers;
    return [
      ...markers,
      {
        id: 'user',
        type: MarkerTypes.User,
        location: guest,
        icon: deriveMarkerIcon(MarkerTypes.User),
        onPress: noop,
        isSelected: false,
        isFocused: false,
        // A guest who stands in the restaurant would hide its marker.
        visible: guest.lat !== focusedLat && guest.lng !== focusedLng,
        preventMarkerPress: true,
      },
    ];
  }, [
    libraryLoaded,
    stores,
    isGuestKnown,
    guest,
    selectedStoreId,
    focusedId,
    focusedLat,
    focusedLng,
    isMobileOrderingAvailable,
    isOpenForPickup,
    region,
    favoriteIds,
    onPress,
  ]);
}
