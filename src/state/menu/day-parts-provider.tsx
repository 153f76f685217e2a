import { createLateProvider } from '@/utils/create-late-provider';

import { MenuDayPartsContext, NO_DAY_PARTS } from './day-parts-context';
import { useStoreDayParts } from './documents/main-menu-context';
import { useMenuDayParts } from './use-day-parts';

/** Knows what is served at this time of day. A restaurant's own times come with the older menu. */
export const MenuDayPartsProvider = createLateProvider(
  MenuDayPartsContext,
  { ...NO_DAY_PARTS, areDayPartsPending: true },
  () => useMenuDayParts(useStoreDayParts()),
);
