import { androidPackage } from '@/platform/app-info';
import { getApiKey, getServiceAddress } from '@/platform/build-settings';

const getMapsApiKey = () => getApiKey('googleMapsAndroid');
const getMapsBaseUrl = () => getServiceAddress('maps') ?? 'https://maps.googleapis.com';
const MAPS_HEADERS = { 'X-Android-Package': androidPackage };
/** On a network that the phone has left, nobody ever answers a guest who waits for a place. */
const ANSWER_LIMIT_MS = 20_000;

/** A piece of an address, such as its city. */
export interface PlaceComponent {
  long_name: string;
  short_name: string;
  types: readonly string[];
}

/** What the address search offers for a text. */
export interface LocationPrediction {
  /** Empty when the service knows the name only. */
  placeId: string;
  description: string;
  mainText: string;
  secondaryText: string;
}

export interface Place {
  coordinates: { lat: number; lng: number };
  components?: PlaceComponent[];
}

/** One of them names the place. */
export type PlaceQuery =
  | { placeId: string }
  /** As one would write it on an envelope. */
  | { address: string }
  | { coordinates: { lat: number; lng: number } };

interface AutocompleteAnswer {
  predictions?: {
    place_id?: string;
    description?: string;
    structured_formatting?: { main_text?: string; secondary_text?: string };
  }[];
}

interface GeocodingAnswer {
  status: string;
  results?: {
    address_components?: PlaceComponent[];
    geometry: { location: { lat: number; lng: number } };
  }[];
}

/** Places whose names fit a text. Throws when the service can't be asked. */
export async function findPredictions(
  input: string,
  { addressesOnly = false, region }: { addressesOnly?: boolean; region?: string } = {},
): Promise<LocationPrediction[]> {
  const query = [
    `key=${getMapsApiKey()}`,
    `input=${encodeURIComponent(input)}`,
    ...(addressesOnly ? ['types=address'] : []),
    ...(region ? [`components=country:${region}`] : []),
  ].join('&');
  const url = `${getMapsBaseUrl()}/maps/api/place/autocomplete/json?${query}`;
  const response = await fetch(url, { headers: MAPS_HEADERS });
  if (!response.ok) throw new Error(`Places Autocomplete API error: ${response.status}`);
  const { predictions = [] } = (await response.json()) as AutocompleteAnswer;
  return predictions.map(({ place_id, description, structured_formatting }) => ({
    placeId: place_id ?? '',
    description: description ?? '',
    mainText: structured_formatting?.main_text ?? '',
    secondaryText: structured_formatting?.secondary_text ?? '',
  }));
}

function toParameter(query: PlaceQuery): Record<string, string> {
  if ('placeId' in query) return { place_id: query.placeId };
  if ('address' in query) return { address: query.address };
  return { latlng: `${query.coordinates.lat},${query.coordinates.lng}` };
}

/** Where a place is and how it is written. A service that is away or refuses knows no place. */
export async function findPlace(query: PlaceQuery): Promise<Place | undefined> {
  const parameters = new URLSearchParams({ ...toParameter(query), key: getMapsApiKey() });
  const url = `${getMapsBaseUrl()}/maps/api/geocode/json?${parameters}`;
  const aborter = new AbortController();
  const limit = setTimeout(() => aborter.abort(), ANSWER_LIMIT_MS);
  try {
    const response = await fetch(url, { headers: MAPS_HEADERS, signal: aborter.signal });
    if (!response.ok) return undefined;
    const { status, results } = (await response.json()) as GeocodingAnswer;
    const place = status === 'OK' ? results?.[0] : undefined;
    if (!place) return undefined;
    const { lat, lng } = place.geometry.location;
    return { coordinates: { lat, lng }, components: place.address_components };
  } catch {
    return undefined;
  } finally {
    clearTimeout(limit);
  }
}
