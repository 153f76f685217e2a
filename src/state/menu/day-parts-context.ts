import { createContext, useContext } from 'react';

import { noop } from '@/utils/noop';

import type { DayPartDefinition } from './day-parts';

/** The parts of the day by which the chosen restaurant sells, in either menu. */
export interface MenuDayParts {
  /** All of them. */
  dayParts: readonly DayPartDefinition[];
  /** Those that are served now. */
  activeDayParts: readonly { key: string; startTime: Date; endTime: Date }[];
  forceRefreshActiveDayParts: () => void;
  /** The restaurant is being asked for its own. */
  areDayPartsPending: boolean;
}

export const NO_DAY_PARTS: MenuDayParts = {
  dayParts: [],
  activeDayParts: [],
  forceRefreshActiveDayParts: noop,
  areDayPartsPending: false,
};

export const MenuDayPartsContext = createContext(NO_DAY_PARTS);
MenuDayPartsContext.displayName = 'MenuDayPartsContext';

export const useMenuDayPartsContext = (): MenuDayParts => useContext(MenuDayPartsContext);
