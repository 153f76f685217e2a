/*
 * Builds a flat table from the till's codes to prices in cents, for one restaurant and one
 * channel. `priceMap` starts from the offers' prices, then goes through the products that are
 * available there and merges in each one's own codes and the codes of what it can hold. Joined
 * codes have the form `outer-inner` and carry the extra cost inside that product. The amounts of
 * products and modifiers come from the price rules in `prices`, so the table has no rounding of
 * its own.
 */
import { findGroup } from '../../brand/choices';
import type { Codes, Combo, Item } from '../../brand/kinds';
import { offers, pluOfOffer } from '../../brand/loyalty';
import { findItem, products } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

import { isAvailable, modifierPrice, priceOf, upgradePrice, type Channel } from './prices';

type PriceMap = Record<string, number>;

/** What a till charges for each of a product's codes, so that together they cost its price. */
function pricesOf({ codes, id }: Item | Combo, restaurant: Restaurant, channel: Channel): PriceMap {
  const price = priceOf(id, restaurant, channel);
  switch (codes.pluType) {
    case 'constantPlu':
      return { [codes.constantPlu]: price };
    case 'quantityBasedPlu':
      // Each quantity has a code of its own that carries the whole amount: at a price of 200, the
      // code for 3 pieces costs 600.
      return Object.fromEntries(
        codes.quantityBasedPlu.map(({ quantity, plu }) => [plu, price * quantity]),
      );
    // All these codes are rung together, so the first carries the price and the others are 0.
    // Otherwise the sum would be a multiple of the price.
    case 'multiConstantPlus':
      return Object.fromEntries(
        codes.multiConstantPlus.map(({ plu }, at) => [plu, at === 0 ? price : 0]),
      );
    case 'parentChildPlu': {
      const { plu, childPlu } = codes.parentChildPlu;
      // The parent has to be among the products with a constant code, as the next step reads its
      // id without a check.
      const parent = products.find(
        (one) => one.codes.pluType === 'constantPlu' && one.codes.constantPlu === plu,
      )!;
      // The parent's code already charges its own price, so the joined code holds just the rest.
      // For a product at 700 with a parent at 500 that is 200, and the child's bare code is 0.
      const more = price - priceOf(parent.id, restaurant, channel);
      return { [childPlu]: 0, [`${plu}-${childPlu}`]: more };
    }
    case 'sizeBasedPlu':
      return { [`${codes.sizeBasedPlu.comboPlu}-${codes.sizeBasedPlu.comboSize}`]: price };
    case 'ignore':
      return {};
  }
}

/** The code by which something is known within something else, or under which it holds others. */
function codeWithin(codes: Codes): string | undefined {
  switch (codes.pluType) {
    case 'constantPlu':
      return codes.constantPlu;
    case 'multiConstantPlus':
      return codes.multiConstantPlus[0]?.plu;
    case 'parentChildPlu':
      return `${codes.parentChildPlu.plu}-${codes.parentChildPlu.childPlu}`;
    case 'sizeBasedPlu':
      return `${codes.sizeBasedPlu.comboPlu}-${codes.sizeBasedPlu.comboSize}`;
    // Codes by quantity and ignored ones offer no single code to join with, so options that have
    // them are left out of a combo's entries.
    default:
      return undefined;
  }
}

function pricesWithin(product: Item | Combo, restaurant: Restaurant, channel: Channel): PriceMap {
  const map: PriceMap = {};
  const code = codeWithin(product.codes);
  if (product.kind === 'combo') {
    for (const id of product.slots.flatMap(({ options }) => options)) {
      const within = codeWithin(findItem(id)!.codes);
      if (within && isAvailable(id, restaurant, channel)) {
        // Holds the surcharge over the slot's usual option and not the option's full price, so the
        // usual option itself is 0.
        map[`${code}-${within}`] = upgradePrice(product, id, restaurant, channel);
      }
    }
    return map;
  }
  for (const { modifiers, isRungByPortion } of (product.groups ?? []).flatMap(
    (group) => findGroup(group) ?? [],
  )) {
    for (const modifier of modifiers) {
      // In such a group each modifier gets the price of the one with a single portion, because
      // `modifierPrice` would otherwise multiply by the portions. The group must contain a
      // modifier with exactly one portion.
      const priced = isRungByPortion ? modifiers.find(({ portions }) => portions === 1)! : modifier;
      const price = modifierPrice(priced.id, restaurant, channel);
      // The bare code is shared by the products that offer this modifier, and the last one written
      // stays. The joined code belongs to this product.
      map[modifier.plu] = price;
      map[`${code}-${modifier.plu}`] = price;
    }
  }
  return map;
}

/** What an offer brings costs the same everywhere. */
const offered: PriceMap = Object.fromEntries(
  offers.flatMap((offer) => (offer.product ? [[pluOfOffer(offer), offer.price ?? 0]] : [])),
);

/** Prices by the till's codes; two codes joined are what the one costs within the other. */
export function priceMap(restaurant: Restaurant, channel: Channel): PriceMap {
  // A copy, because `offered` is shared by all calls and the loop below writes into the map.
  const map: PriceMap = { ...offered };
  for (const product of products) {
    // Skipping pickers also narrows the type to what the two helpers accept. On equal codes a
    // later product replaces an earlier price.
    if (product.kind === 'picker' || !isAvailable(product.id, restaurant, channel)) continue;
    Object.assign(
      map,
      pricesOf(product, restaurant, channel),
      pricesWithin(product, restaurant, channel),
    );
  }
  return map;
}
