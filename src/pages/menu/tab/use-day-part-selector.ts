import { useState } from 'react';

import { DAY_PART_SELECTIONS, findDayPart, type DayPartDefinition } from '@/state/menu/day-parts';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';

/** The parts of the day that are served now, and one that the guest may pick of all. */
export function useDayPartSelector() {
  const { activeDayParts, dayParts } = useMenuDayPartsContext();
  const [currentDayPart, setDayPart] = useState<DayPartDefinition | null>(null);
  return {
    breakfastInterval: findDayPart(DAY_PART_SELECTIONS.BREAKFAST_KEY, activeDayParts),
    mainMenuInterval: findDayPart(DAY_PART_SELECTIONS.MAIN_MENU_KEY, activeDayParts),
    setDayPart,
    getDayPart: () => ({
      currentDayPart,
      dayParts: dayParts.filter((dayPart) => dayPart?.key !== DAY_PART_SELECTIONS.ALL_KEY),
    }),
  };
}
