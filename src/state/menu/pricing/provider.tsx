import { createLateProvider } from '@/utils/create-late-provider';

import { MenuPricingContext, NO_MENU_PRICING } from './context';

/** Gives the whole app one set of functions for the older menu's prices. */
export const MenuPricingProvider = createLateProvider(
  MenuPricingContext,
  NO_MENU_PRICING,
  async () => (await import('./use-menu-pricing')).useMenuPricing,
);
