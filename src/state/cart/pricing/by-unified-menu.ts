import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { PosServiceMode } from '@/state/menu/unified/menu-entry';
import { getModifierMultiplierPrice } from '@/state/menu/unified/modifiers';

import { CartEntryType, type CartEntry } from '../cart-entry';
import { getCartEntryId, getHydratedEntityId } from '../minimal/menu-selections';
import { mapChanged, repriceModifiers, withPrice } from './with-price';

/** By the restaurant's unified menu. */
export function repriceByUnifiedMenu(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  entries: CartEntry[],
): CartEntry[] {
  const priceOfModifier = (itemId: string, option: CartEntry, modifier: CartEntry): number => {
    const group = menu.find(getHydratedEntityId(getCartEntryId(option), itemId));
    return group
      ? getModifierMultiplierPrice(group, getCartEntryId(modifier), posServiceMode) *
          modifier.quantity
      : 0;
  };
  /** A combo's slot may list an item at another price than the menu. */
  const unitPriceOf = (id: string, parentId?: string, combo?: CartEntry): number => {
    if (combo?.type === CartEntryType.offerCombo) return 0;
    const slotKey = !parentId || parentId === combo?._id ? 'main' : parentId;
    const slot = combo && menu.find(getHydratedEntityId(slotKey, combo._id));
    const listed = slot?.options?.entries?.find(({ entryId }) => entryId === id);
    return listed?.price?.[posServiceMode] ?? menu.find(id)?.price?.[posServiceMode] ?? 0;
  };
  const reprice = (entry: CartEntry, parentId?: string, combo?: CartEntry): CartEntry => {
    const id = getCartEntryId(entry);
    const price = unitPriceOf(id, parentId, combo) * entry.quantity;
    if (entry.type === CartEntryType.item) {
      const modifiers = repriceModifiers(entry, (option, modifier) =>
        priceOfModifier(id, option, modifier),
      );
      return withPrice(entry, price, modifiers);
    }
    const isCombo = entry.type === CartEntryType.combo || entry.type === CartEntryType.offerCombo;
    const enclosing = isCombo ? entry : combo;
    const children = mapChanged(entry.children, (child) => reprice(child, id, enclosing));
    return withPrice(entry, price, children);
  };
  return mapChanged(entries, (entry) => reprice(entry));
}
