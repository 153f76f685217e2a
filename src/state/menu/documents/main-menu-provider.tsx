import { createLateProvider } from '@/utils/create-late-provider';

import { MainMenuContext, NO_MAIN_MENU } from './main-menu-context';
import { useMainMenu } from './use-main-menu';

/** Holds the older menu of the chosen restaurant for the whole app. */
export const MainMenuProvider = createLateProvider(
  MainMenuContext,
  { ...NO_MAIN_MENU, isMenuLoading: true },
  () => useMainMenu(),
);
