import { findItem } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

import { plainId } from './cart';
import type { DeliveryFees, Fee, Line } from './records';

const BASE_CENTS = 399;
const SERVICE_SHARE = 0.15;

/** Below that a delivery costs more, from these sums on less and then nothing. */
const SMALL_CART = { below: 1000, cents: 250 };
const REDUCED = { from: 2000, cents: 200 };
const FREE_FROM = 3000;

/** In Colorado the state takes its share, on the island the causeway does. */
const STATE_FEE = { state: 'CO', cents: 29 };
const TOLL = { zip: '33139', cents: 150 };
/** So far out the drivers ask for more. */
const FAR_OUT = { zip: '33142', cents: 200 };

interface Dropoff {
  state?: unknown;
  zip?: unknown;
}

export const surchargeFor = ({ zip }: Dropoff): number => (zip === FAR_OUT.zip ? FAR_OUT.cents : 0);

export function deliveryFeesFor(dropoff: Dropoff, subTotalCents: number): DeliveryFees {
  const surchargeCents = surchargeFor(dropoff);
  const isInState = dropoff.state === STATE_FEE.state;
  return {
    baseCents: BASE_CENTS,
    surchargeCents,
    serviceCents: Math.round(subTotalCents * SERVICE_SHARE),
    smallCartCents: subTotalCents < SMALL_CART.below ? SMALL_CART.cents : 0,
    geographicalCents: isInState ? STATE_FEE.cents : dropoff.zip === TOLL.zip ? TOLL.cents : 0,
    discountCents:
      subTotalCents >= FREE_FROM
        ? BASE_CENTS + surchargeCents
        : subTotalCents >= REDUCED.from
          ? REDUCED.cents
          : 0,
  };
}

/** Towns where packaging costs extra, and shops in stations and airports with a fee of their own. */
const PACKAGING_TOWNS = ['1109', '5109'];
const SHOPS_WITH_FEE = ['1108', '5111'];
const FEES = { bag: 10, single_use_cup_fee: 25, order: 35 };

const fee = (name: keyof typeof FEES, quantity: number): Fee => ({
  name,
  priceCents: FEES[name],
  quantity,
  totalCents: FEES[name] * quantity,
});

const cupsIn = (lines: readonly Line[]): number =>
  lines.reduce((cups, { sanityId, quantity, children }) => {
    const isDrink = findItem(plainId(sanityId))?.types?.includes('DRINKS');
    return cups + (cupsIn(children ?? []) + (isDrink ? 1 : 0)) * (quantity ?? 1);
  }, 0);

export function orderFeesFor(
  lines: readonly Line[],
  restaurant: Restaurant,
  serviceMode: string,
): Fee[] {
  const hasPackaging = PACKAGING_TOWNS.includes(restaurant.number) && serviceMode !== 'EAT_IN';
  return [
    fee('order', SHOPS_WITH_FEE.includes(restaurant.number) ? 1 : 0),
    fee('bag', hasPackaging ? 1 : 0),
    fee('single_use_cup_fee', hasPackaging ? cupsIn(lines) : 0),
  ].filter(({ quantity }) => quantity > 0);
}
