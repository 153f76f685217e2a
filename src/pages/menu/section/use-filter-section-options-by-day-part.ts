import {
  DAY_PART_SELECTIONS,
  findVizirasForBreakfastDayPart,
  getMenuItemDayParts,
  isAvailableForActiveDayParts,
} from '@/state/menu/day-parts';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { useStoreContext } from '@/state/store';

import type { MenuListing } from '../tiles/menu-listing';

const BURGERS_FOR_BREAKFAST = DAY_PART_SELECTIONS.VIZIRAS_FOR_BREAKFAST.toLowerCase();

/** Leaves in a section what is served now. A menu without day parts serves all of it at any time. */
export function useFilterSectionOptionsByDayPart(): (
  options: readonly MenuListing[],
) => readonly MenuListing[] {
  const { activeDayParts, dayParts } = useMenuDayPartsContext();
  const { hasVizirasForBreakfast } = useStoreContext().store;
  const isServingThem = findVizirasForBreakfastDayPart(activeDayParts) !== undefined;
  if (dayParts.length === 0) return (options) => options;
  return (options) =>
    options.filter((menuData) =>
      isServingThem && getMenuItemDayParts(menuData).includes(BURGERS_FOR_BREAKFAST)
        ? hasVizirasForBreakfast === true
        : isAvailableForActiveDayParts({ activeDayParts, menuData }),
    );
}
