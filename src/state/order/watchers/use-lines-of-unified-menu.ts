import { useEffect, useRef, useState } from 'react';

import { adaptToUnifiedMenu } from '@/state/cart/hydration/adapt-to-unified-menu';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { wantedLines } from '@/state/cart/wanted-lines';
import { selectors, store as appState, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

/**
 * Has the gateway build anew what is in the cart from before the restaurant had the unified menu.
 * One request at a time, and each line once: a line that comes back as it was stays so.
 */
export function useLinesOfUnifiedMenu(): void {
  const isUnifiedMenuOn = useEnableUnifiedMenu();
  const isDoneOnStoreChange = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { hydrateMinimalCart } = useMinimalCart();
  const [isBusy, setIsBusy] = useState(false);
  const seen = useRef(new Set<string>());

  const isWanted =
    isUnifiedMenuOn && !isDoneOnStoreChange && Boolean(store.isOneMenu && store.number);
  const isReady = isWanted && Boolean(serviceMode) && !isBusy;

  const rebuild = useStableCallback(async () => {
    // The cart may have split its lines since this was drawn, and a change that waits builds its own.
    const state = appState.getState();
    const oldLines = wantedLines(state.ordering.cart)
      .filter((line) => '_id' in line)
      .filter(
        ({ cartId, posIdsConfiguration }) => !posIdsConfiguration && !seen.current.has(cartId),
      );
    if (oldLines.length === 0) return;
    for (const { cartId } of oldLines) seen.current.add(cartId);
    setIsBusy(true);
    await hydrateMinimalCart(
      adaptToUnifiedMenu(oldLines, selectors.loyalty.selectAppliedOffers(state)),
      // The guest has added nothing now, and the cart asks about what can't be sold.
      { onRefused: noop },
    );
    setIsBusy(false);
  });
  useEffect(() => {
    if (isReady) void rebuild();
  }, [isReady, cartEntries, rebuild]);
  // A restaurant without that menu makes old lines of them again.
  useEffect(() => {
    if (!isWanted) seen.current.clear();
  }, [isWanted]);
}
