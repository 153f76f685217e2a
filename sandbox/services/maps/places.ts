import { milesBetween, restaurants, type Restaurant } from '../../brand/restaurants';

export interface Place {
  id: string;
  region: Restaurant['region'];
  /** A park has no street line, a street has no number. */
  streetNumber: string;
  route: string;
  /** Of what isn't an address. */
  name?: string;
  /** The search finds it, but not where it is. */
  isLost?: boolean;
  city: string;
  stateProvince: string;
  stateProvinceShort: string;
  postalCode: string;
  location: { lat: number; lng: number };
}

const COUNTRIES = { US: 'United States', CA: 'Canada' };
/** A short walk, so that no place lies in a restaurant. */
const WALK_DEGREES = 0.002;

/** The town has one address next to each restaurant. */
function nextDoor(restaurant: Restaurant): Place {
  const { address, region, latitude, longitude, number } = restaurant;
  const [houseNumber = '', ...street] = address.address1.split(' ');
  return {
    ...address,
    id: `place_${number}`,
    region,
    streetNumber: String(Number(houseNumber) + 4),
    route: street.join(' '),
    location: { lat: latitude + WALK_DEGREES, lng: longitude - WALK_DEGREES },
  };
}

/** What happens to a delivery is told by its postal code. */
const TROUBLE = ['00000', '99999', '90001', '90002', '90003', '90004'];

/** Both towns have a Trouble Lane, and the odd places that an address search brings. */
function oddPlaces(town: Place): Place[] {
  const { region, location } = town;
  const near = (id: string, odd: Partial<Place>): Place => ({
    ...town,
    id: `${id}_${region}`,
    ...odd,
  });
  return [
    ...TROUBLE.map((postalCode, at) =>
      near(`trouble_${postalCode}`, {
        streetNumber: String(at + 1),
        route: 'Trouble Lane',
        postalCode,
        location: { lat: location.lat + (at + 1) * WALK_DEGREES, lng: location.lng },
      }),
    ),
    near('park', { name: 'Velkaro Park', streetNumber: '', route: '' }),
    near('street', { streetNumber: '', route: 'Endless Road' }),
    near('lost', { streetNumber: '13', route: 'Lost Lane', isLost: true }),
  ];
}

const addresses = restaurants.map(nextDoor);
const towns = (['US', 'CA'] as const).flatMap(
  (region) => addresses.find((place) => place.region === region) ?? [],
);
export const places: readonly Place[] = [...addresses, ...towns.flatMap(oddPlaces)];

export const mainText = ({ name, streetNumber, route }: Place): string =>
  name ?? `${streetNumber} ${route}`.trim();
export const secondaryText = ({ city, stateProvinceShort, postalCode }: Place): string =>
  `${city}, ${stateProvinceShort} ${postalCode}`;
export const countryOf = ({ region }: Place): string => COUNTRIES[region];
export const describe = (place: Place): string =>
  `${mainText(place)}, ${secondaryText(place)}, ${countryOf(place)}`;

const words = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);

/** Places whose description has each word, or its beginning. */
export function searchPlaces(text: string): Place[] {
  const wanted = words(text);
  return places.filter((place) => {
    const said = words(describe(place));
    return wanted.every((word) => said.some((each) => each.startsWith(word)));
  });
}

/** An address that nobody knows is somewhere in its postal code. */
export function findByAddress(address: string): Place | undefined {
  const [exact] = searchPlaces(address);
  return exact ?? places.find(({ postalCode }) => address.includes(postalCode));
}

export function findNearest(latitude: number, longitude: number): Place | undefined {
  const miles = ({ location: { lat, lng } }: Place) =>
    milesBetween({ latitude, longitude }, { latitude: lat, longitude: lng });
  return addresses.toSorted((one, other) => miles(one) - miles(other))[0];
}
