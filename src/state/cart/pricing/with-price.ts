import type { CartEntry } from '../cart-entry';

/** The same list when nothing in it has changed, so that only lines with a new price are redrawn. */
export function mapChanged(
  entries: CartEntry[],
  change: (entry: CartEntry) => CartEntry,
): CartEntry[] {
  const changed = entries.map(change);
  return changed.every((entry, at) => entry === entries[at]) ? entries : changed;
}

export const withPrice = (
  entry: CartEntry,
  price: number | undefined,
  children = entry.children,
) => (entry.price === price && entry.children === children ? entry : { ...entry, price, children });

/** Prices what was chosen in an item: its children are options, and theirs the modifiers. */
export const repriceModifiers = (
  item: CartEntry,
  priceOf: (option: CartEntry, modifier: CartEntry) => number,
): CartEntry[] =>
  mapChanged(item.children, (option) =>
    withPrice(
      option,
      option.price,
      mapChanged(option.children, (modifier) => withPrice(modifier, priceOf(option, modifier))),
    ),
  );
