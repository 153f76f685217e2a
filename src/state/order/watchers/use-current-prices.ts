import { useEffect } from 'react';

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
    const repriced = repriceCartEntries(cartEntries);
    if (repriced !== cartEntries) dispatch(actions.ordering.repriceCartEntries(repriced));
  });
  useEffect(() => {
    if (isKnown && cartEntries.length > 0) reprice();
  }, [isKnown, menu, cartEntries, reprice]);
}
