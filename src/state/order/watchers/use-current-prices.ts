import { useEffect } from 'react';

import { useAreMenuPricesSettled } from '@/state/cart/reprice';
import { useCart } from '@/state/cart/use-cart';
import { actions, useAppDispatch } from '@/state/global-state';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** The lines cost what the chosen restaurant charges now. */
export function useCurrentPrices(isCartBeingRebuilt: boolean): void {
  const dispatch = useAppDispatch();
  const { cartEntries, repriceCartEntries } = useCart();
  const { prices } = useStoreContext();
  const { indexedMenu } = useUnifiedMenuContext();
  const isKnown = useAreMenuPricesSettled() && !isCartBeingRebuilt;

  const reprice = useStableCallback(() => {
    const repriced = repriceCartEntries(cartEntries);
    if (repriced !== cartEntries) dispatch(actions.ordering.repriceCartEntries(repriced));
  });
  useEffect(() => {
    if (isKnown && cartEntries.length > 0) reprice();
  }, [isKnown, prices, indexedMenu, cartEntries, reprice]);
}
