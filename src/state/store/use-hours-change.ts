import { useEffect, useEffectEvent } from 'react';

import { toInstant } from '@/utils/restaurant/time';

import type { Store } from './record';

/** The instant at which one of the service modes opens or closes next. */
export function getNextHoursChange({ localTime, serviceModeHours }: Store): number | undefined {
  const now = toInstant(localTime);
  const changes = (serviceModeHours ?? [])
    .flatMap((hours) => [hours?.open, hours?.close, hours?.nextOpen, hours?.nextClose])
    .map(toInstant)
    .filter((instant) => instant > now);
  return changes.length > 0 ? Math.min(...changes) : undefined;
}

/** Reports when the restaurant opens or closes while the app is open. */
export function useHoursChange(store: Store, onChange: (instant: number) => void): void {
  const report = useEffectEvent(onChange);
  const change = getNextHoursChange(store);
  const wait = change === undefined ? undefined : change - toInstant(store.localTime);
  useEffect(() => {
    if (change === undefined) return;
    const timer = setTimeout(() => report(change), wait);
    return () => clearTimeout(timer);
  }, [change, wait]);
}
