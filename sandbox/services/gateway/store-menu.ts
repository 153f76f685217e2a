/*
 * Tells for one restaurant and one channel which sections and products can be had, at what price,
 * and in which parts of the day. Sections get their availability from what lies inside them, while
 * products are looked up directly and also carry their calories, modifiers and prices inside
 * combos. Everything is worked out anew on each call, and no state is kept.
 */
import { findGroup } from '../../brand/choices';
import { dayPartsOf } from '../../brand/day-parts';
import type { Product, Section } from '../../brand/kinds';
import { findSection, products, sections } from '../../brand/menu';
import type { Restaurant } from '../../brand/restaurants';

import { caloriesOf } from './calories';
import { isAvailable, modifierPrice, priceOf, upgradePrice, type Channel } from './prices';
import { weekOf } from './week';

/** In meals an item costs what it costs there, under the meal's id. */
const overridesOf = (itemId: string, restaurant: Restaurant, channel: Channel) =>
  products.flatMap((product) =>
    product.kind === 'combo' && product.slots.some(({ options }) => options.includes(itemId))
      ? [{ key: product.id, price: upgradePrice(product, itemId, restaurant, channel) }]
      : [],
  );

/**
 * Items and combos have one price, so all three numbers are equal. A picker spans its options:
 * with products at 499 and 799 it gets a `min` of 499 and a `max` of 799, whatever its own default
 * is.
 */
function pricesOf(product: Product, restaurant: Restaurant, channel: Channel) {
  const price = priceOf(product.id, restaurant, channel);
  const prices =
    product.kind === 'picker'
      ? product.options.map((option) => priceOf(option.product, restaurant, channel))
      : [price];
  return { default: price, min: Math.min(...prices), max: Math.max(...prices) };
}

/**
 * Only items have modifier groups here; other kinds get an empty list. A group id that is not
 * found stays in the answer, but with no options.
 */
const entityOf = (product: Product, restaurant: Restaurant, channel: Channel) => ({
  id: product.id,
  isAvailable: isAvailable(product.id, restaurant, channel),
  price: {
    ...pricesOf(product, restaurant, channel),
    overrides: overridesOf(product.id, restaurant, channel),
  },
  calories: caloriesOf(product),
  options:
    product.kind === 'item'
      ? (product.groups ?? []).map((id) => ({
          id,
          options: (findGroup(id)?.modifiers ?? []).map((one) => ({
            id: one.id,
            isAvailable: true,
            price: modifierPrice(one.id, restaurant, channel),
          })),
        }))
      : [],
});

/**
 * A section counts as available as soon as one product at any depth below it is, and an empty one
 * never does. Sections must not contain each other in a circle, or this would not end.
 */
const hasSomething = ({ entries }: Section, restaurant: Restaurant, channel: Channel): boolean =>
  entries.some((id) => {
    // Entries mix sections and products. An id that is no section is taken for a product.
    const section = findSection(id);
    return section
      ? hasSomething(section, restaurant, channel)
      : isAvailable(id, restaurant, channel);
  });

/** What a restaurant says of the menu that the content service describes. */
export const presentStoreMenu = (restaurant: Restaurant, channel: Channel) => ({
  entities: [
    ...sections.map((section) => ({
      id: section.id,
      isAvailable: hasSomething(section, restaurant, channel),
    })),
    ...products.map((one) => entityOf(one, restaurant, channel)),
  ],
  dayParts: dayPartsOf(restaurant).map((one) => ({
    id: one.key,
    displayName: one.key,
    ...weekOf(one),
  })),
});
