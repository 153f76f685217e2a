import { offers, rewards, type Offer, type Reward } from '../../brand/loyalty';
import { findModifier } from '../../brand/choices';
import { findProduct } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

import { isAvailable, modifierPrice, priceOf, upgradePrice, type Channel } from './prices';
import type { Line } from './records';

/** The unified menu names a choice by its parent and itself. */
export const plainId = (id: string): string => id.slice(id.lastIndexOf('$') + 1);

/** Offers and rewards stand in the menu as entries of their own, under their content's id. */
export const findOffer = (id: string): Offer | undefined =>
  offers.find(({ contentId }) => contentId === id);
export const findReward = (id: string): Reward | undefined =>
  rewards.find(({ contentId }) => contentId === id);

/** The product that a line stands for: an offer's or a reward's is the one it brings. */
export const soldAs = (id: string): string => {
  const plain = plainId(id);
  return (findReward(plain) ?? findOffer(plain))?.product ?? plain;
};

/** What only an offer's own picker leads to costs what the offer says, as on the menu. */
const offerPrices = new Map(
  offers.flatMap(({ product = '', price = 0 }) => {
    const picker = findProduct(product);
    return picker?.kind === 'picker' ? picker.options.map((one) => [one.product, price]) : [];
  }),
);

/** Slots, groups of choices and what wraps a reward only hold other lines. */
const isHolder = ({ type }: Line): boolean => type === 'ComboSlot' || type === 'ItemOption';

/** What one unit of the line costs without the lines below it. */
export function priceOfLineAlone(
  line: Line,
  restaurant: Restaurant,
  channel: Channel,
  parent?: Line,
): number {
  if (isHolder(line)) return 0;
  const id = plainId(line.sanityId);
  if (findModifier(id)) return modifierPrice(id, restaurant, channel);
  // A reward is taken off afterwards; without the points for it, the product has its price.
  const reward = findReward(id);
  if (reward) return priceOf(reward.product, restaurant, channel);
  // Offers have a price of their own. What nobody sells costs nothing, whatever the cart says.
  if (!findProduct(id)) return findOffer(id)?.price ?? 0;
  const parentId = plainId(parent?.sanityId ?? '');
  // What came with an offer or a reward has been paid for.
  if (findReward(parentId) ?? findOffer(parentId)) return 0;
  const above = findProduct(parentId);
  return above?.kind === 'combo'
    ? upgradePrice(above, id, restaurant, channel)
    : (offerPrices.get(id) ?? priceOf(id, restaurant, channel));
}

/** A line with all below it, for its quantity. */
export function priceOfLine(
  line: Line,
  restaurant: Restaurant,
  channel: Channel,
  parent?: Line,
): number {
  const holder = isHolder(line) ? parent : line;
  const children = (line.children ?? []).reduce(
    (sum, child) => sum + priceOfLine(child, restaurant, channel, holder),
    0,
  );
  const alone = priceOfLineAlone(line, restaurant, channel, parent);
  return (alone + children) * (line.quantity ?? 1);
}

/** The lines with what each costs by itself, as the app sends them with an order. */
export const withPrices = (
  line: Line,
  restaurant: Restaurant,
  channel: Channel,
  parent?: Line,
): Line => ({
  ...line,
  price: priceOfLineAlone(line, restaurant, channel, parent) * (line.quantity ?? 1),
  children: (line.children ?? []).map((child) =>
    withPrices(child, restaurant, channel, isHolder(line) ? parent : line),
  ),
});

export const allLines = (lines: readonly Line[]): Line[] =>
  lines.flatMap((line) => [line, ...allLines(line.children ?? [])]);

export const unavailableLines = (
  lines: readonly Line[],
  restaurant: Restaurant,
  channel: Channel,
): Line[] =>
  allLines(lines).filter(({ sanityId }) => !isAvailable(soldAs(sanityId), restaurant, channel));
