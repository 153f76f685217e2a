import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

import { CartEntryType, type CartEntry } from './cart-entry';

/** Puts the chosen restaurant's prices on lines; prices that still hold leave a line as it is. */
export function useRepriceCartEntries(): (entries: CartEntry[]) => CartEntry[] {
  const { reprice } = useRestaurantMenu();
  return (entries) => reprice?.(entries) ?? entries;
}

const OFFERS: readonly CartEntryType[] = [CartEntryType.offerCombo, CartEntryType.offerItem];

/**
 * Lines as they are before a restaurant has priced them. A combo's main item has no price, since the
 * combo's covers it; an offer's price is the offer's own.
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
