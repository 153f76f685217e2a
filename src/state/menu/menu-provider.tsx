import { useDeferredValue, type ReactNode } from 'react';

import { MenuDayPartsProvider } from './day-parts-provider';
import { MainMenuProvider } from './documents/main-menu-provider';
import { MenuOptionsProvider } from './documents/menu-options-provider';
import { MenuPricingProvider } from './pricing/provider';
import { OldCartLines } from './unified/old-cart-lines';

/**
 * Holds the older menu, the parts of the day, single objects of the menu, and prices; each reads
 * those before it.
 */
export function MenuProvider({ children }: { children: ReactNode }) {
  const isScreenShown = useDeferredValue(true, false);
  return (
    <MainMenuProvider>
      <MenuDayPartsProvider>
        <MenuOptionsProvider>
          <MenuPricingProvider>
            {children}
            {isScreenShown ? <OldCartLines /> : null}
          </MenuPricingProvider>
        </MenuOptionsProvider>
      </MenuDayPartsProvider>
    </MainMenuProvider>
  );
}
