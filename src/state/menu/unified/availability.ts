import { ServiceMode } from '@/generated/graphql-gateway/enums';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { isDummyItem } from '@/state/cart/minimal/menu-selections';
import { logger } from '@/utils/logger';

import { DAY_PART_SELECTIONS } from '../day-parts';
import { splitTypedId } from '../menu-object-helpers';
import { ItemAvailabilityStatus } from '../menu-object-types';
import type { IndexedMenu } from './indexed-menu';
import {
  isCombo,
  isItem,
  type AvailabilityDto,
  type EntryReferenceDto,
  type MenuEntryDto,
  type PosServiceMode,
} from './menu-entry';

export const getPosServiceMode = (serviceMode: ServiceMode | null | undefined): PosServiceMode =>
  serviceMode === ServiceMode.DELIVERY || serviceMode === ServiceMode.CATERING_DELIVERY
    ? 'delivery'
    : 'pickup';

/** Without day parts given, it is about the way of service alone. */
export function isEntryAvailable(
  entry: { availability?: AvailabilityDto | null; dayParts?: readonly string[] | null },
  posServiceMode: PosServiceMode,
  dayPartIds?: readonly string[],
): boolean {
  const { dayParts } = entry;
  if (dayParts && dayPartIds && !dayPartIds.some((id) => dayParts.includes(id))) return false;
  return entry.availability?.[posServiceMode] !== false;
}

export const isProductAvailable = (entry: MenuEntryDto, posServiceMode: PosServiceMode): boolean =>
  (isItem(entry) || isCombo(entry)) && isEntryAvailable(entry, posServiceMode);

export const getAvailableOptions = (
  references: readonly EntryReferenceDto[] | null | undefined,
  posServiceMode: PosServiceMode,
  dayPartIds?: readonly string[],
): EntryReferenceDto[] =>
  references?.filter((reference) => isEntryAvailable(reference, posServiceMode, dayPartIds)) ?? [];

/** What the function makes of each option that is sold, both at this place and by itself. */
export function mapAvailableOptions<T>(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  references: readonly EntryReferenceDto[] | null | undefined,
  map: (reference: EntryReferenceDto, entry: MenuEntryDto) => T | null | undefined | false,
): T[] {
  const mapped: T[] = [];
  for (const reference of getAvailableOptions(references, posServiceMode)) {
    const entry = menu.find(reference.entryId);
    const result =
      entry && isEntryAvailable(entry, posServiceMode) ? map(reference, entry) : undefined;
    if (result) mapped.push(result);
  }
  return mapped;
}

/** Something can be chosen in it. What the options stand for isn't looked at. */
export const hasOptionEntries = (entry: MenuEntryDto, posServiceMode: PosServiceMode): boolean =>
  getAvailableOptions(entry.options?.entries, posServiceMode).length > 0;

const { AVAILABLE, OUT_OF_DAYPART, OUT_OF_MENU, UNAVAILABLE } = ItemAvailabilityStatus;

/** Whether a product can be ordered now. What names no day part can't. */
export function getOneMenuAvailability(
  entry: MenuEntryDto | null | undefined,
  activeDayParts: readonly { key: string }[] | null | undefined,
  posServiceMode: PosServiceMode,
  storeHasVizirasForBreakfast: boolean | null | undefined,
): ItemAvailabilityStatus {
  if (!entry) return OUT_OF_MENU;
  const servedNow = (activeDayParts ?? []).filter(({ key }) => entry.dayParts?.includes(key));
  if (servedNow.length === 0) return OUT_OF_DAYPART;
  if (!isEntryAvailable(entry, posServiceMode)) return UNAVAILABLE;
  const isForBreakfast = servedNow.some(
    ({ key }) => key === DAY_PART_SELECTIONS.VIZIRAS_FOR_BREAKFAST,
  );
  return isForBreakfast && !storeHasVizirasForBreakfast ? OUT_OF_DAYPART : AVAILABLE;
}

/** A combo is on sale while each of its slots has something to choose. */
function isOnSale(
  menu: IndexedMenu,
  entry: MenuEntryDto,
  posServiceMode: PosServiceMode,
  dayPartIds: readonly string[],
): boolean {
  if (!isCombo(entry)) return isEntryAvailable(entry, posServiceMode, dayPartIds);
  return (entry.options?.entries ?? []).every((slot) =>
    menu
      .get(slot.entryId)
      .options?.entries?.some(({ entryId }) =>
        isEntryAvailable(menu.get(entryId), posServiceMode, dayPartIds),
      ),
  );
}

/** The same for what is added beside the menu's pages, where an id may have its kind before it. */
export function getOneMenuItemAvailability(
  menu: IndexedMenu,
  id: string,
  posServiceMode: PosServiceMode,
  activeDayParts: readonly { key: string }[],
): ItemAvailabilityStatus {
  // An id of the unified menu may have dashes of its own.
  const entry = menu.find(id) ?? menu.find(splitTypedId(id).id);
  if (!entry) return OUT_OF_MENU;
  try {
    const dayPartIds = activeDayParts.map(({ key }) => key);
    return isOnSale(menu, entry, posServiceMode, dayPartIds) ? AVAILABLE : OUT_OF_DAYPART;
  } catch (error) {
    // The menu names something that it doesn't hold.
    logger.error({ message: 'Error checking item availability', error });
    return UNAVAILABLE;
  }
}

/** What the menu has to hold; the other lines only group these. */
const LISTED_TYPES: readonly CartEntryType[] = [
  CartEntryType.combo,
  CartEntryType.item,
  CartEntryType.offerCombo,
  CartEntryType.offerItem,
  CartEntryType.itemOptionModifier,
];

/** Whether a line of the cart can be made with all that is in it. */
export function isCartEntryAvailableOneMenu(
  entry: CartEntry,
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  dayPartIds?: readonly string[],
): boolean {
  if (LISTED_TYPES.includes(entry.type) && !isDummyItem(entry)) {
    const listed = menu.find(entry._id);
    if (!listed || !isEntryAvailable(listed, posServiceMode, dayPartIds)) return false;
  }
  return (entry.children ?? []).every((child) =>
    isCartEntryAvailableOneMenu(child, menu, posServiceMode, dayPartIds),
  );
}
