/*
 * Works out the usual, least and greatest calories of a product: a picker recurses into its
 * options, while other products add up their slots.
 */
import type { Product } from '../../brand/kinds';
import { findItem, findProduct, placesOf } from '../../brand/menu';

interface Range {
  default: number;
  min: number;
  max: number;
}

/** From the least to the most that a product can have, depending on what is chosen. */
export function caloriesOf(product: Product): Range {
  if (product.kind === 'item') {
    const { calories } = product;
    return { default: calories, min: calories, max: calories };
  }
  if (product.kind === 'picker') {
    const all = product.options.map((option) => caloriesOf(findProduct(option.product)!));
    return {
      default: all[0]!.default,
      min: Math.min(...all.map(({ min }) => min)),
      max: Math.max(...all.map(({ max }) => max)),
    };
  }
  const slots = placesOf(product).map(({ options }) =>
    options.map((id) => findItem(id)?.calories ?? 0),
  );
  // Each slot gives its own first, least or greatest value: slots [400, 300] and [0, 200] make
  // default 400, min 300 and max 700.
  const sum = (pick: (values: number[]) => number) =>
    slots.reduce((total, values) => total + pick(values), 0);
  return {
    default: sum(([usual = 0]) => usual),
    min: sum((values) => Math.min(...values)),
    max: sum((values) => Math.max(...values)),
  };
}
