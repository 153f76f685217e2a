import { randomUUID } from 'node:crypto';

import { findGroup, findModifier } from '../../brand/choices';
import { findItem, findProduct } from '../../brand/menu';
import { findRestaurant, type Restaurant } from '../../brand/restaurants';
import type { Text } from '../../brand/text';
import { posIdsOf, vendorConfigsOf } from '../../brand/vendor-configs';

import { findOffer, findReward, plainId, soldAs } from './cart';
import type { Call } from './context';
import type { Line } from './records';
import { refuse } from './refuse';

export interface Selection {
  id: string;
  quantity: number;
  menuSelections?: Selection[] | null;
}

/** By this id the app knows the lines that only wrap what a reward brings. */
const WRAPPER_ID = 'loyalty';

interface Kind {
  name: Text;
  type: string;
  discountType?: string;
}

function describe(id: string): Kind {
  const product = findProduct(id);
  if (product) return { name: product.name, type: product.kind === 'combo' ? 'Combo' : 'Item' };
  const modifier = findModifier(id);
  if (modifier) return { name: modifier.name, type: 'ItemOptionModifier' };
  const reward = findReward(id);
  if (reward) return { name: reward.name, type: 'OfferCombo' };
  const offer = findOffer(id);
  if (!offer) throw refuse('BAD_USER_INPUT', `Not on the menu: ${id}`);
  const { name, product: brought, discountPercent } = offer;
  if (brought) return { name, type: 'OfferCombo' };
  return { name, type: 'OfferDiscount', discountType: discountPercent ? 'PERCENTAGE' : 'AMOUNT' };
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

type Entry = Kind & { id: string; lineId?: string; quantity?: number; children: Line[] };

const makeLine = (entry: Entry, language: Call['language']): Line => ({
  lineId: entry.lineId ?? randomUUID(),
  sanityId: entry.id,
  name: entry.name[language],
  type: entry.type,
  discountType: entry.discountType,
  quantity: entry.quantity ?? 1,
  isDonation: Boolean(findItem(plainId(entry.id))?.isDonation),
  posIdsConfiguration: posIdsOf(soldAs(entry.id)),
  vendorConfigs: vendorConfigsOf(soldAs(entry.id)),
  children: entry.children,
});

/** A reward counts the units; each holds what it brings once, wrapped in a line of its own. */
function wrap(benefit: Line, language: Call['language']): Line {
  const name = { en: 'Combo item', fr: 'Combo item' };
  const children = [{ ...benefit, quantity: 1 }];
  return makeLine(
    { id: benefit.sanityId, lineId: WRAPPER_ID, name, type: 'ComboSlot', children },
    language,
  );
}

/** The app names what was chosen; in the lines each choice stands in its slot or group. */
export function hydrate(
  { id, quantity, menuSelections }: Selection,
  language: Call['language'],
): Line {
  const kind = describe(plainId(id));
  const reward = findReward(plainId(id));
  let chosen = (menuSelections ?? []).map((one) => hydrate(one, language));
  if (reward) {
    if (!chosen.length) chosen.push(hydrate({ id: reward.product, quantity: 1 }, language));
    const children = chosen.map((one) => wrap(one, language));
    return makeLine({ id, ...kind, quantity, children }, language);
  }
  const placed = placesIn(id).flatMap(({ holds, ...place }) => {
    const children = chosen.filter(({ sanityId }) => holds.includes(plainId(sanityId)));
    chosen = chosen.filter((line) => !children.includes(line));
    return children.length ? makeLine({ ...place, children }, language) : [];
  });
  // What has no place of its own is a meal's main item, which comes first.
  return makeLine({ id, ...kind, quantity, children: [...chosen, ...placed] }, language);
}

const renew = (line: Line): Line => ({
  ...line,
  vendorConfigs: vendorConfigsOf(soldAs(line.sanityId)),
  children: (line.children ?? []).map(renew),
});

function restaurantOf(storeId: string): Restaurant {
  const restaurant = findRestaurant(storeId);
  if (!restaurant) throw refuse('STORE_NOT_FOUND');
  return restaurant;
}

export const hydrationFields = {
  hydrateCart(
    { input }: { input: { cart: { menuSelections: Selection[] }; storeId: string } },
    { language }: Call,
  ) {
    restaurantOf(input.storeId);
    return { cartEntries: input.cart.menuSelections.map((one) => hydrate(one, language)) };
  },
  /** The lines as another restaurant sells them, without those that it doesn't make. */
  rehydrateCart({ storeId, input }: { storeId: string; input: { cartEntries: Line[] } }) {
    const { missing } = restaurantOf(storeId);
    const makes = ({ sanityId }: Line) => !missing.includes(soldAs(sanityId));
    return { cartEntries: input.cartEntries.filter(makes).map(renew) };
  },
};
