import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { getFirstDefaultId } from '@/state/menu/unified/products';
import type { SlotsSelections } from '@/state/menu/unified/slot-selections';

/** Milligrams in the items that are in the combo's slots, without what is chosen on them. */
export const computeComboSodium = (
  menu: IndexedMenu,
  combo: MenuEntryDto,
  slotsSelections: SlotsSelections,
): number =>
  (combo.options?.entries ?? []).reduce((sum, { entryId: slotId }) => {
    const itemId = slotsSelections[slotId]?.itemId || getFirstDefaultId(menu.get(slotId));
    return sum + (menu.find(itemId)?.nutrition?.nutrients?.sodium ?? 0);
  }, 0);
