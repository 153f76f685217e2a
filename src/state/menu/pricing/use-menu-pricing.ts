import { useMemo } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreContext } from '@/state/store';

import { useMainMenuContext } from '../documents/main-menu-context';
import { readPluPrices, type RawPluPrices } from '../plu';
import { usePosVendor } from '../use-pos-vendor';
import type { MenuPricing } from './context';
import { createPluPricing } from './plu-pricing';
import { createStoreMenuPricing } from './store-menu-pricing';

/** The functions are others whenever prices are, so that screens work them out anew. */
export const usePricingFunction = ({
  prices,
  vendor,
}: {
  prices?: RawPluPrices | null;
  vendor?: string | null;
}): MenuPricing =>
  useMemo(() => createPluPricing({ prices: readPluPrices(prices), vendor }), [prices, vendor]);

export function useStoreMenuPricing(): MenuPricing {
  const { getStoreMenuEntity, isMenuLoading, storeMenuData } = useMainMenuContext();
  const isSettled = !isMenuLoading && Boolean(storeMenuData);
  return useMemo(
    () => createStoreMenuPricing(getStoreMenuEntity, isSettled),
    [getStoreMenuEntity, isSettled],
  );
}

export function useMenuPricing(): MenuPricing {
  const isByStoreMenu = useFlag(LaunchDarklyFlag.ENABLE_STORE_MENU_PRICING);
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const byPlu = usePricingFunction({ prices, vendor });
  const byStoreMenu = useStoreMenuPricing();
  return isByStoreMenu ? byStoreMenu : byPlu;
}
