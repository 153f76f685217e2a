import { androidPackage } from '@/platform/app-info';
import { getApiKey } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';

/** The maps web services: address search and geocoding. */
export const getMapsApiKey = (): string => getApiKey({ key: 'googleMapsAndroid' });
export const MAPS_HEADERS = { 'X-Android-Package': androidPackage };
export const getMapsBaseUrl = (): string =>
  getServiceAddress('maps') ?? 'https://maps.googleapis.com';
