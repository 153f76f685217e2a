import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { zeroCals, type CalorieBounds } from '@/state/menu/calories/calories';
import { mapAvailableOptions } from '@/state/menu/unified/availability';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto, PosServiceMode, PriceDto } from '@/state/menu/unified/menu-entry';
import { findCheapestAvailableProduct, getFirstOption } from '@/state/menu/unified/products';

import { isProduct } from '../selected-product';

export interface PickerAspectOptionData {
  aspectOption: MenuEntryDto;
  /** The item or combo that stands for it. */
  defaultProduct: MenuEntryDto;
  /** What it costs more than the others. */
  upcharge?: PriceDto | null;
}

/** What a tap on the option chooses; nothing when all that it leads to is sold out. */
export const getDefaultAspectOptionProduct = (
  menu: IndexedMenu,
  aspectOption: MenuEntryDto,
  posServiceMode: PosServiceMode,
): MenuEntryDto | undefined =>
  findCheapestAvailableProduct(menu, aspectOption.id, posServiceMode, true);

/** What the guest can choose from: only what leads to something that is sold. */
export function getPickerAspects(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  pickerAspectId: string,
): { pickerAspect: MenuEntryDto; pickerAspectOptions: PickerAspectOptionData[] } {
  const pickerAspect = menu.get(pickerAspectId, { type: EntryTypeEnum.PICKER_ASPECT });
  const pickerAspectOptions = mapAvailableOptions(
    menu,
    posServiceMode,
    pickerAspect.options?.entries,
    ({ price: upcharge }, aspectOption) => {
      const defaultProduct = getDefaultAspectOptionProduct(menu, aspectOption, posServiceMode);
      return defaultProduct && { aspectOption, defaultProduct, upcharge };
    },
  );
  return { pickerAspect, pickerAspectOptions };
}

/** All figures of the products that an option can still lead to; 0 says nothing. */
function collectCalories(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  aspectOptionId: string,
): number[] {
  const next = menu.find(getFirstOption(menu.get(aspectOptionId)).entryId);
  if (!next) return [];
  if (isProduct(next)) {
    const { min, def, max } = next.nutrition?.calories ?? {};
    return [min, def, max].flatMap((calories) => calories || []);
  }
  return mapAvailableOptions(menu, posServiceMode, next.options?.entries, ({ entryId }) =>
    collectCalories(menu, posServiceMode, entryId),
  ).flat();
}

export function getAspectOptionMinMaxCalories(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  aspectOptionId: string,
): CalorieBounds {
  const calories = collectCalories(menu, posServiceMode, aspectOptionId);
  if (calories.length === 0) return zeroCals;
  return { min: Math.min(...calories), max: Math.max(...calories) };
}

/** What follows a hyphen is for the restaurant, not for the guest. */
export const sanitizeAspectOptionName = (name: string | null | undefined): string =>
  (name?.split('-')[0] ?? '').trim();
