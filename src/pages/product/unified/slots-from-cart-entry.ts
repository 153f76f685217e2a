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

/**
 * A line or a favourite may be older than the menu: what can't be chosen in its place any more is left
 * out, also when it is still sold elsewhere.
 */
export const canHold = (place: MenuEntryDto | undefined, id: string): boolean =>
  Boolean(place?.options?.entries?.some(({ entryId }) => entryId === id));

/** By the ids that the menu's groups have, also where the line names them without their item. */
function getModifiersSelectionsFromCartEntry(
  menu: IndexedMenu,
  item: CartEntry,
): SlotSelection['modifiers'] {
  const modifiers: SlotSelection['modifiers'] = {};
  for (const group of item.children ?? []) {
    const groupId = getHydratedEntityId(getCartEntryId(group), getCartEntryId(item));
    const quantities: ModifierQuantities = {};
    for (const modifier of group.children ?? []) {
      const id = getCartEntryId(modifier);
      if (canHold(menu.find(groupId), id)) quantities[id] = modifier.quantity;
    }
    if (Object.keys(quantities).length > 0) modifiers[groupId] = quantities;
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

function getSlotSelection(
  menu: IndexedMenu,
  line: CartEntry,
  slot: MenuEntryDto,
): SlotSelection | undefined {
  if (slot.options?.entries?.length === 1) {
    const itemId = getFirstDefaultId(slot);
    const item = findItemInCartEntries(line, slot.id, itemId);
    return { itemId, modifiers: item ? getModifiersSelectionsFromCartEntry(menu, item) : {} };
  }
  const isThisSlot = isOfSlot(slot.id);
  const item = line.children?.find(
    (child) => child.type === CartEntryType.comboSlot && isThisSlot(child),
  )?.children?.[0];
  const itemId = item && getCartEntryId(item);
  if (!itemId || !canHold(slot, itemId)) return undefined;
  return { itemId, modifiers: getModifiersSelectionsFromCartEntry(menu, item) };
}

/** What the guest chose when the line was put into the cart. */
export function initializeSlotSelectionsFromCartEntry(
  product: MenuEntryDto,
  menu: IndexedMenu,
  cartEntry: CartEntry,
): SlotsSelections {
  // An offer's line may have the product within it.
  const line = findById(cartEntry.children, product.id) ?? cartEntry;
  if (isItem(product)) {
    const item = findRewardBenefitFromHydratedCartEntry(cartEntry) ?? line;
    const modifiers = getModifiersSelectionsFromCartEntry(menu, item);
    return { [DEFAULT_SLOT_KEY]: { itemId: product.id, modifiers } };
  }
  if (!isCombo(product)) return {};
  const selections: SlotsSelections = {};
  for (const { entryId } of product.options?.entries ?? []) {
    const slot = menu.get(entryId, { type: EntryTypeEnum.COMBO_SLOT });
    const selection = getSlotSelection(menu, line, slot);
    if (selection) selections[slot.id] = selection;
  }
  return selections;
}
