import { randomUUID } from 'node:crypto';

import { offers, rewards } from '../../brand/loyalty';
import { findGroup, findModifier, findProduct, type Text } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';
import { posIdsOf, vendorConfigsOf } from '../../brand/vendor-configs';

import type { Call } from './context';
import { isAvailable, modifierPrice, priceOf, upgradePrice, type Channel } from './prices';
import type { Line } from './records';
import { refuse } from './refuse';

/** The unified menu names a choice by its parent and itself. */
export const plainId = (id: string): string => id.slice(id.lastIndexOf('$') + 1);

/** Offers and rewards stand in the menu as entries of their own, for the product they bring. */
const findIncentive = (id: string) =>
  [
    ...offers.map((offer) => ({ ...offer, type: offer.product ? 'OfferItem' : 'OfferDiscount' })),
    ...rewards.map((reward) => ({ ...reward, type: 'Item', price: 0 })),
  ].find(({ contentId }) => contentId === id);

const soldAs = (id: string): string => findIncentive(plainId(id))?.product ?? plainId(id);

function priceOfOne(
  line: Line,
  parent: Line | undefined,
  restaurant: Restaurant,
  channel: Channel,
) {
  const id = plainId(line.sanityId);
  const product = findProduct(id);
  const above = parent && findProduct(plainId(parent.sanityId));
  if (findModifier(id)) return modifierPrice(id, restaurant, channel);
  // Offers have a price of their own. What nobody sells costs nothing, whatever the cart says.
  if (!product) return findIncentive(id)?.price ?? 0;
  // It came with an offer or a reward, which has been paid for.
  if (parent && findIncentive(plainId(parent.sanityId))) return 0;
  if (above?.kind === 'combo') return upgradePrice(above, id, restaurant, channel);
  return priceOf(id, restaurant, channel);
}

/** A line with all below it, for its quantity. */
export function priceOfLine(
  line: Line,
  restaurant: Restaurant,
  channel: Channel,
  parent?: Line,
): number {
  const isProduct = Boolean(findProduct(plainId(line.sanityId)));
  const children = (line.children ?? []).reduce(
    (sum, child) =>
      sum + priceOfLine(child, restaurant, channel, isProduct ? line : (parent ?? line)),
    0,
  );
  return (priceOfOne(line, parent, restaurant, channel) + children) * (line.quantity ?? 1);
}

export const allLines = (lines: readonly Line[]): Line[] =>
  lines.flatMap((line) => [line, ...allLines(line.children ?? [])]);

export const unavailableLines = (
  lines: readonly Line[],
  restaurant: Restaurant,
  channel: Channel,
): Line[] =>
  allLines(lines).filter(({ sanityId }) => !isAvailable(soldAs(sanityId), restaurant, channel));

interface Selection {
  id: string;
  quantity: number;
  menuSelections?: Selection[] | null;
}

const TYPES = { item: 'Item', combo: 'Combo', picker: 'Item' } as const;

function describe(id: string): { name?: Text; type: string } {
  const product = findProduct(id);
  if (product) return { name: product.name, type: TYPES[product.kind] };
  const modifier = findModifier(id);
  if (modifier) return { name: modifier.name, type: 'ItemOptionModifier' };
  const { name, type = 'ItemOption' } = findIncentive(id) ?? {};
  return { name, type };
}

/** The slots of a meal or the groups of choices of an item, with what each may hold. */
function placesIn(id: string) {
  const product = findProduct(soldAs(id));
  if (product?.kind === 'combo') {
    return product.slots.map((slot) => ({
      id: `${product.id}$${slot.id}`,
      name: slot.name,
      type: 'ComboSlot',
      holds: slot.options,
    }));
  }
  const groups = product?.kind === 'item' ? (product.groups ?? []) : [];
  return groups
    .flatMap((group) => findGroup(group) ?? [])
    .map((group) => ({
      id: group.id,
      name: group.name,
      type: 'ItemOption',
      holds: group.modifiers.map((one) => one.id),
    }));
}

interface Entry {
  id: string;
  name?: Text;
  type: string;
  quantity?: number;
  children: Line[];
}

const makeLine = (entry: Entry, language: Call['language']): Line => ({
  lineId: randomUUID(),
  sanityId: entry.id,
  name: entry.name?.[language] ?? plainId(entry.id),
  type: entry.type,
  quantity: entry.quantity ?? 1,
  isDonation: plainId(entry.id) === 'item-donation',
  posIdsConfiguration: posIdsOf(soldAs(entry.id)),
  vendorConfigs: vendorConfigsOf(soldAs(entry.id)),
  children: entry.children,
});

/** The app names what was chosen; in the lines each choice stands in its slot or group. */
function hydrate({ id, quantity, menuSelections }: Selection, language: Call['language']): Line {
  let chosen = (menuSelections ?? []).map((one) => hydrate(one, language));
  const placed = placesIn(id).flatMap(({ holds, ...place }) => {
    const children = chosen.filter(({ sanityId }) => holds.includes(plainId(sanityId)));
    chosen = chosen.filter((line) => !children.includes(line));
    return children.length ? makeLine({ ...place, children }, language) : [];
  });
  const children = [...placed, ...chosen];
  return makeLine({ id, ...describe(plainId(id)), quantity, children }, language);
}

const renew = (line: Line): Line => ({
  ...line,
  vendorConfigs: vendorConfigsOf(soldAs(line.sanityId)),
  children: (line.children ?? []).map(renew),
});

export const cartFields = {
  hydrateCart({ input }: { input: { cart: { menuSelections: Selection[] } } }, { language }: Call) {
    return { cartEntries: input.cart.menuSelections.map((one) => hydrate(one, language)) };
  },
  rehydrateCart({ storeId, input }: { storeId: string; input: { cartEntries: Line[] } }) {
    if (!storeId) throw refuse('STORE_NOT_FOUND');
    return { cartEntries: input.cartEntries.map(renew) };
  },
};
