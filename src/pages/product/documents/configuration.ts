import type { CartEntry } from '@/state/cart/cart-entry';
import type { MenuItem, MenuObject, MenuProduct } from '@/state/menu/documents/menu-data';
import { computeSelectedOption, isCombo } from '@/state/menu/menu-utils';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';
import { deepEqual } from '@/utils/equality';

import { asPicker, changeAspect, getAspects } from './picker-choices';
import {
  computeDefaultModifiersSelections,
  setDefaultSelections,
  type UserSelections,
} from './selections';

/** What the guest has put together so far. */
export interface Configuration {
  /** The item or combo that all else is about. */
  selectedProduct: MenuProduct;
  userSelections: UserSelections;
  /** The aspects and slots, by their keys, in which the guest has chosen. */
  answered: readonly string[];
}

const without = (keys: readonly string[], key: string) => keys.filter((one) => one !== key);

/** Nothing when a picker leads to no product that is sold. */
export function startConfiguration(
  menuObject: MenuObject,
  editedEntry?: CartEntry,
): Configuration | undefined {
  const userSelections = setDefaultSelections({ menuObject, cartEntryOverrides: editedEntry });
  const selectedProduct = computeSelectedOption(userSelections.pickerAspects, menuObject);
  if (!selectedProduct) return undefined;
  // Whoever changes a line has been through all of it.
  const answered = editedEntry
    ? [...Object.keys(userSelections.pickerAspects), ...Object.keys(userSelections.comboSlot)]
    : [];
  return { selectedProduct, userSelections, answered };
}

/** Another product comes as it is; the same one keeps what is chosen on it. */
export function chooseAspect(
  menuObject: MenuObject,
  held: Configuration,
  aspectId: string,
  identifier: string,
): Configuration {
  const picker = asPicker(menuObject);
  if (!picker) return held;
  const before = held.userSelections.pickerAspects;
  const pickerAspects = changeAspect(picker, before, aspectId, identifier);
  const selectedProduct = computeSelectedOption(pickerAspects, menuObject);
  if (!selectedProduct) return held;
  // What had to change with it is no longer what the guest has chosen.
  const kept = getAspects(picker)
    .map(({ _id }) => _id)
    .filter((id) => held.answered.includes(id) && pickerAspects[id] === before[id]);
  const answered = [...without(kept, aspectId), aspectId];
  if (selectedProduct._id === held.selectedProduct._id) {
    const ofSlots = held.answered.filter((key) => !(key in pickerAspects));
    return {
      selectedProduct,
      userSelections: { ...held.userSelections, pickerAspects },
      answered: [...answered, ...ofSlots],
    };
  }
  const userSelections = setDefaultSelections({
    menuObject,
    pickerSelectionOverrides: pickerAspects,
  });
  return { selectedProduct, userSelections, answered };
}

/** The same item once more keeps what is chosen on it. */
export function chooseSlotItem(
  menuObject: MenuObject,
  held: Configuration,
  slotKey: string,
  selectedItem: MenuItem,
): Configuration {
  const { comboSlot, modifiers } = held.userSelections;
  const answered = [...without(held.answered, slotKey), slotKey];
  const place = comboSlot[slotKey];
  if (place?.selectedItem?._id === selectedItem._id) return { ...held, answered };
  const ofItem = computeDefaultModifiersSelections(selectedItem, { isAsked: !isCombo(menuObject) });
  return {
    ...held,
    answered,
    userSelections: {
      ...held.userSelections,
      comboSlot: { ...comboSlot, [slotKey]: { ...place, selectedItem } },
      modifiers: { ...modifiers, [slotKey]: ofItem },
    },
  };
}

export function chooseModifiers(
  held: Configuration,
  slotKey: string,
  optionKey: string,
  quantities: ModifierQuantities,
): Configuration {
  const { modifiers } = held.userSelections;
  const ofSlot = { ...modifiers[slotKey], [optionKey]: quantities };
  return {
    ...held,
    userSelections: { ...held.userSelections, modifiers: { ...modifiers, [slotKey]: ofSlot } },
  };
}

/** What differs from how the product comes. */
export function getUserModifications(
  menuObject: MenuObject,
  { userSelections, answered }: Configuration,
) {
  const { pickerAspects, comboSlot, modifiers } = userSelections;
  const usual = setDefaultSelections({ menuObject, pickerSelectionOverrides: pickerAspects });
  const changed = Object.keys(comboSlot).filter(
    (key) => comboSlot[key]?.selectedItem?._id !== usual.comboSlot[key]?.selectedItem?._id,
  );
  const hasOtherModifiers = (key: string) => {
    const item = comboSlot[key]?.selectedItem;
    const asItComes =
      item && computeDefaultModifiersSelections(item, { isAsked: !isCombo(menuObject) });
    return !deepEqual(modifiers[key], asItComes);
  };
  return {
    pickerAspects: answered.some((key) => key in pickerAspects),
    comboSlot: changed.length > 0,
    modifiers: Object.keys(comboSlot).some(hasOtherModifiers),
  };
}
