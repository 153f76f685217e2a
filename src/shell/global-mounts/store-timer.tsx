import { useEffect, useEffectEvent, useRef } from 'react';

import { useSmartAlertsContext } from '@/state/smart-alerts';
import { useStoreContext } from '@/state/store';
import { getAvailableDayParts } from '@/state/store/hours';
import { clearStoreLocalTime, setStoreLocalTime } from '@/state/store/local-time';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { useUpdateOnAppStateChange } from '@/utils/hooks/use-update-on-app-state-change';
import { logger } from '@/utils/logger';
import { addSecondsToISOString } from '@/utils/restaurant/time';

const TICK_MS = 1000;
const TICKS_BETWEEN_ALERTS = 60;
const TICKS_BETWEEN_DAY_PARTS = 30;

const updateCycleCount = (ticks: number, last: number) => (ticks >= last ? 0 : ticks + 1);

/**
 * Keeps the clock of the chosen restaurant running: prices, hours and orders go by the time there,
 * not by the phone's. Always counted from the restaurant's own time, so that no tick is ever lost.
 */
export function StoreTimer() {
  const { store, noStoreSelected, availableDayParts, setAvailableDayParts, fetchStore } =
    useStoreContext();
  const { setCurrentStoreDate } = useSmartAlertsContext();
  const { localTime, timezone, number } = store;
  const base = useRef<{ storeTime: string; deviceTime: number }>(undefined);
  const ticks = useRef({ alerts: 0, dayParts: 0 });

  const handleStoreLocalTimeUpdate = (): string | undefined => {
    if (!localTime || !timezone || !base.current) return undefined;
    const { storeTime, deviceTime } = base.current;
    const now = addSecondsToISOString(storeTime, (Date.now() - deviceTime) / 1000, timezone);
    setStoreLocalTime(now);
    return now;
  };

  const tick = useEffectEvent(() => {
    if (noStoreSelected) {
      clearStoreLocalTime();
      return;
    }
    const now = handleStoreLocalTimeUpdate();

    if (ticks.current.alerts === 0) setCurrentStoreDate(now);
    ticks.current.alerts = updateCycleCount(ticks.current.alerts, TICKS_BETWEEN_ALERTS);

    if (ticks.current.dayParts === 0) {
      const open = getAvailableDayParts(store);
      if (JSON.stringify(open) !== JSON.stringify(availableDayParts))
        setAvailableDayParts(open?.length ? open : undefined);
    }
    ticks.current.dayParts = updateCycleCount(ticks.current.dayParts, TICKS_BETWEEN_DAY_PARTS);
  });

  useEffect(() => {
    ticks.current.alerts = 0;
    if (noStoreSelected) base.current = undefined;
    else if (localTime) base.current = { storeTime: localTime, deviceTime: Date.now() };
    else logger.warn('No store local time available at initialization');
  }, [localTime, noStoreSelected]);

  useEffect(() => {
    if (!noStoreSelected && localTime && !timezone)
      logger.warn('no store local time or timezone set for the store');
  }, [localTime, timezone, noStoreSelected]);

  useEffect(() => {
    ticks.current.dayParts = 0;
    tick();
  }, [store, noStoreSelected, availableDayParts]);

  useEffect(() => {
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, []);

  const onAppStateChange = useStableCallback((state: string) => {
    if (state !== 'active') return;
    if (!noStoreSelected && number) void fetchStore(number);
    else clearStoreLocalTime();
  });
  useUpdateOnAppStateChange(onAppStateChange);

  return null;
}
