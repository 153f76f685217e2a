import { ComboSlotUiPattern } from '@/state/cart/cart-entry';
import type { MenuItem, MenuProduct } from '@/state/menu/documents/menu-data';
import { isItem } from '@/state/menu/menu-utils';

import { getComboSlotSelections, type UserSelections } from '../selections';

/** All that there is to eat in a product as it is put together, each item once for its slot. */
export function getProductItems(
  product: MenuProduct,
  comboSlot: UserSelections['comboSlot'],
): MenuItem[] {
  if (isItem(product)) return [product];
  const ofSlots = Object.values(getComboSlotSelections(comboSlot, product)).flatMap(
    ({ data, selections }) =>
      data.uiPattern === ComboSlotUiPattern.HIDDEN
        ? []
        : selections.flatMap(({ option: { option } }) =>
            option && isItem(option) ? (option as MenuItem) : [],
          ),
  );
  const { mainItem } = product;
  return mainItem && !mainItem.isDummyItem ? [mainItem, ...ofSlots] : ofSlots;
}
