import type { CartEntry } from '@/state/cart/cart-entry';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { isCartEntryAvailableOneMenu } from '@/state/menu/unified/availability';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

/** Finds the lines that the unified menu doesn't sell now. There is no check until it is loaded. */
export function useUnifiedMenuCheck():
  ((entries: readonly CartEntry[]) => CartEntry[]) | undefined {
  const { indexedMenu, mainMenu, isLoading } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { activeDayParts, dayParts } = useMenuDayPartsContext();
  if (isLoading || mainMenu.length === 0) return undefined;
  // While the parts of the day aren't known, nothing is out of its own.
  const dayPartIds = dayParts.length > 0 ? activeDayParts.map(({ key }) => key) : undefined;
  return (entries) =>
    entries.filter(
      (entry) => !isCartEntryAvailableOneMenu(entry, indexedMenu, posServiceMode, dayPartIds),
    );
}
