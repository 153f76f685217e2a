import { createLateProvider } from '@/utils/create-late-provider';

import { MenuOptionsContext, NO_MENU_OPTIONS } from './menu-options-context';

/** Loads single objects of the older menu, and says of any object whether it can be ordered now. */
export const MenuOptionsProvider = createLateProvider(
  MenuOptionsContext,
  NO_MENU_OPTIONS,
  async () => (await import('./use-menu-options')).useMenuOptions,
);
