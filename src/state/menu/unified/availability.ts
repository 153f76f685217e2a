import { ServiceMode } from '@/generated/graphql-gateway/enums';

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
