import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { CartEntryType, type CartEntry } from './cart-entry';
import { repriceByMenuObjects } from './pricing/by-menu-objects';
import { repriceByUnifiedMenu } from './pricing/by-unified-menu';

type Reprice = (
  entries: CartEntry[],
  /** What another restaurant has asked for them counts for nothing. */
  options?: { fromScratch?: boolean },
) => CartEntry[];

/** Whether the chosen restaurant's prices are known, or won't come. */
export function useAreMenuPricesSettled(): boolean {
  const isUnified = useEnableUnifiedMenu();
  const { rawMenu, isLoading, hasError } = useUnifiedMenuContext();
  const { allPricingDependenciesAreSettled } = useMenuPricingContext();
  if (!isUnified) return allPricingDependenciesAreSettled;
  return !isLoading && (rawMenu !== undefined || hasError);
}

/** Puts the chosen restaurant's prices on lines; prices that still hold leave a line as it is. */
export function useRepriceCartEntries(): Reprice {
  const isUnified = useEnableUnifiedMenu();
  const { rawMenu, indexedMenu, isLoading } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const pricing = useMenuPricingContext();
  const hasPrices = isUnified
    ? rawMenu !== undefined && !isLoading
    : pricing.allPricingDependenciesAreSettled;
  return (entries, { fromScratch = false } = {}) => {
    if (!hasPrices) return entries;
    const lines = fromScratch ? sanitizeCartForReprice(entries) : entries;
    return isUnified
      ? repriceByUnifiedMenu(indexedMenu, posServiceMode, lines)
      : repriceByMenuObjects(pricing, lines);
  };
}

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
      price: type === CartEntryType.offerCombo ? price : marked,
      children: sanitizeCartForReprice(entry.children ?? [], false, type),
    };
  });
