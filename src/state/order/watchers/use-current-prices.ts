import { useEffect } from 'react';

import { useCart } from '@/state/cart/use-cart';
import { actions, useAppDispatch } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** The lines cost what the chosen restaurant charges now. */
export function useCurrentPrices(isCartBeingRebuilt: boolean): void {
  const dispatch = useAppDispatch();
  const { cartEntries, repriceCartEntries } = useCart();
  const isCartRebuilt = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const { prices } = useStoreContext();
  const { storeMenuLoading } = useMainMenuContext();
  const { isLoading: isUnifiedMenuLoading, indexedMenu } = useUnifiedMenuContext();
  const isWaiting =
    storeMenuLoading || (isCartRebuilt && (isCartBeingRebuilt || isUnifiedMenuLoading));

  const reprice = useStableCallback(() => {
    const repriced = repriceCartEntries(cartEntries);
    if (repriced !== cartEntries) dispatch(actions.ordering.repriceCartEntries(repriced));
  });
  useEffect(() => {
    if (!isWaiting && prices && cartEntries.length > 0) reprice();
  }, [isWaiting, prices, indexedMenu, cartEntries, reprice]);
}
