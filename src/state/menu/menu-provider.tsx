import { useDeferredValue, type ReactNode } from 'react';

import { MainMenuProvider } from './documents/main-menu-provider';
import { MenuOptionsProvider } from './documents/menu-options-provider';
import { MenuPricingProvider } from './pricing/provider';
import { OldCartLines } from './unified/old-cart-lines';

/** Holds the older menu, single objects of it, and its prices; each reads those before it. */
export function MenuProvider({ children }: { children: ReactNode }) {
  const isScreenShown = useDeferredValue(true, false);
  return (
    <MainMenuProvider>
      <MenuOptionsProvider>
        <MenuPricingProvider>
          {children}
          {isScreenShown ? <OldCartLines /> : null}
        </MenuPricingProvider>
      </MenuOptionsProvider>
    </MainMenuProvider>
  );
}
