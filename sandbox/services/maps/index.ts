import { restaurants, type Restaurant } from '../../brand/restaurants';
import type { CreateService, SandboxRequest } from '../../core/service';

const COUNTRIES = { US: 'United States', CA: 'Canada' };
/** A short walk, so that no place lies in a restaurant. */
const WALK_DEGREES = 0.002;

/** The town has one address next to each restaurant. */
const toPlace = (restaurant: Restaurant) => {
  const { address, region, latitude, longitude, number } = restaurant;
  const [houseNumber = '', ...street] = address.address1.split(' ');
  return {
    id: `place_${number}`,
    region,
    streetNumber: String(Number(houseNumber) + 4),
    route: street.join(' '),
    town: `${address.city}, ${address.stateProvinceShort} ${address.postalCode}`,
    address,
    location: { lat: latitude + WALK_DEGREES, lng: longitude },
  };
};
const places = restaurants.map(toPlace);

function autocomplete({ query }: SandboxRequest) {
  const wanted = (query.get('input') ?? '').toLowerCase();
  const country = query.get('components')?.replace('country:', '').toUpperCase();
  const predictions = places
    .filter(({ region }) => !country || region === country)
    .map(({ id, streetNumber, route, town, region }) => ({
      place_id: id,
      description: `${streetNumber} ${route}, ${town}, ${COUNTRIES[region]}`,
      structured_formatting: { main_text: `${streetNumber} ${route}`, secondary_text: town },
    }))
    .filter(({ description }) => description.toLowerCase().includes(wanted));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
}

function geocode({ query }: SandboxRequest) {
  const place = places.find(({ id }) => id === query.get('place_id'));
  if (!place) return { status: 'INVALID_REQUEST', results: [] };
  const { address, region, route, streetNumber, location, id } = place;
  const component = (type: string, long_name: string, short_name = long_name) => ({
    types: [type],
    long_name,
    short_name,
  });
  const address_components = [
    component('street_number', streetNumber),
    component('route', route),
    component('locality', address.city),
    component('administrative_area_level_1', address.stateProvince, address.stateProvinceShort),
    component('country', COUNTRIES[region], region),
    component('postal_code', address.postalCode),
  ];
  return { status: 'OK', results: [{ place_id: id, address_components, geometry: { location } }] };
}

/** Address search and geocoding. As the real one, it answers a refusal with 200. */
export const createMapsService: CreateService = () => ({
  handle(request) {
    const { path, query, headers } = request;
    if (!query.get('key') || headers['x-android-package'] === undefined) {
      return { body: { status: 'REQUEST_DENIED', results: [], predictions: [] } };
    }
    if (path === '/maps/api/place/autocomplete/json') return { body: autocomplete(request) };
    return path === '/maps/api/geocode/json' ? { body: geocode(request) } : { status: 404 };
  },
  reset() {},
});
