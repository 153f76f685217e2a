import { fromZonedTime, formatInTimeZone } from 'date-fns-tz';

export type Mode =
  'EAT_IN' | 'TAKEOUT' | 'DRIVE_THRU' | 'MOBILE_ORDER_DRIVE_THRU' | 'CURBSIDE' | 'DELIVERY';

/** When a restaurant is open. All but the regular ones follow the clock, so that tests find them so. */
export type Opening = 'always' | 'regular' | 'closing-soon' | 'closed-until-tomorrow';

export interface Restaurant {
  /** Of the content service's document; guests' favourites are kept by it. */
  id: string;
  /** What menus, prices and orders call it. */
  number: string;
  /** What searches and delivery quotes call it. */
  storeId: string;
  name: string;
  region: 'US' | 'CA';
  address: {
    address1: string;
    city: string;
    stateProvince: string;
    stateProvinceShort: string;
    postalCode: string;
  };
  latitude: number;
  longitude: number;
  timezone: string;
  phoneNumber: string;
  vendor: 'HALVERN' | 'BRINK' | 'NCR' | 'SICOM';
  modes: readonly Mode[];
  opening: Opening;
  isOneMenu: boolean;
  isPosOnline: boolean;
  hasMobileOrdering: boolean;
  /** Its grill is lit early. */
  hasBurgersForBreakfast: boolean;
  /** What it doesn't make. */
  missing: readonly string[];
}

const EVERY_MODE: readonly Mode[] = [
  'EAT_IN',
  'TAKEOUT',
  'DRIVE_THRU',
  'MOBILE_ORDER_DRIVE_THRU',
  'CURBSIDE',
  'DELIVERY',
];
const PICKUP: readonly Mode[] = EVERY_MODE.filter((mode) => mode !== 'DELIVERY');

type Row = Partial<Restaurant> &
  Pick<Restaurant, 'name' | 'latitude' | 'longitude'> & { street: string; zip: string };

const make =
  (
    region: Restaurant['region'],
    city: string,
    [stateProvince, stateProvinceShort]: [string, string],
    timezone: string,
    firstNumber: number,
  ) =>
  ({ street, zip, ...row }: Row, at: number): Restaurant => {
    const number = String(firstNumber + at);
    return {
      id: `restaurant_${number}`,
      number,
      storeId: `store-${number}`,
      region,
      address: { address1: street, city, stateProvince, stateProvinceShort, postalCode: zip },
      timezone,
      phoneNumber: region === 'US' ? `+1305555${number.slice(-4)}` : `+1416555${number.slice(-4)}`,
      vendor: 'HALVERN',
      modes: EVERY_MODE,
      opening: 'always',
      isOneMenu: true,
      isPosOnline: true,
      hasMobileOrdering: true,
      hasBurgersForBreakfast: false,
      missing: [],
      ...row,
    };
  };

const miami: readonly Row[] = [
  {
    name: 'Bayside',
    street: '401 Biscayne Blvd',
    zip: '33132',
    latitude: 25.7781,
    longitude: -80.187,
  },
  {
    name: 'Flagler Street',
    street: '120 W Flagler St',
    zip: '33130',
    latitude: 25.7743,
    longitude: -80.1937,
    vendor: 'BRINK',
    isOneMenu: false,
    missing: ['item-rings'],
  },
  {
    name: 'Brickell',
    street: '900 Brickell Ave',
    zip: '33131',
    latitude: 25.7651,
    longitude: -80.1912,
    opening: 'closed-until-tomorrow',
  },
  {
    name: 'Wynwood',
    street: '2520 NW 2nd Ave',
    zip: '33127',
    latitude: 25.8011,
    longitude: -80.1994,
    isPosOnline: false,
  },
  {
    name: 'Little Havana',
    street: '1600 SW 8th St',
    zip: '33135',
    latitude: 25.7655,
    longitude: -80.2204,
    hasMobileOrdering: false,
  },
  {
    name: 'Edgewater',
    street: '2900 Biscayne Blvd',
    zip: '33137',
    latitude: 25.8041,
    longitude: -80.1896,
    modes: PICKUP,
    opening: 'closing-soon',
  },
  {
    name: 'Coral Way',
    street: '2200 Coral Way',
    zip: '33145',
    latitude: 25.7502,
    longitude: -80.2301,
    opening: 'regular',
  },
  {
    name: 'Airport',
    street: '2100 NW 42nd Ave',
    zip: '33142',
    latitude: 25.7953,
    longitude: -80.2655,
    modes: ['EAT_IN', 'TAKEOUT'],
  },
  {
    name: 'Coconut Grove',
    street: '3015 Grand Ave',
    zip: '33133',
    latitude: 25.7282,
    longitude: -80.2421,
    hasBurgersForBreakfast: true,
  },
  {
    name: 'Miami Beach',
    street: '1400 Collins Ave',
    zip: '33139',
    latitude: 25.7867,
    longitude: -80.1301,
    opening: 'regular',
  },
  {
    name: 'Hialeah',
    street: '900 E 25th St',
    zip: '33013',
    latitude: 25.8451,
    longitude: -80.2622,
    vendor: 'SICOM',
    isOneMenu: false,
  },
  {
    name: 'Kendall',
    street: '8800 SW 107th Ave',
    zip: '33176',
    latitude: 25.6865,
    longitude: -80.3672,
    missing: ['item-shake', 'item-fries'],
  },
];

const toronto: readonly Row[] = [
  {
    name: 'Front Street',
    street: '65 Front St W',
    zip: 'M5J 1E6',
    latitude: 43.6453,
    longitude: -79.3806,
  },
  {
    name: 'Queen West',
    street: '510 Queen St W',
    zip: 'M5V 2B3',
    latitude: 43.6475,
    longitude: -79.4012,
    isOneMenu: false,
    vendor: 'BRINK',
    missing: ['item-rings'],
  },
  {
    name: 'Yonge and Bloor',
    street: '2 Bloor St E',
    zip: 'M4W 1A8',
    latitude: 43.6704,
    longitude: -79.3863,
    opening: 'closed-until-tomorrow',
  },
  {
    name: 'Liberty Village',
    street: '171 East Liberty St',
    zip: 'M6K 3P6',
    latitude: 43.6381,
    longitude: -79.4205,
    isPosOnline: false,
  },
  {
    name: 'Danforth',
    street: '348 Danforth Ave',
    zip: 'M4K 1N8',
    latitude: 43.6776,
    longitude: -79.3521,
    hasMobileOrdering: false,
  },
  {
    name: 'Harbourfront',
    street: '207 Queens Quay W',
    zip: 'M5J 1A7',
    latitude: 43.6389,
    longitude: -79.3812,
    modes: PICKUP,
    opening: 'closing-soon',
  },
  {
    name: 'Leslieville',
    street: '1015 Queen St E',
    zip: 'M4M 1K3',
    latitude: 43.6618,
    longitude: -79.3378,
    opening: 'regular',
  },
  {
    name: 'Little Italy',
    street: '600 College St',
    zip: 'M6G 1B4',
    latitude: 43.6553,
    longitude: -79.4137,
  },
  {
    name: 'Eglinton',
    street: '20 Eglinton Ave E',
    zip: 'M4P 1A9',
    latitude: 43.7071,
    longitude: -79.3969,
    hasBurgersForBreakfast: true,
  },
  {
    name: 'Scarborough',
    street: '300 Borough Dr',
    zip: 'M1P 4P5',
    latitude: 43.7756,
    longitude: -79.2578,
    opening: 'regular',
  },
  {
    name: 'Union Station',
    street: '61 Front St W',
    zip: 'M5J 1E5',
    latitude: 43.6452,
    longitude: -79.3801,
    modes: ['EAT_IN', 'TAKEOUT'],
  },
  {
    name: 'High Park',
    street: '1820 Bloor St W',
    zip: 'M6P 3K6',
    latitude: 43.6539,
    longitude: -79.4669,
    missing: ['item-shake', 'item-fries'],
  },
];

export const restaurants: readonly Restaurant[] = [
  ...miami.map(make('US', 'Miami', ['Florida', 'FL'], 'America/New_York', 1101)),
  ...toronto.map(make('CA', 'Toronto', ['Ontario', 'ON'], 'America/Toronto', 5101)),
];

export const findRestaurant = (wanted: string | null | undefined): Restaurant | undefined =>
  restaurants.find(({ number }) => number === wanted);

const EARTH_MILES = 3958.8;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function milesBetween(
  one: { latitude: number; longitude: number },
  other: { latitude: number; longitude: number },
): number {
  const half =
    Math.sin(radians(other.latitude - one.latitude) / 2) ** 2 +
    Math.cos(radians(one.latitude)) *
      Math.cos(radians(other.latitude)) *
      Math.sin(radians(other.longitude - one.longitude) / 2) ** 2;
  return 2 * EARTH_MILES * Math.asin(Math.sqrt(half));
}

const ISO = "yyyy-MM-dd'T'HH:mm:ssXXX";
const DAY_MS = 86_400_000;
const HALF_HOUR_MS = 30 * 60_000;
const QUARTER_MS = 15 * 60_000;

interface Window {
  open: Date;
  close: Date;
}

/**
 * The restaurant's own clock and calendar. Restaurants that close soon or are closed today are so by
 * the machine's clock: whenever one looks, and until a test moves the sandbox's time on.
 */
export class LocalTime {
  constructor(
    private readonly restaurant: Restaurant,
    private readonly now: Date,
    private readonly machineTime = new Date(),
  ) {}

  private show = (date: Date, pattern: string): string =>
    formatInTimeZone(date, this.restaurant.timezone, pattern);

  format = (date: Date): string => this.show(date, ISO);
  get text(): string {
    return this.format(this.now);
  }

  /** That time of day, today or `days` days from now. */
  at(time: string, days = 0): Date {
    // Counted in dates: a day on which the clocks change has no 24 hours.
    const date = new Date(Date.parse(this.show(this.now, 'yyyy-MM-dd')) + days * DAY_MS);
    return fromZonedTime(`${date.toISOString().slice(0, 10)}T${time}`, this.restaurant.timezone);
  }

  private windowOn(days: number): Window | undefined {
    const { opening } = this.restaurant;
    if (opening === 'always')
      return { open: this.at('00:00', days), close: this.at('00:00', days + 1) };
    if (opening === 'regular')
      return { open: this.at('06:00', days), close: this.at('23:00', days) };
    if (opening === 'closed-until-tomorrow') {
      const open = this.at('10:00', days);
      const isToday = this.show(open, 'yyyy-MM-dd') === this.show(this.machineTime, 'yyyy-MM-dd');
      return isToday ? undefined : { open, close: this.at('22:00', days) };
    }
    const machineTime = this.machineTime.getTime();
    const soon = Math.ceil((machineTime + HALF_HOUR_MS) / QUARTER_MS) * QUARTER_MS;
    const movedDays = Math.round((this.now.getTime() - machineTime) / DAY_MS);
    const close = new Date(soon + (movedDays + days) * DAY_MS);
    return { open: new Date(close.getTime() - DAY_MS / 2), close };
  }

  private around(): { current: Window; next: Window } {
    const windows = [-2, -1, 0, 1, 2].flatMap((days) => this.windowOn(days) ?? []);
    return {
      current: windows.findLast(({ open }) => open <= this.now)!,
      next: windows.find(({ open }) => open > this.now)!,
    };
  }

  /** The opening around now, or the last one, and the next. */
  hours() {
    const { current, next } = this.around();
    return {
      open: this.format(current.open),
      close: this.format(current.close),
      nextOpen: this.format(next.open),
      nextClose: this.format(next.close),
      isOpen24Hours: this.restaurant.opening === 'always',
    };
  }

  isOpen = (): boolean => this.now < this.around().current.close;

  /** Times of day for the week, Sunday first. */
  week(): Record<string, string | null> {
    const today = Number(this.show(this.now, 'i')) % 7;
    const names = ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'];
    return Object.fromEntries(
      names.flatMap((name, day) => {
        const window = this.windowOn((day - today + 7) % 7);
        const close = window && this.show(window.close, 'HH:mm:ss');
        return [
          [`${name}Open`, window ? this.show(window.open, 'HH:mm:ss') : null],
          [`${name}Close`, close === '00:00:00' ? '23:59:59' : (close ?? null)],
        ];
      }),
    );
  }
}
