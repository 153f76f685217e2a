import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { isEntryAvailable, mapAvailableOptions } from '@/state/menu/unified/availability';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isCombo,
  isItem,
  type MenuEntryDto,
  type PosServiceMode,
} from '@/state/menu/unified/menu-entry';
import {
  getModifierMultiplierPrice,
  mapModifier,
  ModifierType,
} from '@/state/menu/unified/modifiers';
import { getFirstDefaultId } from '@/state/menu/unified/products';
import {
  DEFAULT_SLOT_KEY,
  type SlotSelection,
  type SlotsSelections,
} from '@/state/menu/unified/slot-selections';

const getSoldOptions = (menu: IndexedMenu, entry: MenuEntryDto, posServiceMode: PosServiceMode) =>
  mapAvailableOptions(menu, posServiceMode, entry.options?.entries, ({ entryId }) => entryId);

/** What is in the slot unless the guest says otherwise: its usual item, or one that is sold. */
export function getUsualItemId(
  menu: IndexedMenu,
  slot: MenuEntryDto,
  posServiceMode: PosServiceMode,
): string {
  const usual = getFirstDefaultId(slot);
  const sold = getSoldOptions(menu, slot, posServiceMode);
  return sold.includes(usual) ? usual : (sold[0] ?? usual);
}

/** The choices on an item that are part of the order although the guest made none. */
export function initializeSlotModifiers(
  menu: IndexedMenu,
  itemId: string,
  posServiceMode: PosServiceMode,
  /** A meal that was opened as such names more than what costs something. */
  isOpenedAsCombo: boolean,
): SlotSelection['modifiers'] {
  const groups = menu.get(itemId).options?.entries ?? [];
  const modifiers: SlotSelection['modifiers'] = {};

  const isNamed = (group: MenuEntryDto, modifierId: string, quantity: number) => {
    if (getModifierMultiplierPrice(group, modifierId, posServiceMode) > 0) return true;
    if (!isOpenedAsCombo || quantity <= 0 || !isEntryAvailable(group, posServiceMode)) return false;
    const mapped = mapModifier(menu, group.id, groups.length, posServiceMode);
    return mapped !== undefined && mapped.type !== ModifierType.CHECKBOX;
  };

  for (const { entryId, quantity: bounds } of groups) {
    const group = menu.get(entryId, { type: EntryTypeEnum.MODIFIER_GROUP });
    if (!group.options?.entries?.length) continue;
    const modifierId = getFirstDefaultId(group);
    const quantity = bounds?.def ?? bounds?.min ?? 0;
    const isOffered = getSoldOptions(menu, group, posServiceMode).includes(modifierId);
    if (isOffered && isNamed(group, modifierId, quantity)) {
      modifiers[group.id] = { [modifierId]: quantity };
    }
  }
  return modifiers;
}

const getSlots = (menu: IndexedMenu, combo: MenuEntryDto): MenuEntryDto[] =>
  (combo.options?.entries ?? []).map(({ entryId }) =>
    menu.get(entryId, { type: EntryTypeEnum.COMBO_SLOT }),
  );

function getUsualSelection(
  menu: IndexedMenu,
  slot: MenuEntryDto,
  posServiceMode: PosServiceMode,
  isOpenedAsCombo: boolean,
): SlotSelection {
  const itemId = getUsualItemId(menu, slot, posServiceMode);
  const modifiers = initializeSlotModifiers(menu, itemId, posServiceMode, isOpenedAsCombo);
  return { itemId, modifiers };
}

/**
 * What is chosen when the page opens. A picker asks for a meal's side and drink one after the other,
 * so their slots stay empty until then; a slot with nothing to choose from is filled.
 */
export function initializeSlotSelections(
  product: MenuEntryDto,
  menu: IndexedMenu,
  isOpenedAsCombo: boolean,
  posServiceMode: PosServiceMode,
): SlotsSelections {
  if (isItem(product)) {
    const modifiers = initializeSlotModifiers(menu, product.id, posServiceMode, isOpenedAsCombo);
    return { [DEFAULT_SLOT_KEY]: { itemId: product.id, modifiers } };
  }
  if (!isCombo(product)) return {};
  return Object.fromEntries(
    getSlots(menu, product)
      .filter((slot) => isOpenedAsCombo || getSoldOptions(menu, slot, posServiceMode).length <= 1)
      .map((slot) => [slot.id, getUsualSelection(menu, slot, posServiceMode, isOpenedAsCombo)]),
  );
}

/**
 * The choices in the order of the slots, with the usual item in each that is still empty. The page
 * shows and prices that item, so it is also what goes into the cart.
 */
export function fillEmptySlots(
  product: MenuEntryDto,
  menu: IndexedMenu,
  slotsSelections: SlotsSelections,
  posServiceMode: PosServiceMode,
): SlotsSelections {
  if (!isCombo(product)) return slotsSelections;
  return Object.fromEntries(
    getSlots(menu, product).map((slot) => {
      const held = slotsSelections[slot.id];
      return [slot.id, held?.itemId ? held : getUsualSelection(menu, slot, posServiceMode, false)];
    }),
  );
}
