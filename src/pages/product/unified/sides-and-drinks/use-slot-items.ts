import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { getComboSlotItems } from '@/state/menu/unified/classify';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { isOfferEntry, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { DEFAULT_SLOT_KEY } from '@/state/menu/unified/slot-selections';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { useStoreContext } from '@/state/store';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

/** What the guest can choose from for the slot on screen. */
export function useSlotItems(): MenuEntryDto[] {
  const { indexedMenu: menu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { activeDayParts } = useMenuDayPartsContext();
  const { store } = useStoreContext();
  const { selectedProduct } = useProductWizardContext();
  const { slotKey } = useProductWizardFlow().currentFlowStep;
  if (!slotKey || slotKey === DEFAULT_SLOT_KEY) return [];
  const items = getComboSlotItems({
    menu,
    slotKey,
    posServiceMode,
    activeDayParts,
    storeHasVizirasForBreakfast: store.hasVizirasForBreakfast,
  });
  return isOfferEntry(selectedProduct)
    ? items.map((item) => ({ ...item, price: undefined }))
    : items;
}
