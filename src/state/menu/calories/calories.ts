import { ComboSlotUiPattern } from '@/state/cart/cart-entry';

import type {
  MenuCombo,
  MenuComboSlot,
  MenuData,
  MenuItemOption,
  MenuObject,
  MenuPickerOption,
} from '../documents/menu-data';
import { getModifiers } from '../documents/modifiers';
import {
  computeSelectedOption,
  defaultPickerAspect,
  getDefaultPickerSelection,
  type PickerSelections,
} from '../documents/pickers';
import { isCombo, isItem, isPicker, isSection, MenuObjectTypes } from '../menu-object-types';
import { getDefaultSelectionsForComboSlot } from '../pricing/default-combo-slot-option';
import type { ComboSlotSelection, ComboSlotSelections } from '../selections';
import type { FormatCalories } from './format-calories';

type Maybe<T> = T | null | undefined;

export interface CalorieBounds {
  min: number;
  max: number;
}
export interface CalorieRange extends CalorieBounds {
  /** How many alternatives are behind it; for pickers and sections there is no telling. */
  length: number;
}

export const zeroCals: CalorieBounds = { max: 0, min: 0 };

/** Modifiers may come without their kind, but their keys tell them. */
const isModifierKey = (key: unknown): boolean =>
  typeof key === 'string' && ['modifierMultiplier', 'ModifierGroup'].includes(key.split('_')[0]!);

type SlotOption = NonNullable<NonNullable<MenuComboSlot['options']>[number]>;

const getSlots = ({ options }: Pick<MenuCombo, 'options'>): MenuComboSlot[] =>
  options?.filter((slot) => slot !== null) ?? [];

const getSlotOptions = ({ options }: MenuComboSlot): SlotOption[] =>
  options?.filter((option) => option !== null) ?? [];

/** Of the units that are in the slot from the start. */
const getIncludedCalories = ({ defaultAmount, minAmount, option }: SlotOption): number =>
  (defaultAmount || minAmount || 0) * getItemCalories(option);

/** The usual side or drink may stand anywhere in its slot's list. */
function getComboCalories(combo: MenuCombo): number {
  const ofSlots = getSlots(combo)
    .filter((slot) => slot._type === MenuObjectTypes.COMBO_SLOT && slot.maxAmount !== 0)
    .flatMap((slot) => getDefaultSelectionsForComboSlot(slot.options));
  return ofSlots.reduce(
    (sum, { option, quantity }) => sum + quantity * getItemCalories(option.option),
    getItemCalories(combo.mainItem),
  );
}

/** Of the object as it comes. */
export function getItemCalories(menuObject: Maybe<MenuData>): number {
  if (!menuObject || ('_key' in menuObject && isModifierKey(menuObject._key))) return 0;
  if (isItem(menuObject)) return menuObject.nutritionWithModifiers?.calories ?? 0;
  if (isPicker(menuObject)) {
    return getItemCalories(computeSelectedOption(defaultPickerAspect(menuObject), menuObject));
  }
  return isCombo(menuObject) ? getComboCalories(menuObject) : 0;
}

/** A minimum of 0 counts as not yet known. */
export const updateMinMax = (held: CalorieBounds, next: CalorieBounds): CalorieBounds => ({
  min: held.min === 0 ? next.min : Math.min(held.min, next.min),
  max: Math.max(held.max, next.max),
});

/** The calories of that many units: the first options as far as these go, then the next. */
function fillWith(options: readonly SlotOption[], units: number): number {
  let left = Math.max(0, units);
  return options.reduce((sum, { option, minAmount, maxAmount }) => {
    const capacity = typeof maxAmount === 'number' ? maxAmount - (minAmount ?? 0) : Infinity;
    const taken = Math.min(left, capacity);
    left -= taken;
    return sum + taken * getItemCalories(option);
  }, 0);
}

function getSlotBounds(slot: MenuComboSlot): CalorieBounds {
  const options = getSlotOptions(slot);
  if (slot.uiPattern === ComboSlotUiPattern.HIDDEN) {
    const fixed = options.reduce((sum, option) => sum + getIncludedCalories(option), 0);
    return { min: fixed, max: fixed };
  }
  const required = options.reduce((sum, { minAmount }) => sum + (minAmount ?? 0), 0);
  const base = options.reduce(
    (sum, { minAmount, option }) => sum + (minAmount ?? 0) * getItemCalories(option),
    0,
  );
  const lightestFirst = options.toSorted(
    (one, other) => getItemCalories(one.option) - getItemCalories(other.option),
  );
  return {
    min: base + fillWith(lightestFirst, (slot.minAmount ?? 0) - required),
    max: base + fillWith(lightestFirst.toReversed(), (slot.maxAmount ?? 0) - required),
  };
}

export const getMinMaxComboSlotCalories = (slots: readonly MenuComboSlot[]): CalorieBounds =>
  slots
    .map(getSlotBounds)
    .reduce((sum, { min, max }) => ({ min: sum.min + min, max: sum.max + max }), zeroCals);

const isPickerOption = (object: MenuData | MenuPickerOption): object is MenuPickerOption =>
  object._type === MenuObjectTypes.PICKER_OPTION;

export function getCaloriesRange(menuObject: Maybe<MenuData | MenuPickerOption>): CalorieRange {
  if (!menuObject) return { ...zeroCals, length: 0 };
  if (isPickerOption(menuObject)) return getCaloriesRange(menuObject.option);
  if (isItem(menuObject)) {
    const calories = menuObject.nutritionWithModifiers?.calories ?? 0;
    return { min: calories, max: calories, length: menuObject.options?.length ?? 0 };
  }
  if (isCombo(menuObject)) {
    const slots = getSlots(menuObject);
    const ofMainItem = getCaloriesRange(menuObject.mainItem);
    const ofSlots = getMinMaxComboSlotCalories(slots);
    return {
      min: ofMainItem.min + ofSlots.min,
      max: ofMainItem.max + ofSlots.max,
      length: slots.length,
    };
  }
  if (!isPicker(menuObject) && !isSection(menuObject)) return { ...zeroCals, length: 0 };
  const products = isPicker(menuObject)
    ? menuObject.options?.map((choice) => choice?.option)
    : menuObject.options;
  const bounds = (products ?? []).map((product) => getCaloriesRange(product));
  return { ...bounds.reduce(updateMinMax, zeroCals), length: Infinity };
}

/** One value, two ("250/540 Cal") or all between two ("250 - 540 Cal"). */
export function formatCalorieRange({
  min,
  max,
  length = 1,
  formatFn,
}: {
  min?: number | null;
  max?: number | null;
  length?: number;
  formatFn: FormatCalories;
}): string {
  if (min === null || min === undefined || min === Infinity) return '';
  const least = formatFn(min);
  const most = max ? formatFn(max) : least;
  if (most === least) return least;
  return `${formatFn(min, 'none')}${length === 2 ? '/' : ' - '}${most}`;
}

export const getFormattedCalorieRange = (
  menuObject: Maybe<MenuData>,
  formatFn: FormatCalories,
): string => formatCalorieRange({ ...getCaloriesRange(menuObject), formatFn });

export function getFormattedCalorieDefault(
  menuObject: Maybe<MenuData>,
  formatFn: FormatCalories,
): string {
  if (menuObject && isItem(menuObject)) return formatFn(getItemCalories(menuObject));
  if (!menuObject || !isPicker(menuObject)) return getFormattedCalorieRange(menuObject, formatFn);
  const product = getDefaultPickerSelection(menuObject);
  return product ? formatFn(getItemCalories(product)) : '';
}

export const getDefaultModifiers = (option: Pick<MenuItemOption, 'options'>): number =>
  getModifiers(option).find((modifier) => modifier.default)?.nutrition?.calories ?? 0;

export const collectComboSlotSelections = (
  comboSlotSelections: ComboSlotSelections,
): ComboSlotSelection[] =>
  Object.values(comboSlotSelections).flatMap(({ selections }) => selections);

/** Of a product as the guest has put it together. What is on an item counts as it comes. */
export function computeCurrentCalories({
  comboSlotSelections,
  item,
  pickerSelections,
  quantity,
}: {
  comboSlotSelections: ComboSlotSelections;
  item: Maybe<MenuObject>;
  pickerSelections: PickerSelections;
  quantity: number;
}): number {
  const product = computeSelectedOption(pickerSelections, item);
  if (!product) return 0;
  if (isItem(product)) return quantity * (product.nutrition?.calories ?? 0);
  const ofSlots = collectComboSlotSelections(comboSlotSelections).reduce(
    (sum, selection) => sum + selection.quantity * getItemCalories(selection.option.option),
    0,
  );
  return quantity * (getItemCalories(product.mainItem) + ofSlots);
}
