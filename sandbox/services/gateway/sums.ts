import { rewards, type Offer } from '../../brand/loyalty';
import type { Restaurant } from '../../brand/restaurants';

import { plainId, priceOfLine } from './cart';
import type { Channel } from './prices';
import type { Line, OrderRecord, Sums } from './records';

const TAX_RATES = { US: 0.07, CA: 0.13 };
const CENTS_PER_POINT = 10;

interface Bill {
  lines: readonly Line[];
  restaurant: Restaurant;
  channel: Channel;
  rewardsApplied?: OrderRecord['rewardsApplied'];
  /** Those that hold for this order. */
  offers?: readonly Offer[];
}

/** What the lines cost after rewards and offers, and the tax. Donations stay out of all of these. */
export function sumUp(bill: Bill): Sums & { pointsEarned: number } {
  const { lines, restaurant, channel, rewardsApplied = [], offers = [] } = bill;
  const priceOf = (line: Line) => priceOfLine(line, restaurant, channel);
  const priceOfOne = (line: Line) => priceOf(line) / (line.quantity ?? 1);
  const sum = (some: readonly Line[]) => some.reduce((cents, line) => cents + priceOf(line), 0);
  const lineWith = (product: string | undefined) =>
    lines.find(({ sanityId }) => plainId(sanityId) === product);

  const donationCents = sum(lines.filter(({ isDonation }) => isDonation));
  const foodCents = sum(lines) - donationCents;
  const rewardCents = rewardsApplied.reduce((cents, { cartId, rewardId, timesApplied }) => {
    const line =
      lines.find(({ lineId }) => lineId === cartId) ??
      lineWith(rewards.find(({ id }) => id === rewardId)?.product);
    return cents + (line ? priceOfOne(line) * Math.min(timesApplied, line.quantity ?? 1) : 0);
  }, 0);
  const leftCents = Math.max(0, Math.round(foodCents - rewardCents));
  const offered = offers.reduce((cents, offer) => {
    // A line of the offer's own has its price already.
    const line = lineWith(offer.contentId) ? undefined : lineWith(offer.product);
    const saved = line && offer.price !== undefined ? priceOfOne(line) - offer.price : 0;
    const share = leftCents * ((offer.discountPercent ?? 0) / 100);
    return cents + (offer.discountCents ?? 0) + share + Math.max(0, saved);
  }, 0);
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
