import type { ReactNode } from 'react';

import { MenuDayPartsProvider } from './day-parts-provider';
import { MainMenuProvider } from './documents/main-menu-provider';
import { MenuOptionsProvider } from './documents/menu-options-provider';
import { MenuPricingProvider } from './pricing/provider';

/**
 * Holds the older menu, the parts of the day, single objects of the menu, and prices; each reads
 * those before it.
 */
export function MenuProvider({ children }: { children: ReactNode }) {
  return (
    <MainMenuProvider>
      <MenuDayPartsProvider>
        <MenuOptionsProvider>
          <MenuPricingProvider>{children}</MenuPricingProvider>
        </MenuOptionsProvider>
      </MenuDayPartsProvider>
    </MainMenuProvider>
  );
}
