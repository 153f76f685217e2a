import { isPickup, ServiceMode } from '@/state/service-mode/modes';

import { DAY_PART_SELECTIONS } from '../day-parts';
import { MenuObjectTypes } from '../menu-object-types';

const { ALL_KEY, BREAKFAST_KEY, VIZIRAS_FOR_BREAKFAST } = DAY_PART_SELECTIONS;

/** How editors have a section shown. */
export enum SectionUiPattern {
  /** As a tile among the products of the section that it is in. */
  INLINE_TILE = 'inlineTile',
}

type MaybeMode = ServiceMode | null | undefined;

interface ChannelExclusions {
  pickup?: boolean | null;
  delivery?: boolean | null;
}

/** As much of what the menu lists as tells whether it is shown. */
export interface MenuListing {
  _id?: string;
  _type?: string;
  uiPattern?: string | null;
  /** Of a section: when it is served. */
  daypart?: readonly (string | null)[] | null;
  hiddenFromMainMenu?: boolean | null;
  channelExclusions?: ChannelExclusions | null;
}

/** What the restaurant says of it; nothing when it doesn't know it. */
type GetPricingAndAvailability = (
  id: string,
) => { isAvailable?: boolean | null } | null | undefined;

const isSection = ({ _type }: MenuListing): boolean => _type === MenuObjectTypes.SECTION;

export function separateBreakfastMenu<T extends MenuListing>(
  entries: readonly T[],
): { breakfastMenuData: T[]; menuData: T[] } {
  const sections = entries.filter(isSection);
  const isBreakfast = ({ daypart }: T) => Boolean(daypart?.includes(BREAKFAST_KEY));
  return {
    breakfastMenuData: sections.filter(isBreakfast),
    menuData: sections.filter((section) => !isBreakfast(section)),
  };
}

/** What is on a tab of the menu, by the part of the day that the tab is for. */
export function getTabbedMenuData<T extends MenuListing>({
  dayPartMenu,
  mainMenuItems,
}: {
  dayPartMenu?: string | null;
  mainMenuItems: readonly T[];
}): readonly T[] {
  if (!dayPartMenu || dayPartMenu === ALL_KEY) return mainMenuItems;
  const { breakfastMenuData, menuData } = separateBreakfastMenu(mainMenuItems);
  const hasBreakfast = dayPartMenu === BREAKFAST_KEY && breakfastMenuData.length > 0;
  return hasBreakfast ? breakfastMenuData : menuData;
}

/** Whether something is shown to a guest who is served in that way. */
export function filterWithChannelExclusions(
  exclusions: ChannelExclusions | null | undefined,
  serviceMode: MaybeMode,
): boolean {
  if (exclusions?.pickup) return !isPickup(serviceMode);
  return !exclusions?.delivery || serviceMode !== ServiceMode.DELIVERY;
}

function isServedNow(
  { daypart }: MenuListing,
  activeDayParts: readonly { key: string }[],
  showVizirasForBreakfast: boolean,
): boolean {
  if (!daypart?.length) return true;
  const activeKeys = activeDayParts.map(({ key }) => key.toLowerCase());
  const isForBreakfast = daypart.includes(VIZIRAS_FOR_BREAKFAST);
  if (isForBreakfast && activeKeys.includes(VIZIRAS_FOR_BREAKFAST.toLowerCase())) {
    return showVizirasForBreakfast;
  }
  return daypart.some((key) => activeKeys.includes(key?.toLowerCase() ?? ''));
}

export const excludeDisabledMenuSections = <T extends MenuListing>({
  menuData,
  activeDayParts,
  showVizirasForBreakfast,
  serviceMode,
  getPricingAndAvailability,
}: {
  menuData: readonly (T | null)[] | null | undefined;
  activeDayParts: readonly { key: string }[];
  showVizirasForBreakfast: boolean;
  serviceMode: MaybeMode;
  getPricingAndAvailability: GetPricingAndAvailability;
}): T[] =>
  (menuData ?? []).filter(
    (entry): entry is T =>
      entry !== null &&
      !entry.hiddenFromMainMenu &&
      filterWithChannelExclusions(entry.channelExclusions, serviceMode) &&
      Boolean(getPricingAndAvailability(entry._id ?? '')?.isAvailable) &&
      (!isSection(entry) || isServedNow(entry, activeDayParts, showVizirasForBreakfast)),
  );

/** What a section's page shows: products and links, apart from the sections that are tiles. */
export function reduceMenuSectionOptions<T extends MenuListing>({
  menuSectionOptions,
  serviceMode,
  getPricingAndAvailability,
}: {
  menuSectionOptions: readonly (T | null)[] | null | undefined;
  serviceMode: MaybeMode;
  getPricingAndAvailability: GetPricingAndAvailability;
}): { shown: T[]; inlineTileSections: T[]; standardSections: T[] } {
  const shown = (menuSectionOptions ?? []).filter(
    (option): option is T =>
      option !== null &&
      (!serviceMode || filterWithChannelExclusions(option.channelExclusions, serviceMode)) &&
      Boolean(getPricingAndAvailability(option._id ?? '')?.isAvailable),
  );
  const isTile = ({ uiPattern }: T) => uiPattern === SectionUiPattern.INLINE_TILE;
  return {
    shown,
    inlineTileSections: shown.filter(isTile),
    standardSections: shown.filter((option) => !isTile(option)),
  };
}

export const daypartDaytimeTransformer = (dayPart: {
  key?: string | null;
  label?: string;
  formattedDaytimeMessage?: string;
}): string | undefined =>
  dayPart.key === BREAKFAST_KEY ? dayPart.label : dayPart.formattedDaytimeMessage;

export const isDayPartOutOfTimeInterval = ({
  currentUserTime,
  interval,
}: {
  currentUserTime: Date;
  interval?: { startTime?: Date | null; endTime?: Date | null } | null;
}): boolean =>
  Boolean(interval?.startTime && currentUserTime < interval.startTime) ||
  Boolean(interval?.endTime && currentUserTime > interval.endTime);
