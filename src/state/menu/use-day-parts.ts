import { useEffect, useRef, useState } from 'react';

import { deepEqual } from '@/utils/equality';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { findActiveDayParts, type ActiveDayPart, type DayPartDefinition } from './day-parts';

export const REFRESH_INTERVAL = 60_000;

/** The day parts that are being served, kept current, with a function that looks again at once. */
export function useActiveDayParts({
  dayParts,
}: {
  dayParts: readonly DayPartDefinition[];
}): [activeDayParts: ActiveDayPart[], refresh: () => void] {
  const [activeDayParts, setActiveDayParts] = useState(() =>
    findActiveDayParts(dayParts, new Date()),
  );
  const lookedAt = useRef(0);

  const look = useStableCallback(() => {
    const now = new Date();
    lookedAt.current = now.getTime();
    const found = findActiveDayParts(dayParts, now);
    setActiveDayParts((held) => (deepEqual(held, found) ? held : found));
  });
  useEffect(look, [dayParts, look]);

  const refresh = useStableCallback(() => {
    const isDue = Date.now() - lookedAt.current >= REFRESH_INTERVAL;
    if (isDue || activeDayParts.length === 0) look();
  });
  useEffect(() => {
    const timer = setInterval(refresh, REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [refresh]);

  return [activeDayParts, refresh];
}
