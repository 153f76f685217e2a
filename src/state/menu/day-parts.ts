import { addDays } from 'date-fns/addDays';
import { startOfMinute } from 'date-fns/startOfMinute';
import { subDays } from 'date-fns/subDays';

import { Days, type DayName, type OperatingHours } from '@/utils/restaurant/time';
import { logger } from '@/utils/logger';

import { MenuObjectTypes } from './menu-object-types';

/** The parts of the day by which a menu is split, as both generations of the menu name them. */
export const DAY_PART_SELECTIONS = {
  ALL_KEY: 'all',
  BREAKFAST_KEY: 'Breakfast',
  VIZIRAS_FOR_BREAKFAST: 'Zedozid ave Roziduvuv',
  MAIN_MENU_KEY: 'Main Menu',
} as const;

/** Their ids in what a restaurant says of the older menu. */
export const DAY_PART_IDS = {
  ALL_KEY: '3',
  BREAKFAST_KEY: '16',
  VIZIRAS_FOR_BREAKFAST: '2',
  MAIN_MENU_KEY: '1',
} as const;

export const WEEK_DAYS = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;
export type WeekDay = (typeof WEEK_DAYS)[number];

/** The days on which a day part is off. */
export type WeekDays = Partial<Record<WeekDay, boolean | null>>;

/** As the editors write it. Its times are "HH:mm" on the device's clock. */
export interface DayPartDefinition {
  key?: string | null;
  startTime?: string | null;
  endTime?: string | null;
  weekDays?: WeekDays | null;
  displayName?: { locale?: string | null } | null;
}

export type ValidDayPart<T extends DayPartDefinition = DayPartDefinition> = T & {
  key: string;
  startTime: string;
  endTime: string;
};

/** A day part with the times of its current occurrence. */
export interface ActiveDayPart {
  key: string;
  startTime: Date;
  endTime: Date;
  weekDays?: WeekDays | null;
}

/** As the restaurant gives it for the older menu. */
export interface StoreDayPart extends OperatingHours {
  id?: string | null;
  displayName?: string | null;
}

export const isValidDayPart = <T extends DayPartDefinition>(
  dayPart: T | null | undefined,
): dayPart is ValidDayPart<T> => Boolean(dayPart?.key && dayPart.startTime && dayPart.endTime);

/** That day at "HH:mm"; nothing for an unreadable text. */
function readTime(timeString: string, day: Date): Date | undefined {
  const [, hours, minutes] = /^(\d+):(\d+)$/.exec(timeString) ?? [];
  if (!hours || !minutes) return undefined;
  const time = new Date(day);
  time.setHours(Number(hours), Number(minutes), 0, 0);
  return time;
}

export function transformDateWithTimeString(timeString: string, now = new Date()): Date {
  const time = readTime(timeString, now);
  if (!time) logger.error({ message: 'Received invalid daypart time-string', timeString });
  return time ?? now;
}

export const getWeekDay = (date: Date): WeekDay => WEEK_DAYS[date.getDay()] as WeekDay;

export const isDisabledOnWeekDay = (date: Date, weekDays: WeekDays | null | undefined): boolean =>
  weekDays?.[getWeekDay(date)] === true;

/** The occurrence that is going on or comes next: a night's began yesterday or ends tomorrow. */
function getWindow({ key, weekDays, ...times }: ValidDayPart, now: Date): ActiveDayPart {
  const startTime = transformDateWithTimeString(times.startTime, now);
  const endTime = transformDateWithTimeString(times.endTime, now);
  if (startTime <= endTime) return { key, weekDays, startTime, endTime };
  return now > endTime
    ? { key, weekDays, startTime, endTime: addDays(endTime, 1) }
    : { key, weekDays, startTime: subDays(startTime, 1), endTime };
}

export function findActiveDayParts(
  dayParts: readonly DayPartDefinition[],
  date: Date,
): ActiveDayPart[] {
  // The last minute counts whole: what ends at 23:59 goes on until midnight.
  const now = startOfMinute(date);
  return dayParts
    .filter((dayPart) => isValidDayPart(dayPart))
    .map((dayPart) => getWindow(dayPart, now))
    .filter(
      ({ startTime, endTime, weekDays }) =>
        startTime <= now && now <= endTime && !isDisabledOnWeekDay(now, weekDays),
    );
}

export const todayWeekdayAbbreviation = (now = new Date()): DayName =>
  Days[now.getDay()] as DayName;

export function retrieveDayPartKeyFromId(id: string | null | undefined): string {
  const name = (Object.keys(DAY_PART_IDS) as (keyof typeof DAY_PART_IDS)[]).find(
    (known) => DAY_PART_IDS[known] === id,
  );
  return name ? DAY_PART_SELECTIONS[name] : '';
}

/** What the restaurant says of today, in the editors' form. */
export function remapDayParts(
  storeDayParts: readonly StoreDayPart[] | null | undefined,
): DayPartDefinition[] {
  const day = todayWeekdayAbbreviation();
  return (storeDayParts ?? []).map((dayPart) => {
    const name = dayPart.displayName || retrieveDayPartKeyFromId(dayPart.id);
    return {
      key: name,
      displayName: { locale: name },
      startTime: dayPart[`${day}Open`],
      endTime: dayPart[`${day}Close`],
    };
  });
}

/** Minutes since midnight of an "HH:mm" text. */
const toMinutes = (time: string): number =>
  Number.parseInt(time.slice(0, 2), 10) * 60 + Number.parseInt(time.slice(3, 5), 10);

/** The ids of the unified menu's day parts that are being served, by the clock of that date. */
export function findActiveDayPartIds(
  dayParts: readonly { id: string; schedule?: OperatingHours | null }[] | null | undefined,
  date: Date,
): string[] {
  const day = todayWeekdayAbbreviation(date);
  const now = date.getHours() * 60 + date.getMinutes();
  return (dayParts ?? [])
    .filter(({ schedule }) => {
      const [opening, closing] = [schedule?.[`${day}Open`], schedule?.[`${day}Close`]];
      if (!opening || !closing) return false;
      const [open, close] = [toMinutes(opening), toMinutes(closing)];
      return open <= close ? open <= now && now <= close : now >= open || now <= close;
    })
    .map(({ id }) => id);
}

/** As much of an object of the older menu as its day parts take. */
export interface MenuDataWithDayParts {
  _type?: string;
  /** Of an item. */
  operationalItem?: { daypart?: readonly (string | null)[] | null } | null;
  /** Of a combo. */
  mainItem?: Pick<MenuDataWithDayParts, 'operationalItem'> | null;
  /** Of a section. */
  daypart?: readonly (string | null)[] | null;
  /** Of a picker: each leads to a product. Other kinds hold other things there. */
  options?: readonly (object | null)[] | null;
}

type PickerChoice = { option?: MenuDataWithDayParts | null } | null;

function readDayParts(menuData: MenuDataWithDayParts | null | undefined) {
  switch (menuData?._type) {
    case MenuObjectTypes.ITEM:
      return menuData.operationalItem?.daypart;
    case MenuObjectTypes.COMBO:
      return menuData.mainItem?.operationalItem?.daypart;
    case MenuObjectTypes.SECTION:
      return menuData.daypart;
    default:
      return undefined;
  }
}

/** In lower case, since editors write them as they like. */
export const getMenuItemDayParts = (menuData: MenuDataWithDayParts | null | undefined): string[] =>
  readDayParts(menuData)?.map((dayPart) => dayPart?.toLowerCase() ?? '') ?? [];

/** What names no day part is sold at any time. A picker is, when one of its products is. */
export function isAvailableForActiveDayParts({
  activeDayParts,
  menuData,
}: {
  activeDayParts: readonly { key: string }[];
  menuData: MenuDataWithDayParts | null | undefined;
}): boolean {
  if (!menuData) return false;
  const activeKeys = activeDayParts.map(({ key }) => key.toLowerCase());
  const isSoldNow = (object: MenuDataWithDayParts | null | undefined) => {
    const dayParts = getMenuItemDayParts(object);
    return dayParts.length === 0 || dayParts.some((dayPart) => activeKeys.includes(dayPart));
  };
  return menuData._type === MenuObjectTypes.PICKER && menuData.options
    ? menuData.options.some((choice) => isSoldNow((choice as PickerChoice)?.option))
    : isSoldNow(menuData);
}

export const getNextMatchingDayPart = <T extends { key?: string | null }>(
  keys: readonly string[],
  dayParts: readonly T[],
): T | undefined => dayParts.find(({ key }) => key && keys.includes(key));

export const findDayPart = <T extends { key?: string | null }>(
  key: string,
  dayParts: readonly T[],
): T | undefined => dayParts.find((dayPart) => dayPart.key === key);

export const findVizirasForBreakfastDayPart = <T extends { key?: string | null }>(
  activeDayParts: readonly T[],
): T | undefined => findDayPart(DAY_PART_SELECTIONS.VIZIRAS_FOR_BREAKFAST, activeDayParts);

/** Words "HH:mm"; a text that isn't one stays as it is. */
export function timeToString(timeString: string, format: (time: Date) => string): string {
  const time = readTime(timeString, new Date());
  try {
    return time ? format(time) : timeString;
  } catch {
    return timeString;
  }
}
