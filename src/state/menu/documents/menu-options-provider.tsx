import { createLateProvider } from '@/utils/create-late-provider';

import { MenuOptionsContext, NO_MENU_OPTIONS } from './menu-options-context';
import { useMenuOptions } from './use-menu-options';

/** Loads single objects of the older menu, and says of any object whether it can be ordered now. */
export const MenuOptionsProvider = createLateProvider(MenuOptionsContext, NO_MENU_OPTIONS, () =>
  useMenuOptions(),
);
