import { ComboSlotUiPattern, type CartEntry } from '@/state/cart/cart-entry';
import { convertModActionToSelection } from '@/state/menu/documents/build-entries/convert-actions';
import { getSelectionsFromMenuData } from '@/state/menu/documents/build-entries/selections';
import type {
  MenuComboSlot,
  MenuItem,
  MenuObject,
  MenuPicker,
  MenuProduct,
} from '@/state/menu/documents/menu-data';
import { getItemOptions, getModifiers } from '@/state/menu/documents/modifiers';
import type { PickerSelections } from '@/state/menu/documents/pickers';
import { computeSelectedOption, isCombo, isItem, isPicker } from '@/state/menu/menu-utils';
import { getDefaultSelectionsForComboSlot } from '@/state/menu/pricing/default-combo-slot-option';
import type {
  ComboSlotSelections,
  ModifierAction,
  ModifierSelection,
} from '@/state/menu/selections';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';

import { getRequiredOption, getUsualModifier, hasChoice } from './item-options';

/** One part of a product, for as many units as it has. */
export interface SummarySlot {
  /** None for an item by itself, and for a meal's main item. */
  comboSlot?: MenuComboSlot;
  /** None where the guest has nothing to choose. */
  selectedItem?: MenuItem;
}

/** What is chosen on an item: the quantity of each modifier, by its option. */
export type SlotModifiers = Record<string, ModifierQuantities>;

/** All that is chosen on the page. */
export interface UserSelections {
  pickerAspects: PickerSelections;
  /** By "slot_" and the part's number, in the order in which they are listed. */
  comboSlot: Record<string, SummarySlot>;
  modifiers: Record<string, SlotModifiers>;
}

export const getSlots = (product: MenuProduct | null | undefined): MenuComboSlot[] =>
  product && isCombo(product) ? (product.options ?? []).filter((slot) => slot !== null) : [];

/** Without options there is nothing to choose from; what is hidden isn't even listed. */
const FIXED: readonly unknown[] = [ComboSlotUiPattern.COLLAPSED, ComboSlotUiPattern.LOCKED];
const isHidden = ({ uiPattern }: Pick<MenuComboSlot, 'uiPattern'>): boolean =>
  uiPattern === ComboSlotUiPattern.HIDDEN;

/** The option keys that the aspects of a picker have already decided. */
export const getPickerAspectExclusions = (menuObject: MenuObject): ReadonlySet<string> => {
  const mappings = isPicker(menuObject)
    ? (menuObject as MenuPicker).pickerAspectItemOptionMappings
    : undefined;
  const options = (mappings ?? []).flatMap((mapping) => mapping.options ?? []);
  return new Set(options.flatMap((option) => option?.value || []));
};

/** Whether the guest has anything to choose in it. */
export const isCustomizable = ({ comboSlot, selectedItem }: SummarySlot): boolean =>
  (comboSlot?.uiPattern === ComboSlotUiPattern.SHOW && (comboSlot.options?.length ?? 0) > 1) ||
  Boolean(selectedItem && getItemOptions(selectedItem).some(hasChoice));

/** The parts of a product, a slot once for each of its units. */
function getSummarySlots(
  product: MenuProduct | undefined,
  chosen: ComboSlotSelections = {},
): SummarySlot[] {
  if (!product) return [];
  if (isItem(product)) return [{ selectedItem: product }];
  const { mainItem } = product;
  const ofSlots = getSlots(product).flatMap((comboSlot): SummarySlot[] => {
    if (isHidden(comboSlot)) return [];
    if (FIXED.includes(comboSlot.uiPattern)) return [{ comboSlot }];
    const units = (chosen[comboSlot._id]?.selections ?? []).flatMap(({ option, quantity }) =>
      option.option && isItem(option.option)
        ? Array<MenuItem>(quantity).fill(option.option as MenuItem)
        : [],
    );
    // Something has to be in the slot: what the page shows is what is ordered.
    const first = comboSlot.options?.[0]?.option ?? undefined;
    return (units.length > 0 ? units : [first]).map((selectedItem) => ({
      comboSlot,
      selectedItem,
    }));
  });
  return mainItem && !mainItem.isDummyItem ? [{ selectedItem: mainItem }, ...ofSlots] : ofSlots;
}

/** What is chosen on an item, or comes with it. */
export function computeDefaultModifiersSelections(
  item: MenuItem,
  {
    chosen = [],
    isAsked = false,
  }: {
    /** Of a line that is changed. */
    chosen?: readonly ModifierAction[];
    /** The guest has to choose from the item's list, so nothing of it is chosen before. */
    isAsked?: boolean;
  } = {},
): SlotModifiers {
  const required = isAsked ? getRequiredOption(item) : undefined;
  const modifiers: SlotModifiers = {};
  for (const option of getItemOptions(item)) {
    const usual = getUsualModifier(option);
    if (!option._key || !usual?._key) continue;
    const ofOption = chosen.filter(({ option: { _key } }) => _key === option._key);
    const quantities = ofOption.map(({ modifier }) => [modifier._key, modifier.quantity]);
    if (quantities.length > 0) modifiers[option._key] = Object.fromEntries(quantities);
    else if (option === required) modifiers[option._key] = {};
    else modifiers[option._key] = { [usual._key]: option.maxAmount ?? 1 };
  }
  return modifiers;
}

/** A product as it comes, or as a line of the cart has it. */
export function setDefaultSelections({
  menuObject,
  pickerSelectionOverrides,
  cartEntryOverrides,
}: {
  menuObject: MenuObject;
  pickerSelectionOverrides?: PickerSelections;
  cartEntryOverrides?: CartEntry;
}): UserSelections {
  const { pickerSelections, comboSlotSelections, modifierSelections } = getSelectionsFromMenuData({
    data: menuObject,
    pickerSelectionOverrides,
    selectionsEntry: cartEntryOverrides,
  });
  const pickerAspects = pickerSelections ?? {};
  const slots = getSummarySlots(
    computeSelectedOption(pickerAspects, menuObject),
    comboSlotSelections,
  );
  const comboSlot: UserSelections['comboSlot'] = {};
  const modifiers: UserSelections['modifiers'] = {};
  for (const [at, slot] of slots.entries()) {
    const key = `slot_${at}`;
    comboSlot[key] = slot;
    const { selectedItem } = slot;
    if (!selectedItem) continue;
    const chosen = modifierSelections?.filter(
      ({ itemId, comboSlotId }) =>
        itemId === selectedItem._id && comboSlotId === slot.comboSlot?._id,
    );
    modifiers[key] = computeDefaultModifiersSelections(
      selectedItem,
      cartEntryOverrides ? { chosen } : { isAsked: !isCombo(menuObject) },
    );
  }
  return { pickerAspects, comboSlot, modifiers };
}

/** What is chosen on the items, for prices and the cart. */
export const getModifierSelections = ({
  comboSlot,
  modifiers,
}: Pick<UserSelections, 'comboSlot' | 'modifiers'>): ModifierSelection[] =>
  Object.entries(comboSlot).flatMap(([key, { comboSlot: slot, selectedItem: item }]) => {
    if (!item) return [];
    return getItemOptions(item).flatMap((option) => {
      const quantities = modifiers[key]?.[option._key ?? ''] ?? {};
      return getModifiers(option).flatMap((modifier) => {
        const quantity = quantities[modifier._key ?? ''] ?? 0;
        if (quantity <= 0) return [];
        return convertModActionToSelection({
          item,
          itemId: item._id,
          option,
          comboSlotId: slot?._id,
          modifier: { ...modifier, quantity },
        });
      });
    });
  });

/** What is in the slots of a meal, for prices and the cart: also where nothing could be chosen. */
export function getComboSlotSelections(
  comboSlot: UserSelections['comboSlot'],
  product: MenuProduct,
): ComboSlotSelections {
  const parts = Object.values(comboSlot);
  return Object.fromEntries(
    getSlots(product).map(({ options, ...data }) => {
      const items = parts.flatMap((part) =>
        part.comboSlot?._id === data._id && part.selectedItem ? part.selectedItem._id : [],
      );
      const chosen = (options ?? []).flatMap((option) => {
        const quantity = items.filter((id) => id === option?.option?._id).length;
        return option && quantity > 0 ? { option, quantity } : [];
      });
      const selections = chosen.length > 0 ? chosen : getDefaultSelectionsForComboSlot(options);
      return [data._id, { data, selections }];
    }),
  );
}
