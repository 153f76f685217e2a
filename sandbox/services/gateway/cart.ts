import { randomUUID } from 'node:crypto';

import { findModifier, findProduct } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

import { isAvailable, modifierPrice, priceOf, upgradePrice, type Channel } from './prices';
import type { Line } from './records';
import { refuse } from './refuse';
import { posIdsOf, vendorConfigsOf } from '../../brand/vendor-configs';

/** The unified menu names a choice by its parent and itself. */
export const plainId = (id: string): string => id.slice(id.lastIndexOf('$') + 1);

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
  if (!product) return parent ? 0 : (line.price ?? 0);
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
  allLines(lines).filter(({ sanityId }) => !isAvailable(plainId(sanityId), restaurant, channel));

interface Selection {
  id: string;
  quantity: number;
  menuSelections?: Selection[] | null;
}

const TYPES = { item: 'Item', combo: 'Combo', picker: 'Item' } as const;

function typeOf(id: string): string {
  const product = findProduct(id);
  if (product) return TYPES[product.kind];
  if (findModifier(id)) return 'ItemOptionModifier';
  return id.startsWith('slot-') ? 'ComboSlot' : 'ItemOption';
}

const hydrate = ({ id, quantity, menuSelections }: Selection): Line => ({
  lineId: randomUUID(),
  sanityId: id,
  name: (findProduct(plainId(id)) ?? findModifier(plainId(id)))?.name.en ?? plainId(id),
  type: typeOf(plainId(id)),
  quantity,
  isDonation: plainId(id) === 'item-donation',
  posIdsConfiguration: posIdsOf(plainId(id)),
  vendorConfigs: vendorConfigsOf(plainId(id)),
  children: (menuSelections ?? []).map(hydrate),
});

const renew = (line: Line): Line => ({
  ...line,
  vendorConfigs: vendorConfigsOf(plainId(line.sanityId)),
  children: (line.children ?? []).map(renew),
});

export const cartFields = {
  hydrateCart({ input }: { input: { cart: { menuSelections: Selection[] } } }) {
    return { cartEntries: input.cart.menuSelections.map(hydrate) };
  },
  rehydrateCart({ storeId, input }: { storeId: string; input: { cartEntries: Line[] } }) {
    if (!storeId) throw refuse('STORE_NOT_FOUND');
    return { cartEntries: input.cartEntries.map(renew) };
  },
};
