import {
  findGroup,
  findItem,
  findModifier,
  findProduct,
  products,
  type Combo,
  type Product,
} from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

export type Channel = 'pickup' | 'delivery';

export const channelOf = (serviceMode: string): Channel =>
  serviceMode === 'DELIVERY' ? 'delivery' : 'pickup';

/** One rule for every price, so that menus, price maps and orders never disagree. */
const scaled = (cents: number, { region }: Restaurant, channel: Channel): number => {
  const factor = (region === 'CA' ? 1.25 : 1) * (channel === 'delivery' ? 1.15 : 1);
  return factor === 1 || cents === 0 ? cents : Math.round((cents * factor) / 10) * 10 - 1;
};

const basePrice = (product: Product): number =>
  product.kind === 'picker'
    ? Math.min(...product.options.map(({ item }) => findItem(item)?.price ?? 0))
    : product.price;

export const priceOf = (id: string, restaurant: Restaurant, channel: Channel): number => {
  const product = findProduct(id);
  return product ? scaled(basePrice(product), restaurant, channel) : 0;
};

export const modifierPrice = (id: string, restaurant: Restaurant, channel: Channel): number =>
  scaled(findModifier(id)?.price ?? 0, restaurant, channel);

/** What choosing that item in a meal costs on top of the meal. */
export function upgradePrice(
  combo: Combo,
  itemId: string,
  restaurant: Restaurant,
  channel: Channel,
): number {
  const slot = combo.slots.find(({ options }) => options.includes(itemId));
  const usual = slot?.options[0];
  if (!usual) return 0;
  const difference = priceOf(itemId, restaurant, channel) - priceOf(usual, restaurant, channel);
  return Math.max(0, difference);
}

export function isAvailable(id: string, restaurant: Restaurant, channel: Channel): boolean {
  if (restaurant.missing.includes(id)) return false;
  const product = findItem(id);
  return !product?.isSoldOut && !(product?.isPickupOnly && channel === 'delivery');
}

/** Prices by the till's codes; two codes joined are what the one costs within the other. */
export function priceMap(restaurant: Restaurant, channel: Channel): Record<string, number> {
  const map: Record<string, number> = {};
  for (const product of products) {
    if (!product.plu || !isAvailable(product.id, restaurant, channel)) continue;
    map[product.plu] = priceOf(product.id, restaurant, channel);
    if (product.kind === 'combo') {
      for (const itemId of product.slots.flatMap(({ options }) => options)) {
        // With its main item's code a meal would have the meal's own price, not what it adds.
        if (itemId === product.mainItem) continue;
        const plu = findItem(itemId)?.plu;
        if (plu && isAvailable(itemId, restaurant, channel)) {
          map[`${product.plu}-${plu}`] = upgradePrice(product, itemId, restaurant, channel);
        }
      }
    }
    if (product.kind !== 'item') continue;
    for (const { id, plu } of (product.groups ?? []).flatMap(
      (group) => findGroup(group)?.modifiers ?? [],
    )) {
      const price = modifierPrice(id, restaurant, channel);
      map[plu] = price;
      map[`${product.plu}-${plu}`] = price;
    }
  }
  return map;
}
