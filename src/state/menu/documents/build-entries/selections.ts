import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { sanitizeCartEntries } from '@/state/cart/hydration/sanitize';
import { MAX_CART_QUANTITY, MIN_CART_QUANTITY } from '@/state/cart/limits';
import { clamp } from '@/utils/interpolate';

import { isCombo, isItem, isPicker } from '../../menu-object-types';
import { getDefaultSelectionsForComboSlot } from '../../pricing/default-combo-slot-option';
import type { ComboSlotSelections, ModifierAction } from '../../selections';
import type {
  MenuCombo,
  MenuComboSlot,
  MenuData,
  MenuItem,
  MenuItemOption,
  MenuPicker,
  MenuProduct,
} from '../menu-data';
import { getItemOptions, getModifiers } from '../modifiers';
import { computeSelectedOption, defaultPickerAspect, type PickerSelections } from '../pickers';

/** What is chosen of a product: as it comes, or as a line of the cart or of an earlier order has it. */
export interface MenuObjectSelections {
  quantity?: number;
  modifierSelections?: ModifierAction[];
  /** Of a combo. */
  comboSlotSelections?: ComboSlotSelections;
  /** Of a picker, with the product that it leads to. */
  pickerSelections?: PickerSelections;
  pickerSelection?: MenuProduct;
}

type Entries = readonly CartEntry[] | null | undefined;
type MaybeEntry = CartEntry | null | undefined;

export const escapeQuantity = clamp(MIN_CART_QUANTITY, MAX_CART_QUANTITY);
const getQuantity = (entry: MaybeEntry): number => escapeQuantity(entry?.quantity ?? 1);

/** Where a line holds an option depends on who has built it. */
function findOptionEntry(entries: Entries, key: unknown): CartEntry | undefined {
  for (const entry of entries ?? []) {
    const isFound = entry.type === CartEntryType.itemOption && entry._id === key;
    const found = isFound ? entry : findOptionEntry(entry.children, key);
    if (found) return found;
  }
  return undefined;
}

/** The quantity of each modifier by its key; nothing when the option no longer offers one of them. */
function readChosenModifiers(option: MenuItemOption, entries: Entries) {
  const chosen = findOptionEntry(entries, option._key)?.children ?? [];
  const quantities = new Map(chosen.map(({ _id, quantity }) => [_id, quantity]));
  const offered = new Set(getModifiers(option).map(({ _key }) => _key));
  const isValid =
    chosen.length > 0 &&
    quantities.size === chosen.length &&
    chosen.every(({ _id }) => offered.has(_id));
  return isValid ? quantities : undefined;
}

export const getItemModifiers = (
  item: MenuItem,
  entries?: Entries,
  comboSlotId?: string,
): ModifierAction[] =>
  getItemOptions(item).flatMap((option): ModifierAction[] => {
    const base = { itemId: item._id, option, item, ...(comboSlotId ? { comboSlotId } : undefined) };
    const modifiers = getModifiers(option);
    const chosen = readChosenModifiers(option, entries);
    if (chosen) {
      return modifiers.flatMap((modifier) => {
        const quantity = chosen.get(modifier._key ?? '');
        return quantity === undefined ? [] : { ...base, modifier: { ...modifier, quantity } };
      });
    }
    const usual = modifiers.find((modifier) => modifier.default);
    return usual ? [{ ...base, modifier: { ...usual, quantity: option.maxAmount ?? 1 } }] : [];
  });

const getItemSelections = (item: MenuItem, entry?: MaybeEntry): MenuObjectSelections => ({
  quantity: getQuantity(entry),
  modifierSelections: getItemModifiers(item, entry?._id === item._id ? entry.children : undefined),
});

export function getSelectionsForComboSlot(
  { options, ...data }: MenuComboSlot,
  entries?: Entries,
): ComboSlotSelections[string] {
  const chosen = (options ?? []).flatMap((option) => {
    const entry = entries?.find(({ _id }) => _id === option?.option?._id);
    return option && entry ? { option, quantity: entry.quantity || 1 } : [];
  });
  return {
    data,
    selections: chosen.length > 0 ? chosen : getDefaultSelectionsForComboSlot(options),
  };
}

const getSlots = ({ options }: MenuCombo): MenuComboSlot[] =>
  options?.filter((slot) => slot !== null) ?? [];

const findEntry = (entries: Entries, id: unknown): CartEntry | undefined =>
  entries?.find(({ _id }) => _id === id);

export const getComboSlotSelections = (
  slots: readonly MenuComboSlot[],
  slotEntries?: Entries,
): ComboSlotSelections =>
  Object.fromEntries(
    slots.map((slot) => [
      slot._id,
      getSelectionsForComboSlot(slot, findEntry(slotEntries, slot._id)?.children),
    ]),
  );

const getSlotItemModifiers = (
  product: MenuItem | MenuPicker,
  entry: MaybeEntry,
  comboSlotId: string,
): ModifierAction[] =>
  isPicker(product)
    ? (getPickerSelections(product, entry).modifierSelections ?? [])
    : getItemModifiers(product, entry?.children, comboSlotId);

function getComboSelections(combo: MenuCombo, entry?: MaybeEntry): MenuObjectSelections {
  const { mainItem } = combo;
  const isSlot = ({ type }: CartEntry) => type === CartEntryType.comboSlot;
  const slotEntries = entry?.children.filter(isSlot);
  const mainItemEntry = entry?.children.find(
    (child) => !isSlot(child) && [child.sanityId, child._id].includes(mainItem?._id),
  );
  const slots = getSlots(combo);
  const comboSlotSelections = getComboSlotSelections(slots, slotEntries);
  const ofSlots = slots.flatMap(({ _id, options }) => {
    const chosenIds = comboSlotSelections[_id]?.selections.map(({ option }) => option.option?._id);
    const entries = findEntry(slotEntries, _id)?.children;
    return (options ?? []).flatMap((choice) => {
      const product = choice?.option;
      return product && chosenIds?.includes(product._id)
        ? getSlotItemModifiers(product, findEntry(entries, product._id), _id)
        : [];
    });
  });
  return {
    quantity: getQuantity(entry),
    modifierSelections: [
      ...(mainItem ? getItemModifiers(mainItem, mainItemEntry?.children) : []),
      ...ofSlots,
    ],
    comboSlotSelections,
  };
}

/** The product that the line is of, if the picker still leads to it in the same way. */
const findProductOfEntry = ({ options }: MenuPicker, entry: CartEntry): MenuProduct | undefined =>
  options?.find(
    (choice) =>
      choice?.option?._id === entry._id &&
      (choice.pickerItemMappings ?? []).every(
        ({ pickerAspect, pickerAspectValueIdentifier }) =>
          entry.pickerSelections?.[pickerAspect?._id ?? ''] === pickerAspectValueIdentifier,
      ),
  )?.option ?? undefined;

export function getPickerSelections(
  picker: MenuPicker,
  entry?: MaybeEntry,
  overrides?: PickerSelections | null,
): MenuObjectSelections {
  const ofEntry = entry && !overrides ? findProductOfEntry(picker, entry) : undefined;
  const pickerSelections = ofEntry
    ? (entry?.pickerSelections ?? {})
    : (overrides ?? defaultPickerAspect(picker));
  const product = ofEntry ?? computeSelectedOption(pickerSelections, picker);
  const source = overrides ? undefined : entry;
  return {
    ...(product && {
      pickerSelection: product,
      ...(isItem(product)
        ? getItemSelections(product, source)
        : getComboSelections(product, source)),
    }),
    pickerSelections,
    quantity: getQuantity(entry),
  };
}

export function getSelectionsFromMenuData({
  data,
  selectionsEntry,
  pickerSelectionOverrides,
}: {
  data: MenuData | null | undefined;
  /** Whose choices count where the product still offers them. */
  selectionsEntry?: MaybeEntry;
  pickerSelectionOverrides?: PickerSelections | null;
}): MenuObjectSelections {
  if (!data) return {};
  // A line from a restaurant with the unified menu names its slots within their meal.
  const [entry] = sanitizeCartEntries(selectionsEntry ? [selectionsEntry] : []);
  if (isItem(data)) return getItemSelections(data, entry);
  if (isCombo(data)) return getComboSelections(data, entry);
  return isPicker(data) ? getPickerSelections(data, entry, pickerSelectionOverrides) : {};
}
