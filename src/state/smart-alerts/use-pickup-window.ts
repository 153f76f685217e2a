/*
 * Asks for the order's restaurant at once and then every minute, and returns the minutes left for
 * pickup. Nothing is watched for other service modes or without a store id.
 */
import { useEffect, useState } from 'react';

import { isPickup, type ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';
import { useGetStoreFn } from '@/state/store/use-get-store-fn';
import { logger } from '@/utils/logger';

import { findPickupWindow } from './alerts';

const CHECK_INTERVAL_MS = 60_000;

interface OrderOnScreen {
  storeId: string | null;
  serviceMode: ServiceMode | null;
}

/** Watches the restaurant of the order on screen: how long the order can still be picked up there. */
export function usePickupWindow({ storeId, serviceMode }: OrderOnScreen): number | null {
  const getStore = useGetStoreFn();
  // The minutes are kept with the store they belong to, so the return below can ignore them as
  // soon as another store is watched, even before the cleanup has run.
  const [found, setFound] = useState<{ storeId: string; minutes: number | null }>();
  const watched = isPickup(serviceMode) ? storeId : null;

  useEffect(() => {
    if (!watched) return undefined;
    // Belongs to one run of the effect: an answer that arrives after the cleanup is dropped.
    let isOver = false;
    const check = async () => {
      try {
        const restaurant = await getStore(watched);
        if (!restaurant || isOver) return;
        setFound({ storeId: watched, minutes: findPickupWindow(restaurant as Store) });
      } catch (error) {
        // A failed check leaves the last minutes in place, and the timer tries again.
        logger.error({ error, message: 'Failed to fetch server order restaurant' });
      }
    };
    void check();
    const timer = setInterval(() => void check(), CHECK_INTERVAL_MS);
    return () => {
      isOver = true;
      clearInterval(timer);
      // It must not stand under the next order.
      setFound(undefined);
    };
  }, [watched, getStore]);

  return found && found.storeId === watched ? found.minutes : null;
}
