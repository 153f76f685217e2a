import { ComboSlotUiPattern } from '@/state/cart/cart-entry';

import {
  DAY_PART_SELECTIONS,
  getMenuItemDayParts,
  isAvailableForActiveDayParts,
} from '../day-parts';
import { isCombo, isItem, isPicker, isSection } from '../menu-object-types';
import type { RawPluPrices } from '../plu';
import {
  comboIsAvailable,
  comboSlotIsAvailable,
  comboSlotOptionIsAvailable,
  itemIsAvailable,
  itemOptionModifierIsAvailable,
} from './availability';
import type {
  MenuCombo,
  MenuComboSlot,
  MenuData,
  MenuItem,
  MenuPicker,
  MenuPickerOption,
  MenuProduct,
  MenuSection,
} from './menu-data';
import { getItemOptions, modifiersForItem } from './modifiers';

type Maybe<T> = T | null | undefined;

/** Leaves what the restaurant sells now; null when it doesn't sell the object itself. */
export interface FilterForAvailability {
  <T extends MenuData>(data: Maybe<T>): T | null;
  <T extends MenuData>(data: readonly Maybe<T>[]): (T | null)[];
}

const FOR_BREAKFAST = DAY_PART_SELECTIONS.VIZIRAS_FOR_BREAKFAST.toLowerCase();

export function applyFiltersForAvailability({
  activeDayParts = [],
  dayParts = [],
  prices,
  vendor,
  storeHasVizirasForBreakfast,
}: {
  activeDayParts?: readonly { key: string }[];
  /** All that are defined. */
  dayParts?: readonly unknown[];
  prices: Maybe<RawPluPrices>;
  vendor: Maybe<string>;
  storeHasVizirasForBreakfast?: boolean;
}): FilterForAvailability {
  const hasDayParts = dayParts.length > 0 && activeDayParts.length > 0;

  function isServedNow(data: MenuData): boolean {
    if (!hasDayParts) return true;
    const ownDayParts = getMenuItemDayParts(data);
    if (storeHasVizirasForBreakfast || !ownDayParts.includes(FOR_BREAKFAST)) {
      return isAvailableForActiveDayParts({ activeDayParts, menuData: data });
    }
    const activeKeys = activeDayParts.map(({ key }) => key.toLowerCase());
    return ownDayParts.some((key) => key !== FOR_BREAKFAST && activeKeys.includes(key));
  }

  function reduceItem<T extends MenuItem>(received: T): T {
    // A copy down to the modifiers, so its lists can be cut.
    const item = modifiersForItem(received);
    for (const itemOption of getItemOptions(item)) {
      itemOption.options = itemOption.options?.filter(
        (itemOptionModifier) =>
          itemOptionModifier &&
          itemOptionModifierIsAvailable({ item, itemOption, itemOptionModifier, vendor, prices }),
      );
    }
    item.options = item.options?.filter((itemOption) => itemOption?.options?.length);
    return item;
  }

  function reduceSlot(slot: MenuComboSlot): MenuComboSlot {
    // The guest doesn't choose in it.
    if (slot.uiPattern === ComboSlotUiPattern.COLLAPSED) return slot;
    const options = (slot.options ?? []).flatMap((choice) => {
      const isSold = choice && comboSlotOptionIsAvailable(choice.option, vendor, prices);
      const option = isSold ? filterOne(choice.option) : null;
      return option ? { ...choice, option } : [];
    });
    return { ...slot, options };
  }

  const reduceSlots = ({ options }: MenuCombo): MenuComboSlot[] =>
    (options ?? []).flatMap((slot) =>
      slot && comboSlotIsAvailable(slot, vendor, prices) ? reduceSlot(slot) : [],
    );

  function reducePickedProduct(product: Maybe<MenuProduct>): MenuProduct | null {
    if (!product) return null;
    if (isItem(product)) {
      return itemIsAvailable(product, vendor, prices) ? reduceItem(product) : null;
    }
    if (!isCombo(product) || !comboIsAvailable(product, vendor, prices)) return null;
    const { mainItem } = product;
    return {
      ...product,
      mainItem: mainItem?.options ? reduceItem(mainItem) : mainItem,
      options: reduceSlots(product),
    };
  }

  function filterPicker(picker: MenuPicker): MenuPicker | null {
    if (!picker.pickerAspects) return null;
    const options = (picker.options ?? []).flatMap((choice): MenuPickerOption[] => {
      const option = reducePickedProduct(choice?.option);
      return choice && option ? [{ ...choice, option }] : [];
    });
    return { ...picker, options };
  }

  function filterCombo(combo: MenuCombo): MenuCombo | null {
    if (!comboIsAvailable(combo, vendor, prices)) return null;
    return { ...combo, mainItem: filterOne(combo.mainItem), options: reduceSlots(combo) };
  }

  function filterSection(section: MenuSection): MenuSection {
    const options = (section.options ?? []).flatMap((received) => {
      const option = filterOne(received);
      const isEmptyPicker = option && isPicker(option) && !option.options?.length;
      return option && !isEmptyPicker ? option : [];
    });
    return { ...section, options };
  }

  function filterData(data: Maybe<MenuData>): MenuData | null {
    if (!data || !isServedNow(data)) return null;
    if (isSection(data)) return filterSection(data);
    if (isPicker(data)) return filterPicker(data);
    if (isCombo(data)) return filterCombo(data);
    return isItem(data) && itemIsAvailable(data, vendor, prices) ? reduceItem(data) : null;
  }
  /** What comes out is of the kind that went in. */
  const filterOne = <T extends MenuData>(data: Maybe<T>) => filterData(data) as T | null;

  return ((data: Maybe<MenuData> | readonly Maybe<MenuData>[]) =>
    Array.isArray(data)
      ? data.map((one: Maybe<MenuData>) => filterOne(one))
      : filterOne(data as Maybe<MenuData>)) as FilterForAvailability;
}
