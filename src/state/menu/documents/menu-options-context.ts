import { createContext, useContext } from 'react';

import { ItemAvailabilityStatus } from '../menu-object-types';
import type { FilterForAvailability } from './filter-menu-data';
import type { MenuData } from './menu-data';

/** An object of the older menu, with only what the restaurant sells; null when that is nothing. */
interface LoadedMenuObject {
  id: string;
  loading: boolean;
  data: MenuData | null;
}

/**
 * Single objects of the menu, by a typed id: the kind ("item", "combo", "picker" or "section"), a
 * dash, and the id.
 */
export interface MenuOptions {
  /** Until then nothing counts as sold, although it may be. */
  areReady: boolean;
  filterForAvailability: FilterForAvailability;
  /** Fails when the content service does. */
  asyncGetMenuObject: (
    typedId: string,
    filter?: FilterForAvailability,
  ) => Promise<LoadedMenuObject>;
  /** Whether it can be ordered now, in either generation of the menu. */
  checkItemAvailability: (
    typedId: string,
  ) => Promise<{ availabilityStatus: ItemAvailabilityStatus; data?: MenuData | null }>;
  /** The same by the unified menu, which also takes its own ids. */
  getOneMenuItemAvailability: (id: string) => { availabilityStatus: ItemAvailabilityStatus };
}

const NOTHING_KNOWN = { availabilityStatus: ItemAvailabilityStatus.UNAVAILABLE };

export const NO_MENU_OPTIONS: MenuOptions = {
  areReady: false,
  filterForAvailability: (() => null) as unknown as FilterForAvailability,
  asyncGetMenuObject: async (id) => ({ id, loading: true, data: null }),
  checkItemAvailability: async () => NOTHING_KNOWN,
  getOneMenuItemAvailability: () => NOTHING_KNOWN,
};

export const MenuOptionsContext = createContext(NO_MENU_OPTIONS);
MenuOptionsContext.displayName = 'MenuOptionsContext';

export const useMenuOptionsContext = (): MenuOptions => useContext(MenuOptionsContext);
