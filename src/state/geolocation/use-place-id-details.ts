import { useCallback } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getMapsApiKey, getMapsBaseUrl, MAPS_HEADERS } from '@/utils/geolocation/maps-service';
import {
  parsePlaceAddress,
  type ParsedAddress,
  type PlaceComponent,
} from '@/utils/geolocation/parse-place-address';
import { logger } from '@/utils/logger';

export interface PlaceDetails {
  coordinates: { lat: number; lng: number };
  address: ParsedAddress;
}

interface GeocodingAnswer {
  status: string;
  results?: {
    address_components?: PlaceComponent[];
    geometry: { location: { lat: number; lng: number } };
  }[];
}

/** A service that is away, refuses or answers nonsense knows no such place. */
async function fetchPlace(placeId: string) {
  const query = new URLSearchParams({ place_id: placeId, key: getMapsApiKey() });
  const url = `${getMapsBaseUrl()}/maps/api/geocode/json?${query}`;
  try {
    const response = await fetch(url, { headers: MAPS_HEADERS });
    if (!response.ok) return undefined;
    const { status, results } = (await response.json()) as GeocodingAnswer;
    return status === 'OK' ? results?.[0] : undefined;
  } catch {
    return undefined;
  }
}

/** Gives a function that turns a place picked in the address search into coordinates. */
export function usePlaceIdDetails() {
  const streetNameFirst = useFlag(LaunchDarklyFlag.ENABLE_STREET_NUMBER_AFTER_STREET_NAME);
  return useCallback(
    async (placeId: string): Promise<PlaceDetails | undefined> => {
      const place = placeId ? await fetchPlace(placeId) : undefined;
      if (!place) {
        logger.warn(`No details found for selected place with placeId ${placeId}`);
        return undefined;
      }
      const { lat, lng } = place.geometry.location;
      const options = { useISOCountry: true, streetNameFirst };
      return {
        coordinates: { lat, lng },
        address: parsePlaceAddress(place.address_components, options),
      };
    },
    [streetNameFirst],
  );
}
