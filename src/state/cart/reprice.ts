import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

import { CartEntryType, type CartEntry } from './cart-entry';

type Reprice = (
  entries: CartEntry[],
  /** What another restaurant has asked for them counts for nothing. */
  options?: { fromScratch?: boolean },
) => CartEntry[];

/** Puts the chosen restaurant's prices on lines; prices that still hold leave a line as it is. */
export function useRepriceCartEntries(): Reprice {
  const { reprice } = useRestaurantMenu();
  return (entries, { fromScratch = false } = {}) =>
    reprice ? reprice(fromScratch ? sanitizeCartForReprice(entries) : entries) : entries;
}

const OFFERS: readonly CartEntryType[] = [CartEntryType.offerCombo, CartEntryType.offerItem];

/**
 * Marks with 0 what must be priced anew at another restaurant. A combo's main item loses its price,
 * since the combo's covers it; an offer's price is the offer's own.
 */
export const sanitizeCartForReprice = (
  entries: readonly CartEntry[],
  isTopLevel = true,
  parentType?: CartEntryType,
): CartEntry[] =>
  entries.map((entry) => {
    const { type, price } = entry;
    const isIncluded =
      type === CartEntryType.item && !isTopLevel && parentType !== CartEntryType.comboSlot;
    const marked = isIncluded ? undefined : 0;
    return {
      ...entry,
      price: OFFERS.includes(type) ? price : marked,
      children: sanitizeCartForReprice(entry.children ?? [], false, type),
    };
  });
