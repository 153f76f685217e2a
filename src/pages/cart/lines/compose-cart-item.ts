import { CartEntryType, ComboSlotUiPattern, type CartEntry } from '@/state/cart/cart-entry';
import { findRewardBenefitFromHydratedCartEntry } from '@/state/cart/minimal/map-hydrated-cart';
import { getCartEntryId, isDummyItem } from '@/state/cart/minimal/menu-selections';

import { isCartEntryComboSlot, isCartEntryItemOption } from './entry-guards';

/** What the guest sees of a line, or of one part of it. */
export interface ComposedCartItem extends Pick<CartEntry, 'name' | 'image' | 'price' | 'type'> {
  /** Content id, by which the menu knows its picture. */
  id: string;
  calories?: number | null;
  modifierMultiplier?: number | null;
  /** What was chosen in it, the most of something first. */
  modifiers: ComposedCartItem[];
  /** The parts of a meal. */
  children: ComposedCartItem[];
}

const HIDDEN_PATTERNS: readonly unknown[] = [
  ComboSlotUiPattern.HIDDEN,
  ComboSlotUiPattern.COLLAPSED,
];

/** Gateway lines name what is within a product as "product$part". */
const getPartId = (id: string): string => id.split('$').at(-1) ?? id;

type Part = { _id?: string; uiPattern?: string | null } | null;

/** Of parts that no guest has chosen, as the cup of a drink. */
export const getHiddenIds = (...lists: readonly (readonly Part[] | null | undefined)[]) =>
  new Set(
    lists
      .flatMap((parts) => parts ?? [])
      .filter((part) => HIDDEN_PATTERNS.includes(part?.uiPattern))
      .map((part) => getPartId(part?._id ?? '')),
  );

const isPlaceholder = (entry: CartEntry): boolean =>
  Boolean(entry.isDummyItem) || isDummyItem(entry);
const isWrapping = (entry: CartEntry): boolean =>
  isCartEntryComboSlot(entry) || isCartEntryItemOption(entry);

const describe = (entry: CartEntry): ComposedCartItem => ({
  id: getPartId(getCartEntryId(entry)),
  name: entry.name,
  image: entry.image,
  price: entry.price,
  type: entry.type,
  modifiers: [],
  children: [],
});

function composeItem(entry: CartEntry, hidden: ReadonlySet<string>): ComposedCartItem {
  const [first] = entry.children ?? [];
  const isSkipped =
    isWrapping(entry) || isPlaceholder(entry) || hidden.has(getPartId(entry.sanityId ?? ''));
  if (isSkipped && first) return composeItem(first, hidden);

  const chosen = (entry.children ?? []).flatMap((child) => {
    if (child.children?.length) return child.children;
    // An option in which nothing was chosen is nothing to read.
    return isWrapping(child) ? [] : child;
  });
  const modifiers = chosen
    .map((child) => composeItem(child, hidden))
    .toSorted((a, b) => (b.modifierMultiplier ?? 0) - (a.modifierMultiplier ?? 0));
  return {
    ...describe(entry),
    calories: entry.nutritionWithModifiers?.calories,
    modifierMultiplier: entry.modifierMultiplier?.multiplier,
    modifiers,
  };
}

/** The guest may choose several products for one slot. */
const getProducts = (part: CartEntry): CartEntry[] =>
  isCartEntryComboSlot(part) && part.children?.length > 1 ? part.children : [part];

function composeCombo(entry: CartEntry, hidden: ReadonlySet<string>): ComposedCartItem {
  const benefit = findRewardBenefitFromHydratedCartEntry(entry);
  if (benefit) {
    const item = composeItem(benefit, hidden);
    return { ...item, image: item.image ?? entry.image };
  }
  const shown = (entry.children ?? []).filter(
    (child) => !hidden.has(getPartId(child._id)) && !isPlaceholder(child),
  );
  const products = shown.flatMap(getProducts);
  return { ...describe(entry), children: products.map((child) => composeItem(child, hidden)) };
}

const COMPOSERS: Partial<Record<CartEntryType, typeof composeItem>> = {
  [CartEntryType.item]: composeItem,
  [CartEntryType.combo]: composeCombo,
  [CartEntryType.offerCombo]: composeCombo,
};

/** Leaves out of a line's tree what only the till needs. */
export const composeCartItem = (entry: CartEntry, hidden: ReadonlySet<string>): ComposedCartItem =>
  COMPOSERS[entry.type]?.(entry, hidden) ?? describe(entry);
