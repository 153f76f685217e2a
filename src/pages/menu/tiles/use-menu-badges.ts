import {
  useAcceleratorBadgesOnMenu,
  useAcceleratorBadgesOnMenuExperiment,
} from '@/components/loyalty/accelerator/use-accelerator-badges-on-menu';
import type { Bonus } from '@/components/loyalty/menu-accelerator-badge';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';

import type { MenuListing } from './menu-listing';

/** Which tiles say that they earn more points. While there are badges, no campaign dresses tiles. */
export interface MenuBadges {
  ids: ReadonlySet<string>;
  bonus: Bonus;
}

/** Nothing for a guest who isn't to see badges. */
export function useMenuBadges(
  menuData: readonly MenuListing[],
  { isFirstPage = false }: { isFirstPage?: boolean } = {},
): MenuBadges | undefined {
  const { getPricingAndAvailability } = useMainMenuContext();
  // Only the menu's first page also counts the guests who are to see none.
  const isOn = useAcceleratorBadgesOnMenuExperiment(!isFirstPage);
  const { badges, bonusPoints, pointsMultiplier } = useAcceleratorBadgesOnMenu({
    menuData,
    skipExposureLogging: !isOn,
    getPricingAndAvailability: (id) => ({
      isAvailable: getPricingAndAvailability(id)?.isAvailable === true,
    }),
  });
  return isOn ? { ids: badges, bonus: { bonusPoints, pointsMultiplier } } : undefined;
}
