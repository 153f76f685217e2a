import { useEffect } from 'react';

import { readCartEntries } from '@/state/cart/operations/lines';
import { useCart } from '@/state/cart/use-cart';
import { actions, useAppDispatch } from '@/state/global-state';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** The lines cost what the chosen restaurant charges now. */
export function useCurrentPrices(isCartBeingRebuilt: boolean): void {
  const dispatch = useAppDispatch();
  const { cartEntries, repriceCartEntries } = useCart();
  const menu = useRestaurantMenu();
  const isKnown = menu.arePricesSettled && !isCartBeingRebuilt;

  const reprice = useStableCallback(() => {
    const current = readCartEntries();
    const repriced = repriceCartEntries(current);
    if (repriced !== current) dispatch(actions.ordering.replaceCartEntries(repriced));
  });
  useEffect(() => {
    if (isKnown && cartEntries.length > 0) reprice();
  }, [isKnown, menu, cartEntries, reprice]);
}
