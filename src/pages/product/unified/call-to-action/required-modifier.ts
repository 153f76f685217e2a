import { mapAvailableOptions } from '@/state/menu/unified/availability';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isItem,
  type MenuEntryDto,
  type PosServiceMode,
  type QuantityDto,
} from '@/state/menu/unified/menu-entry';
import { mapModifier, ModifierType, QUANTITY_DEFAULTS } from '@/state/menu/unified/modifiers';
import type { SlotSelection } from '@/state/menu/unified/slot-selections';

export interface RequiredModifierInformation {
  /** The group from which the guest has to choose. */
  modifier: MenuEntryDto;
  /** How many choices are still missing. */
  modifierRemainingSelections: number;
  modifierQuantity: QuantityDto;
}

/** What an item's only group of modifiers asks for. With more groups, none of them is a must. */
export function getRequiredModifierInformation(
  menu: IndexedMenu,
  itemId: string,
  slotSelection: SlotSelection,
  posServiceMode: PosServiceMode,
): RequiredModifierInformation | undefined {
  const item = menu.find(itemId);
  const [reference, ...others] = item?.options?.entries ?? [];
  if (!item || !isItem(item) || !reference || others.length > 0) return undefined;

  const { entryId, quantity } = reference;
  const [group] = mapAvailableOptions(menu, posServiceMode, [reference], () =>
    mapModifier(menu, entryId, 1, posServiceMode),
  );
  // The restaurant may be out of all that could be chosen.
  if (!group?.multipliers.length) return undefined;
  const quantities = Object.values(slotSelection.modifiers[entryId] ?? {});
  const chosen = quantities.reduce((sum, amount) => sum + amount, 0);
  // What is only on or off is always one of both.
  const isSettled = quantities.length === 0 && group.type === ModifierType.CHECKBOX;
  return {
    modifier: menu.get(entryId),
    modifierRemainingSelections: Math.max((quantity?.min ?? 0) - (isSettled ? 1 : chosen), 0),
    modifierQuantity: quantity ?? QUANTITY_DEFAULTS,
  };
}
