/*
 * Works out what a product, a modifier or a combo upgrade costs at a restaurant on a channel, and
 * whether it can be had there. Prices pass through `scaled`, apart from donations, which keep
 * their amount. Pickers and combos depend on other products, so `priceOf` and `isAvailable` look
 * those up by id in turn. `upgradePrice` joins both halves: availability decides the usual option,
 * and prices decide the difference to it.
 */
import { findModifier } from '../../brand/choices';
import type { Combo, ComboSlot, Product } from '../../brand/kinds';
import { findProduct } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

export type Channel = 'pickup' | 'delivery';

export const channelOf = (serviceMode: string): Channel =>
  serviceMode === 'DELIVERY' ? 'delivery' : 'pickup';

/** One rule for every price, so that menus, price maps and orders never disagree. */
const scaled = (cents: number, { region }: Restaurant, channel: Channel): number => {
  // The two markups multiply: a delivery in the CA region costs 1.4375 times the base price.
  const factor = (region === 'CA' ? 1.25 : 1) * (channel === 'delivery' ? 1.15 : 1);
  // Rounds to the nearest ten and takes off one cent, so marked-up prices end in 9: 399 delivered
  // is 458.85, then 460, then 459. Zero is let through first, since it would come out as -1.
  return factor === 1 || cents === 0 ? cents : Math.round((cents * factor) / 10) * 10 - 1;
};

export function priceOf(id: string, restaurant: Restaurant, channel: Channel): number {
  const product = findProduct(id);
  if (!product) return 0;
  if (product.kind === 'picker') {
    // A picker shows its cheapest option, whether or not that one is available. It needs at least
    // one option, as the minimum of nothing is Infinity.
    return Math.min(...product.options.map((one) => priceOf(one.product, restaurant, channel)));
  }
  // A dollar given is a dollar everywhere.
  if (product.kind === 'item' && product.isDonation) return product.price;
  return scaled(product.price, restaurant, channel);
}

export function modifierPrice(id: string, restaurant: Restaurant, channel: Channel): number {
  const modifier = findModifier(id);
  // One portion is scaled before multiplying, and the order matters for the rounding. At 50 cents
  // in CA, two portions cost 59 * 2 = 118, while scaling 100 at once would give 129.
  return modifier ? scaled(modifier.price, restaurant, channel) * modifier.portions : 0;
}

/** What a slot holds unless the guest chooses: the first that this restaurant makes. */
export const usualOption = (
  { options }: ComboSlot,
  restaurant: Restaurant,
  channel: Channel,
): string => options.find((id) => isAvailable(id, restaurant, channel)) ?? options[0]!;

/** What choosing that item in a meal costs on top of the meal. */
export function upgradePrice(
  combo: Combo,
  itemId: string,
  restaurant: Restaurant,
  channel: Channel,
): number {
  // If several slots offer the item, the first of them decides what it is compared with.
  const slot = combo.slots.find(({ options }) => options.includes(itemId));
  if (!slot) return 0;
  const usual = usualOption(slot, restaurant, channel);
  const difference = priceOf(itemId, restaurant, channel) - priceOf(usual, restaurant, channel);
  // A cheaper choice doesn't lower the price of the meal. Against a usual option of 300, one of
  // 250 costs 0 extra and one of 380 costs 80.
  return Math.max(0, difference);
}

/**
 * A combo hangs on its main item alone, so sold-out sides don't remove it. A picker needs just one
 * option that can be had.
 */
const isMade = (product: Product, restaurant: Restaurant, channel: Channel): boolean => {
  if (product.kind === 'combo') return isAvailable(product.mainItem, restaurant, channel);
  if (product.kind === 'picker') {
    return product.options.some((one) => isAvailable(one.product, restaurant, channel));
  }
  return !product.isSoldOut && !(product.isPickupOnly && channel === 'delivery');
};

export function isAvailable(id: string, restaurant: Restaurant, channel: Channel): boolean {
  const product = findProduct(id);
  // An id that `findProduct` doesn't know counts as available unless the restaurant lists it as
  // missing.
  return !restaurant.missing.includes(id) && (!product || isMade(product, restaurant, channel));
}
