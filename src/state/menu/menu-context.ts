import { useStoreContext } from '@/state/store';

import { useMenuDayPartsContext } from './day-parts-context';
import { useMainMenuContext } from './documents/main-menu-context';
import { useMenuOptionsContext } from './documents/menu-options-context';
import { useMenuPricingContext } from './pricing/context';

/** All that the older menu knows. What needs only one part of it reads that part's own context. */
export function useMenuContext() {
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  return {
    ...useMainMenuContext(),
    ...useMenuDayPartsContext(),
    ...useMenuOptionsContext(),
    ...useMenuPricingContext(),
    showVizirasForBreakfast: isStoreOpenAndAvailable && store.hasVizirasForBreakfast === true,
  };
}
