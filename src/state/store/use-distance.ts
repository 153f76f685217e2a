import { CoordinateTypes, useGeolocation } from '@/state/geolocation';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { coordinateDistance, readableDistanceFromStore } from '@/utils/restaurant/distance';

import type { Store } from './record';

interface Position {
  lat: number;
  lng: number;
}

/** In miles; nothing while either place isn't known. */
export function calculateDistance(
  storePosition: Position,
  activePosition: Position | null | undefined,
  userPosition: Position | null | undefined,
  shouldUseUserCoordinatesIfAvailable = false,
): number | undefined {
  const origin = (shouldUseUserCoordinatesIfAvailable && userPosition) || activePosition;
  if (!storePosition.lat || !storePosition.lng || !origin?.lat || !origin.lng) return undefined;
  return coordinateDistance(
    { latitude: origin.lat, longitude: origin.lng },
    { latitude: storePosition.lat, longitude: storePosition.lng },
  );
}

interface Query {
  restaurant: Store | null | undefined;
  /** Measures from where the guest is, also when another place is searched. */
  shouldUseUserCoordinatesIfAvailable?: boolean;
}

export function useDistance({
  restaurant,
  shouldUseUserCoordinatesIfAvailable,
}: Query): number | undefined {
  const { activeCoordinates, userCoordinates } = useGeolocation();
  return calculateDistance(
    { lat: restaurant?.latitude ?? 0, lng: restaurant?.longitude ?? 0 },
    activeCoordinates,
    userCoordinates,
    shouldUseUserCoordinatesIfAvailable,
  );
}

export function useDistanceText(query: Query) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const { coordinatesType, isPermissionGranted, loadingUserCoordinates } = useGeolocation();
  const distance = useDistance(query);
  return {
    distanceText: distance ? readableDistanceFromStore(distance, region, formatMessage) : '',
    isLoading: loadingUserCoordinates,
    canShowDistance: coordinatesType === CoordinateTypes.USER && isPermissionGranted,
  };
}
