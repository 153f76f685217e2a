import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { getCartEntryId } from '@/state/cart/minimal/menu-selections';
import { isEntryAvailable } from '@/state/menu/unified/availability';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isCombo,
  isItem,
  isPicker,
  type MenuEntryDto,
  type PosServiceMode,
} from '@/state/menu/unified/menu-entry';
import {
  findCheapestAvailableProduct,
  getFirstDefaultId,
  getPickerProduct,
} from '@/state/menu/unified/products';

export const isProduct = (entry: MenuEntryDto): boolean => isItem(entry) || isCombo(entry);

/** Whether the restaurant sells it in this way of service, or anything that it can lead to. */
export function isSold(
  menu: IndexedMenu,
  entry: MenuEntryDto,
  posServiceMode: PosServiceMode,
): boolean {
  if (isProduct(entry)) return isEntryAvailable(entry, posServiceMode);
  if (!entry.options?.entries?.length) return false;
  // A picker asks for its first aspect only.
  const start = isPicker(entry) ? getFirstDefaultId(entry) : entry.id;
  return findCheapestAvailableProduct(menu, start, posServiceMode, true) !== undefined;
}

/** The product of the line that is being changed, as the menu has it. */
export function findEditedProduct(
  menu: IndexedMenu,
  menuObject: MenuEntryDto,
  editingCartEntry: CartEntry | undefined,
): MenuEntryDto | undefined {
  if (!editingCartEntry) return undefined;
  if (editingCartEntry.type === CartEntryType.offerCombo) return menuObject;
  const entry = menu.find(getCartEntryId(editingCartEntry));
  return entry && isProduct(entry) ? entry : undefined;
}

/** The item or combo that the guest puts together. Fails when `isSold` says no. */
export function computeSelectedProduct(
  menu: IndexedMenu,
  menuObject: MenuEntryDto,
  posServiceMode: PosServiceMode,
  {
    pickerSelections = {},
    editingCartEntry,
    pickerAspectKey,
  }: {
    pickerSelections?: Readonly<Record<string, string>>;
    editingCartEntry?: CartEntry;
    /** The aspect whose choice decides; else the picker's first. */
    pickerAspectKey?: string;
  } = {},
): MenuEntryDto {
  const edited = findEditedProduct(menu, menuObject, editingCartEntry);
  if (edited) return edited;
  if (isProduct(menuObject) && isEntryAvailable(menuObject, posServiceMode)) return menuObject;
  return getPickerProduct(menu, menuObject, pickerSelections, posServiceMode, pickerAspectKey);
}
