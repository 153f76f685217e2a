import { EntryTypeEnum, ProductTypeDto } from '@/generated/graphql-gateway/enums';

import { ItemAvailabilityStatus } from '../menu-object-types';
import {
  getAvailableOptions,
  getOneMenuAvailability,
  hasOptionEntries,
  mapAvailableOptions,
} from './availability';
import { getComboSlotDefaultItem } from './combo-slots';
import type { IndexedMenu } from './indexed-menu';
import { isComboSlot, isItem, type MenuEntryDto, type PosServiceMode } from './menu-entry';
import {
  getSelectedMultiplier,
  isChoice,
  isMultiplierVisuallySelected,
  mapModifier,
  ModifierType,
  type MappedModifier,
} from './modifiers';
import {
  DEFAULT_SLOT_KEY,
  NO_SELECTIONS,
  type ModifierQuantities,
  type SlotSelection,
} from './slot-selections';

export enum ComboSlotType {
  DRINKS = 'drinks',
  SIDES = 'sides',
  /** Any other slot, and an item by itself. */
  PICKER_ASPECT = 'pickerAspect',
}

/** In the order of the drinks' tabs. */
export enum DrinkCategory {
  SOFTS = 0,
  SHAKES = 1,
  FROZENS = 2,
  OTHERS = 3,
}

/** A group is worth showing when there is something to choose from. */
function isWorthShowing(modifier: MappedModifier | undefined): boolean {
  if (!modifier) return false;
  const { type, multipliers, defaultMultipliers } = modifier;
  // One thing that comes with the item anyway needs no page of its own.
  const isUsual =
    type === ModifierType.SINGLE_CHOICE && multipliers[0]?.id === defaultMultipliers[0];
  return multipliers.length > (isChoice(modifier) && !isUsual ? 0 : 1);
}

function isCustomizableSlot(
  slot: MenuEntryDto,
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
): boolean {
  const [only, ...others] = getAvailableOptions(slot.options?.entries, posServiceMode);
  if (others.length > 0) return true;
  if (only) return Boolean(menu.find(only.entryId)?.options?.entries?.length);
  return isCustomizableEntry(getComboSlotDefaultItem(menu, slot.id), menu, posServiceMode);
}

/** Whether there is anything that a guest could choose in it. */
export function isCustomizableEntry(
  entry: MenuEntryDto,
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
): boolean {
  if (isComboSlot(entry)) return isCustomizableSlot(entry, menu, posServiceMode);
  if (!isItem(entry) || !hasOptionEntries(entry, posServiceMode)) {
    return hasOptionEntries(entry, posServiceMode);
  }
  const groups = entry.options?.entries ?? [];
  return groups.some(({ entryId, quantity }) =>
    isWorthShowing(mapModifier(menu, entryId, groups.length, posServiceMode, quantity)),
  );
}

export function getComboSlotType(menu: IndexedMenu, slotKey: string): ComboSlotType {
  if (!slotKey || slotKey === DEFAULT_SLOT_KEY) return ComboSlotType.PICKER_ASPECT;
  const { productType } = menu.get(slotKey, { type: EntryTypeEnum.COMBO_SLOT });
  const hasDrinks = productType?.includes(ProductTypeDto.DRINKS);
  const hasSides = productType?.includes(ProductTypeDto.SIDES);
  if (hasDrinks && !hasSides) return ComboSlotType.DRINKS;
  return hasSides && !hasDrinks ? ComboSlotType.SIDES : ComboSlotType.PICKER_ASPECT;
}

/** What can be ordered in a slot now, at its price there. */
export const getComboSlotItems = ({
  menu,
  slotKey,
  posServiceMode,
  activeDayParts = [],
  storeHasVizirasForBreakfast = false,
}: {
  menu: IndexedMenu;
  slotKey: string;
  posServiceMode: PosServiceMode;
  activeDayParts?: readonly { key: string }[];
  storeHasVizirasForBreakfast?: boolean | null;
}): MenuEntryDto[] =>
  mapAvailableOptions(
    menu,
    posServiceMode,
    menu.get(slotKey, { type: EntryTypeEnum.COMBO_SLOT }).options?.entries,
    ({ price }, item) =>
      getOneMenuAvailability(item, activeDayParts, posServiceMode, storeHasVizirasForBreakfast) ===
        ItemAvailabilityStatus.AVAILABLE && { ...item, price: price ?? item.price },
  );

export function getDrinkCategory({ productType }: MenuEntryDto): DrinkCategory {
  if (productType?.includes(ProductTypeDto.SOFT_DRINKS)) return DrinkCategory.SOFTS;
  if (productType?.includes(ProductTypeDto.SHAKES)) return DrinkCategory.SHAKES;
  if (productType?.includes(ProductTypeDto.FROZEN_DRINKS)) return DrinkCategory.FROZENS;
  return DrinkCategory.OTHERS;
}

export interface DisplayGroup {
  key: 'included' | 'addons' | 'empty';
  displayGroupName?: 'included' | 'addons';
  modifiers: { modifier: MappedModifier; selections: ModifierQuantities }[];
}

/** What is on the item, what could be, and the lists to choose from. */
export function groupModifiersByDisplayName(
  modifiers: readonly MappedModifier[],
  selectionsByGroup: SlotSelection['modifiers'],
): DisplayGroup[] {
  if (modifiers.length === 0) return [];
  const included: DisplayGroup['modifiers'] = [];
  const addons: DisplayGroup['modifiers'] = [];
  const choices: DisplayGroup['modifiers'] = [];
  for (const modifier of modifiers) {
    const selections = selectionsByGroup[modifier.id] ?? NO_SELECTIONS;
    const shown = getSelectedMultiplier(modifier, selections);
    const isIncluded = shown !== undefined && isMultiplierVisuallySelected(shown);
    const group = isIncluded ? included : addons;
    (isChoice(modifier) ? choices : group).push({ modifier, selections });
  }
  return [
    { key: 'included', displayGroupName: 'included', modifiers: included },
    { key: 'addons', displayGroupName: 'addons', modifiers: addons },
    { key: 'empty', modifiers: choices },
  ];
}
