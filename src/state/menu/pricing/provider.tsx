import { createLateProvider } from '@/utils/create-late-provider';

import { MenuPricingContext, NO_MENU_PRICING } from './context';
import { useMenuPricing } from './use-menu-pricing';

/** Gives the whole app one set of functions for the older menu's prices. */
export const MenuPricingProvider = createLateProvider(MenuPricingContext, NO_MENU_PRICING, () =>
  useMenuPricing(),
);
