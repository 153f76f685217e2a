/*
 * Builds the orders that the first guests already have behind them. Short descriptions of lunches
 * are hydrated into cart lines, given fixed ids, priced for their restaurant and channel, and then
 * summed into full order records. Times are counted back from the clock that is passed in, so an
 * order keeps its age whatever the date is. An address without an entry gets an empty list.
 */
import { findProduct } from '../../brand/menu';
import { pictureAsset } from '../../brand/pictures';
import { findRestaurant } from '../../brand/restaurants';

import { withPrices } from './cart';
import { deliveryFeesFor, orderFeesFor } from './fees';
import { hydrate, type Selection } from './hydration';
import { channelOf } from './prices';
import { NO_ORDER, type Line, type OrderRecord, type Time } from './records';
import { sumUp } from './sums';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * Short form for a selection. What follows the quantity becomes the nested choices, so the
 * quantity has to be written out, even when it is 1, as soon as there are any.
 */
const of = (id: string, quantity = 1, ...menuSelections: Selection[]): Selection => ({
  id,
  quantity,
  menuSelections,
});

/**
 * A missing `serviceMode` counts as `TAKEOUT` and a missing `fireOrderIn` as 0; `makeOrder` fills
 * in both.
 */
interface Past {
  minutesAgo: number;
  restaurant: string;
  chosen: readonly Selection[];
  serviceMode?: 'TAKEOUT' | 'DELIVERY' | 'EAT_IN';
  fireOrderIn?: number;
}

/**
 * Gives minutes, as `minutesAgo` wants them: a day is 1440 of them, so `days(3)` is 4320.
 */
const days = (count: number) => (count * DAY) / MINUTE;

/**
 * Keep these from the newest to the oldest. `seedOrders` does not sort, and the place in the list
 * also goes into the order's id.
 */
const LUNCHES: readonly Past[] = [
  {
    minutesAgo: days(3),
    restaurant: '1101',
    chosen: [
      of('item-flame-classic', 1, of('mod-bacon_1-00'), of('mod-onion_0-00')),
      of('item-fries'),
    ],
  },
  {
    minutesAgo: days(12),
    restaurant: '1102',
    chosen: [of('item-garden'), of('item-lemonade', 2)],
    serviceMode: 'EAT_IN',
  },
  {
    minutesAgo: days(19),
    restaurant: '1101',
    chosen: [
      of(
        'combo-classic',
        1,
        of('item-flame-classic', 1, of('mod-cheese_1-00')),
        of('item-rings'),
        of('item-cola-large', 1, of('mod-ice_0-00')),
      ),
    ],
  },
  // Enough for a free delivery.
  {
    minutesAgo: days(26),
    restaurant: '1101',
    chosen: [
      of('combo-double', 3, of('item-flame-double'), of('item-fries'), of('item-cola')),
      of('item-cookie', 2),
    ],
    serviceMode: 'DELIVERY',
  },
  {
    minutesAgo: days(33),
    restaurant: '1109',
    chosen: [of('item-nuggets-10', 1, of('mod-dips-honey_1-00')), of('item-coffee')],
  },
  {
    minutesAgo: days(40),
    restaurant: '1101',
    chosen: [of('item-flame-double', 2), of('item-shake')],
  },
  {
    minutesAgo: days(60),
    restaurant: '1102',
    chosen: [of('item-crispy-chicken'), of('item-apple')],
  },
];

/** The restaurant holds it until the guest comes near or the time is up. */
const HELD: Past = {
  minutesAgo: 10,
  restaurant: '1101',
  chosen: [of('item-flame-classic'), of('item-lemonade')],
  fireOrderIn: 2 * 60 * 60,
};

/**
 * `HELD` is ten minutes old, so it has to stand before the lunches to keep the latest first.
 */
const past: Record<string, readonly Past[]> = {
  'guest@velkaro.example': LUNCHES,
  'regular@velkaro.example': [HELD, ...LUNCHES],
};

const HOME = {
  addressLine1: '405 Biscayne Blvd',
  city: 'Miami',
  state: 'FL',
  zip: '33132',
  latitude: 25.78,
  longitude: -80.189,
  phoneNumber: '+13055550100',
};

/** The same ids after every reset. */
const renumber = (line: Line, lineId: string): Line => ({
  ...line,
  lineId,
  children: (line.children ?? []).map((child, at) => renumber(child, `${lineId}-${at}`)),
});

/**
 * The selection must name a product, not a modifier: the lookup below is taken to succeed, and its
 * kind, id and picture are read at once.
 */
function lineOf(selection: Selection, lineId: string): Line {
  // The ids from hydration are replaced from the top down. If the line's id ends in `-0`, its
  // second choice ends in `-0-1`, and that choice's first child in `-0-1-0`.
  const line = renumber(hydrate(selection, 'en'), lineId);
  const product = findProduct(selection.id)!;
  return {
    ...line,
    posIdsConfiguration: undefined,
    url: `/menu/${product.kind}-${product.id}`,
    image: JSON.stringify({ asset: { _id: pictureAsset(product.picture) } }),
  };
}

function makeOrder(one: Past, index: number, time: Time, customerName: string): OrderRecord {
  const { minutesAgo, chosen, serviceMode = 'TAKEOUT', fireOrderIn = 0 } = one;
  // One moment serves for creation, update and timeline. With `minutesAgo` at 10 it lies 600,000
  // milliseconds before the clock's now.
  const at = time.now().getTime() - minutesAgo * MINUTE;
  const iso = new Date(at).toISOString();
  // Only the index varies, so an order has the same id each time the list is built, and tests can
  // rely on it.
  const tovarOrderId = `7c${index}e41d8-52ab-4c39-9d07-1f6a3b8e5c0${index}`;
  const restaurant = findRestaurant(one.restaurant)!;
  const lines = chosen.map((selection, row) =>
    withPrices(lineOf(selection, `${tovarOrderId}-${row}`), restaurant, channelOf(serviceMode)),
  );
  // No offers or rewards are passed, so `sumUp` takes its empty defaults. The sums have to exist
  // before the record is built, since the delivery fees depend on the subtotal.
  const sums = sumUp({ lines, restaurant, channel: channelOf(serviceMode) });
  // `NO_ORDER` comes first so that it only fills the fields that nothing below sets.
  return {
    ...NO_ORDER,
    ...sums,
    tovarOrderId,
    createdAt: iso,
    updatedAt: iso,
    lines,
    restaurant,
    serviceMode,
    customerName,
    fireOrderIn,
    fees: orderFeesFor(lines, restaurant, serviceMode),
    payment: { cardType: 'VISA', ccLast4: '4242', paymentType: 'VAULTED_ACCOUNT' },
    timeline: [{ status: 'INSERT_SUCCESSFUL', at }],
    delivery:
      serviceMode === 'DELIVERY'
        ? {
            dropoff: HOME,
            instructions: '',
            tipCents: 400,
            fees: deliveryFeesFor(HOME, sums.subTotalCents),
            timeline: [{ status: 'ORDER_DROPPED_OFF', at }],
          }
        : null,
  };
}

/** What a guest has ordered before, the latest first. */
export const seedOrders = (time: Time, email: string, customerName: string): OrderRecord[] =>
  (past[email] ?? []).map((one, index) => makeOrder(one, index, time, customerName));
