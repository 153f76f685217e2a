import { useEffect, useState } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { getMenuItemDayParts } from '@/state/menu/day-parts';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { useMenuOptionsContext } from '@/state/menu/documents/menu-options-context';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/state/menu/menu-utils';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

type DayPartKeys = readonly string[];
const NONE: readonly never[] = [];

/** Fetches what the older menu says of the cart's lines. An offer's line has nothing there. */
export function useCartEntriesMenuObjects() {
  const { asyncGetMenuObject } = useMenuOptionsContext();
  const getCartEntriesMenuObjects = useStableCallback((entries: readonly CartEntry[]) =>
    Promise.all(
      entries.flatMap((entry) => {
        const id = maybeMapCartEntryToMenuObjectIdentifier(entry);
        if (!id || !entry._id || !entry.name) return [];
        return asyncGetMenuObject(id).then(({ data }) => ({ data, entry }));
      }),
    ),
  );
  return { getCartEntriesMenuObjects };
}

/** By line, from a menu that has to be asked for each product. */
function useFetchedDayParts(cartEntries: readonly CartEntry[]): readonly DayPartKeys[] {
  const { filterForAvailability } = useMenuOptionsContext();
  const { getCartEntriesMenuObjects } = useCartEntriesMenuObjects();
  const [dayParts, setDayParts] = useState<readonly DayPartKeys[]>(NONE);

  // The filter changes with the menu, which may not have been there before.
  useEffect(() => {
    let isOutdated = false;
    getCartEntriesMenuObjects(cartEntries).then(
      (objects) => {
        if (!isOutdated) setDayParts(objects.map(({ data }) => getMenuItemDayParts(data)));
      },
      // What was known stays.
      (error: unknown) => logger.warn({ error, message: "The cart's day parts are not known" }),
    );
    return () => {
      isOutdated = true;
    };
  }, [cartEntries, filterForAvailability, getCartEntriesMenuObjects]);
  return dayParts;
}

/** For each line that is sold at some times only: those parts of the day that go on now. */
export function useCartEntriesDayParts(cartEntries: readonly CartEntry[]) {
  const { getDayParts } = useRestaurantMenu();
  const { activeDayParts } = useMenuDayPartsContext();
  const known = cartEntries.map(({ _id }) => getDayParts(_id));
  const isToFetch = known.includes(undefined);
  const fetched = useFetchedDayParts(isToFetch ? cartEntries : NONE);
  const cartEntriesActiveDayParts = (isToFetch ? fetched : known)
    .map((keys = NONE) => keys.map((key) => key.toLowerCase()))
    .map((keys) => activeDayParts.filter(({ key }) => keys.includes(key.toLowerCase())))
    .filter((active) => active.length > 0);
  return { cartEntriesActiveDayParts };
}
