import type { Offer } from '../../brand/loyalty';
import type { Restaurant } from '../../brand/restaurants';

import { findReward, plainId, priceOfLine, priceOfLineAlone } from './cart';
import type { Channel } from './prices';
import type { Line, OrderRecord, Sums } from './records';

const TAX_RATES = { US: 0.07, CA: 0.13 };
const CENTS_PER_POINT = 10;

export interface AppliedOffer {
  offer: Offer;
  /** The line that it was applied to. */
  cartId?: string | null;
}

interface Bill {
  lines: readonly Line[];
  restaurant: Restaurant;
  channel: Channel;
  rewardsApplied?: OrderRecord['rewardsApplied'];
  /** Those that hold for this order. */
  offers?: readonly AppliedOffer[];
}

/** What the lines cost after rewards and offers, and the tax. Donations stay out of all of these. */
export function sumUp(bill: Bill): Sums & { pointsEarned: number } {
  const { lines, restaurant, channel, rewardsApplied = [], offers = [] } = bill;
  const sum = (some: readonly Line[]) =>
    some.reduce((cents, line) => cents + priceOfLine(line, restaurant, channel), 0);
  const findLine = (cartId: string | null | undefined, product: string | undefined) =>
    lines.find(({ lineId }) => lineId === cartId) ??
    lines.find(({ sanityId }) => plainId(sanityId) === product);

  const donationCents = sum(lines.filter(({ isDonation }) => isDonation));
  // What an offer brings has the offer's price. A line of the offer's own has it already.
  const savedCents = offers.reduce((cents, { offer, cartId }) => {
    const line = offer.product ? findLine(cartId, offer.product) : undefined;
    if (!line || plainId(line.sanityId) === offer.contentId) return cents;
    const saved = priceOfLineAlone(line, restaurant, channel) - (offer.price ?? 0);
    return cents + Math.max(0, saved);
  }, 0);
  const foodCents = sum(lines) - donationCents - savedCents;
  // A reward brings the product; what was added to it costs what it always costs.
  const rewardCents = rewardsApplied.reduce((cents, { cartId, sanityId, timesApplied }) => {
    const line = findLine(cartId, findReward(sanityId ?? '')?.product);
    if (!line) return cents;
    const times = Math.min(timesApplied, line.quantity ?? 1);
    return cents + priceOfLineAlone(line, restaurant, channel) * times;
  }, 0);
  const leftCents = Math.max(0, Math.round(foodCents - rewardCents));
  const offered = offers.reduce(
    (cents, { offer: { discountCents = 0, discountPercent = 0 } }) =>
      cents + discountCents + leftCents * (discountPercent / 100),
    0,
  );
  const offerCents = Math.min(leftCents, Math.round(offered));
  const paidCents = leftCents - offerCents;
  return {
    subTotalCents: paidCents + donationCents,
    rewardCents: foodCents - leftCents,
    offerCents,
    taxCents: Math.round(paidCents * TAX_RATES[restaurant.region]),
    pointsEarned: Math.floor(paidCents / CENTS_PER_POINT),
  };
}
