import { useEffect, useRef, useState } from 'react';

import { useLDContext } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { resetLastTimeStoreUpdated } from '@/state/service-mode/last-store-update';
import { deepEqual } from '@/utils/equality';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { DEFAULT_STORE_TIMEZONE, toInstant, toISOString } from '@/utils/restaurant/time';
import { preloadedStoreInfo } from '@/utils/store-info';

import { initialStoreState, initStore, type Store } from './record';
import { useHoursChange } from './use-hours-change';
import { useStoreUtils } from './use-store-utils';

/** A timer that comes later than this has slept with the phone. */
const LATE_MS = 60_000;

/** Holds the chosen restaurant, across restarts, and keeps its record up to date. */
export function useSelectedStore() {
  const { serviceMode } = useServiceModeContext();
  const { updateUserStore } = useLDContext();
  const [store, hold] = useState<Store>(
    () => initStore(preloadedStoreInfo<Store>(), serviceMode) ?? initialStoreState,
  );
  const [isFetchingStore, setIsFetchingStore] = useState(false);
  const { fetchStore: loadStore, ...utils } = useStoreUtils({ store });
  /** What was last asked for; the screens follow once the flags are those of the restaurant. */
  const wanted = useRef(store);
  /** How far the restaurant's clock is ahead of the device's. */
  const clockLead = useRef(0);
  const lastRefresh = useRef(0);

  const keep = async (next: Store): Promise<void> => {
    wanted.current = next;
    clockLead.current = (toInstant(next.localTime) || Date.now()) - Date.now();
    WebLocalStorage.setItem(StorageKeys.STORE, { store: next });
    // Flags may differ by restaurant: its screens show with its own.
    await updateUserStore(next);
    if (wanted.current !== next) return;
    if (!next._id) {
      hold(initialStoreState);
      return;
    }
    hold((held) => (deepEqual(held, next) ? held : next));
  };

  /** The guest's choice. A refresh is none: after a long absence the choice is to be forgotten. */
  const setStore = useStableCallback(async (next: Store): Promise<void> => {
    if (next._id) resetLastTimeStoreUpdated();
    await keep(next);
  });

  /** The hours are judged by the record's time, which moves on also when nobody answers. */
  const setTime = (time = Date.now() + clockLead.current) =>
    hold((held) => {
      if (!held._id) return held;
      return { ...held, localTime: toISOString(time, held.timezone || DEFAULT_STORE_TIMEZONE) };
    });

  const fetchStore = useStableCallback(async (storeNumber: string): Promise<void> => {
    const before = wanted.current;
    lastRefresh.current += 1;
    const ownRefresh = lastRefresh.current;
    setIsFetchingStore(true);
    const fresh = await loadStore(storeNumber).catch((error: unknown) => {
      logger.warn({ error, message: `Failed to refresh restaurant ${storeNumber}` });
      return undefined;
    });
    // Meanwhile the guest may have chosen another restaurant, or signed out.
    if (before === wanted.current) {
      if (fresh) await keep({ ...fresh });
      else setTime();
    }
    if (ownRefresh === lastRefresh.current) setIsFetchingStore(false);
  });

  useEffect(() => {
    // The record of the last run is out of date.
    const { _id, number } = wanted.current;
    if (_id && number) void fetchStore(number);
  }, [fetchStore]);

  useHoursChange(store, (instant) => {
    // By the next morning only the gateway knows: the hours held here are yesterday's.
    const isLate = Date.now() + clockLead.current - instant > LATE_MS;
    if (!isLate) setTime(instant);
    if (store.number) void fetchStore(store.number);
  });

  return { store, isFetchingStore, setStore, fetchStore, ...utils };
}
