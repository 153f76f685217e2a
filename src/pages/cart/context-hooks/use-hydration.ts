import { useEffect, useState } from 'react';

import type { HydrationStatus } from '@/state/cart/cart-entry';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { actions, useAppDispatch } from '@/state/global-state';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/**
 * Opening the cart has the gateway build what still waits, also what it couldn't build the last
 * time. A line that is added later is sent by what adds it.
 */
export function useHydration() {
  const dispatch = useAppDispatch();
  const isUnified = useEnableUnifiedMenu();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { cartEntries: waiting, hydrateMinimalCart } = useMinimalCart();
  const [attempt, setAttempt] = useState<'due' | 'over' | 'failed'>('due');

  const canAsk = Boolean(store.number && serviceMode);
  const isDue = canAsk && attempt === 'due';
  const hydrate = useStableCallback(async () => {
    if (waiting.length === 0) return setAttempt('over');
    // A request from before may be lost, and the guest looks at this: the first answer counts.
    dispatch(actions.ordering.forgetRequests());
    const options = { storeId: store.number, isOlderMenu: !isUnified };
    const isBuilt = await hydrateMinimalCart(undefined, options).catch(() => false);
    return setAttempt(isBuilt ? 'over' : 'failed');
  });
  useEffect(() => {
    if (isDue) void hydrate();
  }, [isDue, hydrate]);

  // Worked out while rendering: a cart that is about to be filled is never taken for an empty one.
  const hydrationStatus = useMemoAll<HydrationStatus>({
    processed: canAsk,
    executing: isDue && waiting.length > 0,
    error: attempt === 'failed',
  });
  return { hydrationStatus, hydrateAgain: hydrate };
}
