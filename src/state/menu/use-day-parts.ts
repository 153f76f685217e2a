import { useEffect, useMemo, useRef, useState } from 'react';

import { useBrazeContext } from '@/state/braze';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreContext } from '@/state/store';
import { deepEqual } from '@/utils/equality';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import {
  findActiveDayParts,
  isValidDayPart,
  remapDayParts,
  type ActiveDayPart,
  type DayPartDefinition,
  type StoreDayPart,
} from './day-parts';
import type { MenuDayParts } from './day-parts-context';
import { useFeatureMenu } from './feature-menu';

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

/** The restaurant's own parts of the day where it has some, else those that hold everywhere. */
export function useMenuDayParts({
  storeDayParts,
  isLoading,
}: {
  storeDayParts: readonly StoreDayPart[] | null | undefined;
  isLoading: boolean;
}): MenuDayParts {
  const isPerStore = useFlag(LaunchDarklyFlag.ENABLE_DAY_PARTS_PER_STORE);
  const { featureMenu } = useFeatureMenu();
  const { availableDayParts } = useStoreContext();
  const { setActiveDayParts } = useBrazeContext();
  const dayParts = useMemo(() => {
    const ofStore = isPerStore ? remapDayParts(storeDayParts) : [];
    return ofStore.length > 0 ? ofStore : (featureMenu?.dayParts ?? []).filter(isValidDayPart);
  }, [isPerStore, storeDayParts, featureMenu]);
  const [activeDayParts, forceRefreshActiveDayParts] = useActiveDayParts({ dayParts });

  useEffect(() => setActiveDayParts(activeDayParts), [activeDayParts, setActiveDayParts]);
  return useMemoAll({
    dayParts,
    activeDayParts: availableDayParts ?? activeDayParts,
    forceRefreshActiveDayParts,
    // Those that hold everywhere will do: a menu on screen must not go while the cart loads its own.
    areDayPartsPending: isLoading && dayParts.length === 0,
  });
}
