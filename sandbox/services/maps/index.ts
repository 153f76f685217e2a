/*
 * Answers address searches and geocoding with objects that carry a `status`, built from the list
 * of places. A request needs a key and an Android package header before its path picks the search
 * or the geocoder; any other path gets a 404. Nothing is kept between requests.
 */
import type { CreateService, SandboxRequest } from '../../core/service';

import {
  countryOf,
  describe,
  findByAddress,
  findNearest,
  mainText,
  places,
  searchPlaces,
  secondaryText,
  type Place,
} from './places';

function autocomplete({ query }: SandboxRequest) {
  // `country:ca` becomes `CA`, to be compared with a place's region; without the parameter, places
  // of every country stay.
  const country = query.get('components')?.replace('country:', '').toUpperCase();
  const onlyAddresses = query.get('types') === 'address';
  const predictions = searchPlaces(query.get('input') ?? '')
    .filter(({ region }) => !country || region === country)
    .filter(({ name }) => !onlyAddresses || !name)
    .map((place) => ({
      place_id: place.isLost ? undefined : place.id,
      description: describe(place),
      structured_formatting: { main_text: mainText(place), secondary_text: secondaryText(place) },
    }));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
}

function findPlace(query: URLSearchParams): Place | undefined {
  const [latitude, longitude] = (query.get('latlng') ?? '').split(',').map(Number);
  // Without `latlng` the numbers are 0 and undefined, and text gives NaN; as these are falsy, the
  // address is tried next and then the place id.
  if (latitude && longitude) return findNearest(latitude, longitude);
  const address = query.get('address');
  return address ? findByAddress(address) : places.find(({ id }) => id === query.get('place_id'));
}

function geocode({ query }: SandboxRequest) {
  const place = findPlace(query);
  if (!place) return { status: 'ZERO_RESULTS', results: [] };
  const component = (type: string, long_name: string, short_name = long_name) => ({
    types: [type],
    long_name,
    short_name,
  });
  // Parts that a place lacks, such as a street number, are filtered out rather than sent empty.
  const address_components = [
    component('street_number', place.streetNumber),
    component('route', place.route),
    component('locality', place.city),
    component('administrative_area_level_1', place.stateProvince, place.stateProvinceShort),
    component('country', countryOf(place), place.region),
    component('postal_code', place.postalCode),
  ].filter(({ long_name }) => long_name);
  const { id, location } = place;
  return { status: 'OK', results: [{ place_id: id, address_components, geometry: { location } }] };
}

/** Address search and geocoding. As the real one, it answers a refusal with 200. */
export const createMapsService: CreateService = () => ({
  handle(request) {
    const { path, query, headers } = request;
    // The key's value isn't compared with anything, and the header only has to be present.
    if (!query.get('key') || headers['x-android-package'] === undefined) {
      return { body: { status: 'REQUEST_DENIED', results: [], predictions: [] } };
    }
    if (path === '/maps/api/place/autocomplete/json') return { body: autocomplete(request) };
    return path === '/maps/api/geocode/json' ? { body: geocode(request) } : { status: 404 };
  },
  reset() {},
});
