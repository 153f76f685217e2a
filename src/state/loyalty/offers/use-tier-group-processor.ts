import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { usePosVendor } from '@/state/menu/use-pos-vendor';
import { useStoreContext } from '@/state/store';

import { createMenuTierPrices, createPluTierPrices, selectTierOffer } from './tier-groups';
import type { LoyaltyOffer, SystemwideTierGroupFragment } from './types';

type ProcessTierGroup = (group: SystemwideTierGroupFragment) => LoyaltyOffer | undefined;

/** Gives what finds a tier group's offer at the chosen restaurant; nothing until it has prices. */
export function useTierGroupProcessor(): ProcessTierGroup | undefined {
  const isUnified = useEnableUnifiedMenu();
  const { rawMenu, indexedMenu } = useUnifiedMenuContext();
  const { prices } = useStoreContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { vendor } = usePosVendor();

  if (isUnified) {
    if (!rawMenu) return undefined;
    const menuPrices = createMenuTierPrices(indexedMenu, posServiceMode);
    return (group) => selectTierOffer(group, menuPrices);
  }
  if (!vendor || !prices) return undefined;
  const pluPrices = createPluTierPrices(vendor, prices);
  return (group) => selectTierOffer(group, pluPrices);
}
