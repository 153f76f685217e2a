import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { findRewardBenefitFromHydratedCartEntry } from '@/state/cart/minimal/map-hydrated-cart';
import { getCartEntryId, getHydratedEntityId } from '@/state/cart/minimal/menu-selections';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { isCombo, isItem, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { getFirstDefaultId } from '@/state/menu/unified/products';
import {
  DEFAULT_SLOT_KEY,
  type ModifierQuantities,
  type SlotSelection,
  type SlotsSelections,
} from '@/state/menu/unified/slot-selections';

/** By the ids that the menu's groups have, also where the line names them without their item. */
function getModifiersSelectionsFromCartEntry(item: CartEntry): SlotSelection['modifiers'] {
  const modifiers: SlotSelection['modifiers'] = {};
  for (const group of item.children ?? []) {
    const quantities: ModifierQuantities = {};
    for (const modifier of group.children ?? []) {
      const id = getCartEntryId(modifier);
      if (id) quantities[id] = modifier.quantity;
    }
    if (Object.keys(quantities).length === 0) continue;
    modifiers[getHydratedEntityId(getCartEntryId(group), getCartEntryId(item))] = quantities;
  }
  return modifiers;
}

const findById = (entries: readonly CartEntry[] | undefined, id: string): CartEntry | undefined =>
  entries?.find((entry) => getCartEntryId(entry) === id);

/** The menu names a slot with its combo before it, a line may name it alone. */
const isOfSlot = (slotId: string) => (entry: CartEntry) => {
  const id = getCartEntryId(entry);
  return id !== '' && slotId.endsWith(id);
};

/** An item that leaves no choice may stand in the line without its slot. */
const findItemInCartEntries = (line: CartEntry, slotId: string, itemId: string) =>
  findById(line.children, itemId) ??
  findById(line.children?.find(isOfSlot(slotId))?.children, itemId);

function getSlotSelection(line: CartEntry, slot: MenuEntryDto): SlotSelection | undefined {
  if (slot.options?.entries?.length === 1) {
    const itemId = getFirstDefaultId(slot);
    const item = findItemInCartEntries(line, slot.id, itemId);
    return { itemId, modifiers: item ? getModifiersSelectionsFromCartEntry(item) : {} };
  }
  const isThisSlot = isOfSlot(slot.id);
  const item = line.children?.find(
    (child) => child.type === CartEntryType.comboSlot && isThisSlot(child),
  )?.children?.[0];
  return (
    item && {
      itemId: getCartEntryId(item),
      modifiers: getModifiersSelectionsFromCartEntry(item),
    }
  );
}

/** What the guest chose when the line was put into the cart. */
export function initializeSlotSelectionsFromCartEntry(
  product: MenuEntryDto,
  menu: IndexedMenu,
  cartEntry: CartEntry,
): SlotsSelections {
  if (isItem(product)) {
    const item = findRewardBenefitFromHydratedCartEntry(cartEntry) ?? cartEntry;
    const modifiers = getModifiersSelectionsFromCartEntry(item);
    return { [DEFAULT_SLOT_KEY]: { itemId: product.id, modifiers } };
  }
  if (!isCombo(product)) return {};
  const selections: SlotsSelections = {};
  for (const { entryId } of product.options?.entries ?? []) {
    const slot = menu.get(entryId, { type: EntryTypeEnum.COMBO_SLOT });
    const selection = getSlotSelection(cartEntry, slot);
    if (selection) selections[slot.id] = selection;
  }
  return selections;
}
