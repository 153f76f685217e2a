import { useCallback } from 'react';

import { findPlace, type PlaceQuery } from '@/platform/places';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { parsePlaceAddress, type ParsedAddress } from '@/utils/geolocation/parse-place-address';
import { logger } from '@/utils/logger';

export interface PlaceDetails {
  coordinates: { lat: number; lng: number };
  address: ParsedAddress;
}

/** Gives a function that finds where a place is and how its address is written here. */
export function usePlaceDetails() {
  const streetNameFirst = useFlag(LaunchDarklyFlag.ENABLE_STREET_NUMBER_AFTER_STREET_NAME);
  return useCallback(
    async (query: PlaceQuery): Promise<PlaceDetails | undefined> => {
      const place = await findPlace(query);
      if (!place) return undefined;
      const options = { useISOCountry: true, streetNameFirst };
      return {
        coordinates: place.coordinates,
        address: parsePlaceAddress(place.components, options),
      };
    },
    [streetNameFirst],
  );
}

/** Gives a function that turns a place picked in the address search into coordinates. */
export function usePlaceIdDetails() {
  const getPlaceDetails = usePlaceDetails();
  return useCallback(
    async (placeId: string): Promise<PlaceDetails | undefined> => {
      const details = placeId ? await getPlaceDetails({ placeId }) : undefined;
      if (!details) logger.warn(`No details found for selected place with placeId ${placeId}`);
      return details;
    },
    [getPlaceDetails],
  );
}
