import type { PlaceComponent } from '@/platform/places';

import { RegionToISOs } from './countries';

export interface ParsedAddress {
  addressLine1: string;
  addressLine2: string;
  city: string;
  route: string;
  state: string;
  streetNumber: string;
  zip: string;
  country?: string;
}

const CITY_TYPES = [
  'locality',
  'sublocality',
  'postal_town',
  'administrative_area_level_2',
  'administrative_area_level_3',
];

/** Reads the maps service's parts of a place as a postal address. */
export function parsePlaceAddress(
  components: readonly PlaceComponent[] | null | undefined,
  {
    useISOCountry = false,
    streetNameFirst = false,
  }: { useISOCountry?: boolean; streetNameFirst?: boolean } = {},
): ParsedAddress {
  const part = (type: string) => components?.find(({ types }) => types.includes(type));
  const long = (type: string) => part(type)?.long_name ?? '';
  const short = (type: string) => part(type)?.short_name ?? '';

  const streetNumber = long('street_number');
  const route = long('route');
  const street = streetNameFirst ? `${route} ${streetNumber}` : `${streetNumber} ${route}`;
  const country = short('country');
  return {
    addressLine1: streetNumber && route ? street : '',
    addressLine2: '',
    city: CITY_TYPES.map(long).find(Boolean) ?? '',
    route,
    state: short('administrative_area_level_1'),
    streetNumber,
    zip: long('postal_code'),
    country: useISOCountry && components ? RegionToISOs[country] : country,
  };
}
