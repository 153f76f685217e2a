import { DAY_PART_SELECTIONS } from '@/state/menu/day-parts';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { isEntryAvailable } from '@/state/menu/unified/availability';
import type { MenuEntryDto, PosServiceMode } from '@/state/menu/unified/menu-entry';

const { VIZIRAS_FOR_BREAKFAST } = DAY_PART_SELECTIONS;

/** Whether something of the unified menu can be ordered now. What names no day part can't. */
export function getOneMenuAvailability(
  entry: MenuEntryDto | null | undefined,
  activeDayParts: readonly { key: string }[] | null | undefined,
  posServiceMode: PosServiceMode,
  storeHasVizirasForBreakfast: boolean | null | undefined,
): ItemAvailabilityStatus {
  if (!entry) return ItemAvailabilityStatus.OUT_OF_MENU;
  const servedNow = (activeDayParts ?? []).filter(({ key }) => entry.dayParts?.includes(key));
  if (servedNow.length === 0) return ItemAvailabilityStatus.OUT_OF_DAYPART;
  if (!isEntryAvailable(entry, posServiceMode)) return ItemAvailabilityStatus.UNAVAILABLE;
  const isForBreakfast = servedNow.some(({ key }) => key === VIZIRAS_FOR_BREAKFAST);
  return isForBreakfast && !storeHasVizirasForBreakfast
    ? ItemAvailabilityStatus.OUT_OF_DAYPART
    : ItemAvailabilityStatus.AVAILABLE;
}
