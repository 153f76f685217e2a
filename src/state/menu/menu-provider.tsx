import { lazy, Suspense, useDeferredValue, type ReactNode } from 'react';

import { MainMenuProvider } from './documents/main-menu-provider';
import { MenuOptionsProvider } from './documents/menu-options-provider';
import { MenuPricingProvider } from './pricing/provider';

const OldCartLines = lazy(async () => ({
  default: (await import('./unified/old-cart-lines')).OldCartLines,
}));

/** Holds the older menu, single objects of it, and its prices; each reads those before it. */
export function MenuProvider({ children }: { children: ReactNode }) {
  const isScreenShown = useDeferredValue(true, false);
  return (
    <MainMenuProvider>
      <MenuOptionsProvider>
        <MenuPricingProvider>
          {children}
          {isScreenShown ? (
            <Suspense>
              <OldCartLines />
            </Suspense>
          ) : null}
        </MenuPricingProvider>
      </MenuOptionsProvider>
    </MainMenuProvider>
  );
}
