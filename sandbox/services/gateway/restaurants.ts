/*
 * Answers questions about restaurants: one restaurant's hours, searches near a place, and whether
 * and from where a delivery can be made. Searches share one path, in which `nodeOf` builds the
 * full answer for each restaurant of the region and `search` then filters, sorts and cuts the
 * list. The fields differ in the unit of their radius and in the service modes that they force.
 * Time comes from the call's memory and not from the system clock, so opening hours follow the
 * sandbox's time.
 */
import { dayPartsOf } from '../../brand/day-parts';
import {
  findRestaurant,
  LocalTime,
  milesBetween,
  restaurants,
  type Mode,
  type Restaurant,
} from '../../brand/restaurants';

import { type Call } from './context';
import { surchargeFor } from './fees';
import { refuse } from './refuse';

interface Position {
  userLat: number;
  userLng: number;
  searchRadius?: number | null;
}

const METRES_PER_MILE = 1609.344;
/**
 * Used when no radius is given, and as the least radius of a search that isn't strict.
 */
const DEFAULT_RADIUS_MILES = 20;
/** In this postal area nobody delivers, and every quote there fails. */
export const UNDELIVERABLE_ZIP = '00000';
const QUOTE_FAILS_ZIP = '99999';

/** Its hours, as they are for every way of getting the food. */
function hoursOf(restaurant: Restaurant, call: Call) {
  // One local time serves the whole answer, so that the text, the week and the open state can't
  // contradict each other.
  const local = new LocalTime(restaurant, call.memory.now());
  const hours = local.hours();
  const week = local.week();
  // A mode that the restaurant lacks gives null, which differs from a week in which it is closed.
  const has = (mode: Mode) => (restaurant.modes.includes(mode) ? week : null);
  return {
    localTime: local.text,
    timezone: restaurant.timezone,
    isOneMenu: restaurant.isOneMenu,
    deliveryHours: has('DELIVERY'),
    diningRoomHours: has('EAT_IN'),
    driveThruHours: has('DRIVE_THRU'),
    mobileOrderDriveThruHours: has('MOBILE_ORDER_DRIVE_THRU'),
    serviceModeHours: restaurant.modes.map((serviceMode) => ({ serviceMode, ...hours })),
    dayPartHours: dayPartsOf(restaurant).map(({ key, open, close }) => ({
      dayPart: key,
      open: local.format(local.at(open)),
      close: local.format(local.at(close)),
    })),
    fastestServiceMode: restaurant.modes.includes('MOBILE_ORDER_DRIVE_THRU')
      ? 'MOBILE_ORDER_DRIVE_THRU'
      : 'TAKEOUT',
    isNonTraditional: restaurant.name === 'Airport',
    accessInstructions: restaurant.name === 'Airport' ? 'Past security, by gate D30' : null,
    isOrderEtaEnabled: local.isOpen() && restaurant.isPosOnline && restaurant.hasMobileOrdering,
    orderEtaValue: 8,
    isOpen: local.isOpen(),
  };
}

/**
 * Without a position the distance is null. `search` then keeps the node whatever the radius and
 * sorts it as 0. `isRecent` compares restaurants by identity, so the guest's orders must hold the
 * very objects of the restaurant list and not copies.
 */
function nodeOf(restaurant: Restaurant, call: Call, from?: Position | null) {
  const { id, number, name, region, address, vendor, modes } = restaurant;
  // Falsy when nobody is signed in, and then nothing is a favorite or recent.
  const guest = call.user && call.memory.guestOf(call.user);
  const has = (mode: Mode) => modes.includes(mode);
  return {
    ...hoursOf(restaurant, call),
    _id: id,
    id,
    storeId: restaurant.storeId,
    number,
    name,
    isAvailable: restaurant.isPosOnline,
    posVendor: vendor,
    chaseMerchantId: region === 'CA' ? `merchant-${number}` : null,
    distanceInMiles: from
      ? milesBetween(restaurant, { latitude: from.userLat, longitude: from.userLng })
      : null,
    driveThruLaneType: has('DRIVE_THRU') ? 'Single' : 'None',
    email: [`${number}@restaurants.velkaro.example`],
    environment: 'PROD',
    franchiseGroupId: 100,
    franchiseGroupName: `Velkaro ${region}`,
    frontCounterClosed: false,
    hasBreakfast: true,
    hasVizirasForBreakfast: restaurant.hasBurgersForBreakfast,
    hasDelivery: has('DELIVERY'),
    hasDineIn: has('EAT_IN'),
    hasDriveThru: has('DRIVE_THRU'),
    hasMobileOrderDriveThru: has('MOBILE_ORDER_DRIVE_THRU'),
    hasMobileOrdering: restaurant.hasMobileOrdering,
    hasParking: has('CURBSIDE'),
    hasPlayground: false,
    hasTakeOut: has('TAKEOUT'),
    hasWifi: true,
    hasLoyalty: true,
    isDarkKitchen: false,
    isHalal: ['Coral Way', 'Little Italy'].includes(name),
    isFavorite: Boolean(guest?.details.favoriteStores.some(({ storeId }) => storeId === id)),
    isRecent: Boolean(guest?.placedOrders().some((order) => order.restaurant === restaurant)),
    latitude: restaurant.latitude,
    longitude: restaurant.longitude,
    // Builds for development take orders only at restaurants of this status.
    mobileOrderingStatus: restaurant.hasMobileOrdering ? 'dev' : 'beta',
    phoneNumber: restaurant.phoneNumber,
    physicalAddress: { ...address, address2: '', country: region === 'US' ? 'USA' : 'Canada' },
    pos: { vendor },
    posRestaurantId: `pos-${number}`,
    status: 'Open',
  };
}

interface SearchInput {
  coordinates?: Position | null;
  filter?: 'FAVORITE' | 'NEARBY' | 'RECENT' | null;
  first?: number | null;
  pagination?: { first?: number | null } | null;
  serviceModes?: Mode[] | null;
  radiusStrictMode?: boolean | null;
}

/** The region's restaurants that fit, nearest first. */
function search(input: SearchInput, call: Call, radiusInMiles: (radius: number) => number) {
  const { coordinates, filter, serviceModes, radiusStrictMode } = input;
  // A radius of 0 counts as not given. The default is already in miles and must not be converted.
  const radius = coordinates?.searchRadius
    ? radiusInMiles(coordinates.searchRadius)
    : DEFAULT_RADIUS_MILES;
  // Not strict: what lies a little further comes too.
  const limit = radiusStrictMode === false ? Math.max(radius, DEFAULT_RADIUS_MILES) : radius;
  // Favorites and recent restaurants are shown however far away they are.
  const isNearby = filter !== 'FAVORITE' && filter !== 'RECENT';
  // Nodes are built before filtering because the filters need what `nodeOf` works out: distance,
  // favorite, recent and modes. A restaurant passes the last filter if it has any one of the
  // wanted modes, and an empty list of modes asks for nothing.
  const found = restaurants
    .filter(({ region }) => region === call.region)
    .map((restaurant) => nodeOf(restaurant, call, coordinates))
    .filter((node) => (filter === 'FAVORITE' ? node.isFavorite : true))
    .filter((node) => (filter === 'RECENT' ? node.isRecent : true))
    .filter(
      ({ distanceInMiles }) => !isNearby || distanceInMiles === null || distanceInMiles <= limit,
    )
    .filter(
      ({ serviceModeHours }) =>
        !serviceModes?.length ||
        serviceModeHours.some(({ serviceMode }) => serviceModes.includes(serviceMode)),
    )
    .sort((a, b) => (a.distanceInMiles ?? 0) - (b.distanceInMiles ?? 0));
  // Cutting comes last, so that the nearest are kept and `totalCount` counts all that fit. With 25
  // found and no `first`, 20 nodes go out and `hasNextPage` is true. An explicit `first` of 0 is
  // respected and gives an empty list.
  const nodes = found.slice(0, input.first ?? input.pagination?.first ?? 20);
  return {
    pageInfo: { hasNextPage: nodes.length < found.length, endCursor: nodes.at(-1)?.id ?? null },
    totalCount: found.length,
    nodes,
  };
}

const fromMetres = (radius: number) => radius / METRES_PER_MILE;
/**
 * For radii that are in miles already: a 5 must stay 5, as dividing it by the metres in a mile
 * would leave almost nothing.
 */
const asMiles = (radius: number) => radius;

interface Dropoff {
  latitude?: number | null;
  longitude?: number | null;
  zip?: unknown;
}

/** Whether the app's orders reach its till and somebody is there to cook. */
export const takesOrders = (restaurant: Restaurant, { memory }: Call): boolean =>
  restaurant.isPosOnline &&
  restaurant.hasMobileOrdering &&
  new LocalTime(restaurant, memory.now()).isOpen();

/**
 * Made from the number alone, so a quote needn't be stored: pricing builds the id again and
 * compares it with the one that it was given.
 */
export const quoteIdOf = ({ number }: Pick<Restaurant, 'number'>): string => `quote-${number}`;

export const quoteFor = ({ zip }: Dropoff, restaurant: Restaurant | undefined): string => {
  // An unknown restaurant ends here too, so callers may pass undefined. This check goes before the
  // failing postal code, so a restaurant without delivery is unavailable even there.
  if (!restaurant?.modes.includes('DELIVERY') || zip === UNDELIVERABLE_ZIP) {
    return 'QUOTE_UNAVAILABLE';
  }
  return zip === QUOTE_FAILS_ZIP ? 'QUOTE_ERROR' : 'QUOTE_SUCCESSFUL';
};

export const restaurantFields = {
  restaurant(
    { storeId, storeNumber }: { storeId?: string | null; storeNumber?: string | null },
    call: Call,
  ) {
    // `storeNumber` counts only if `storeId` is null or absent.
    const restaurant = findRestaurant(storeId ?? storeNumber);
    if (!restaurant) throw refuse('STORE_NOT_FOUND');
    return {
      ...hoursOf(restaurant, call),
      id: restaurant.id,
      available: restaurant.isPosOnline,
      futureServiceHours: [],
    };
  },

  restaurants: ({ input }: { input?: SearchInput | null }, call: Call) =>
    search(input ?? {}, call, fromMetres),
  restaurantsV2: () => ({
    nearby: ({ input }: { input: SearchInput }, call: Call) => search(input, call, fromMetres),
  }),
  // Replaces any service modes in the input, so only restaurants that deliver come back. Unlike
  // the other searches, this one reads the radius as miles.
  deliveryRestaurants: ({ input }: { input: SearchInput }, call: Call) =>
    search({ ...input, serviceModes: ['DELIVERY'] }, call, asMiles),

  // Looks for a restaurant that can deliver to the address now, and if there is none, says whether
  // one is merely closed or none is in reach.
  deliveryRestaurant(
    { dropoff, searchRadius }: { dropoff: Dropoff; searchRadius: number },
    call: Call,
  ) {
    // A missing coordinate becomes 0, so without a real position the distances are measured from
    // there.
    const coordinates = {
      userLat: dropoff.latitude ?? 0,
      userLng: dropoff.longitude ?? 0,
      searchRadius,
    };
    const { nodes } = search({ coordinates, serviceModes: ['DELIVERY'] }, call, fromMetres);
    // The nodes come nearest first, so this finds the nearest one that takes orders. A node isn't
    // a `Restaurant`, which is why the record is looked up again by its number.
    const node = nodes.find(({ number }) => takesOrders(findRestaurant(number)!, call));
    const quote = node ? quoteFor(dropoff, findRestaurant(node.number)) : null;
    // The nearest of all, which matters only if none takes orders: it is then returned as closed,
    // with its next opening. With no nodes at all the status is `NO_DELIVERY`.
    const closed = nodes[0];
    return {
      storeStatus: node ? 'OPEN' : closed ? 'CLOSED' : 'NO_DELIVERY',
      quote,
      nextEarliestOpen: node ? null : (closed?.serviceModeHours[0]?.nextOpen ?? null),
      restaurant: node ?? closed ?? null,
      deliverySurchargeFeeCents: surchargeFor(dropoff),
      quoteId: node && quote === 'QUOTE_SUCCESSFUL' ? quoteIdOf(node) : null,
    };
  },

  /** The nearest of the given restaurants that can deliver now does it. */
  firstQuote(
    { dropoff, storeAddresses }: { dropoff: Dropoff; storeAddresses: { storeId: string }[] },
    call: Call,
  ) {
    // The order of `storeAddresses` decides, since no distance is measured here, so the caller has
    // to list the nearest first. Ids that match no restaurant drop out.
    const restaurant = storeAddresses
      .flatMap((one) => restaurants.find(({ storeId }) => storeId === one.storeId) ?? [])
      .find((one) => one.modes.includes('DELIVERY') && takesOrders(one, call));
    // If none can deliver, `restaurant` is undefined and the quote is `QUOTE_UNAVAILABLE`, with
    // both ids null. The surcharge is given regardless, as it depends only on the address.
    const quote = quoteFor(dropoff, restaurant);
    return {
      quoteId: restaurant && quote === 'QUOTE_SUCCESSFUL' ? quoteIdOf(restaurant) : null,
      storeId: restaurant?.storeId ?? null,
      quote,
      deliverySurchargeFeeCents: surchargeFor(dropoff),
    };
  },
};
