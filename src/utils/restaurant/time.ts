import { formatInTimeZone, getTimezoneOffset, toZonedTime } from 'date-fns-tz';
import { enUS } from 'date-fns/locale/en-US';

export const DEFAULT_STORE_TIMEZONE = 'America/New_York';

export const DAYPART_FORMAT = 'HH:mm';
export const PARSE_FORMAT = 'yyyy-MM-dd HH:mm:ss.SSSSSSS';
export const ALT_PARSE_FORMAT = 'yyyy-MM-dd HH:mm:ss';
export const LOCALE_TIME_PARSE_FORMAT = 'HH:mm:ss';
export const TWELVE_HOUR_TIME_PARSE_FORMAT = 'h:mm aaaa';
/** A full hour shows without its minutes: "5pm", but "5:30pm". */
export const SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT = 'h:mmaaa';
export const DAY_HOUR_TIME_PARSE_FORMAT = 'MMM, dd h:mm aaaa';

/** Weekdays as the weekly hours name them. */
export enum Days {
  sun,
  mon,
  tue,
  wed,
  thr,
  fri,
  sat,
}
export type DayName = keyof typeof Days;

export type OperatingHours = Partial<Record<`${DayName}${'Open' | 'Close'}`, string | null>>;

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/**
 * The instant that a date-time text names, in milliseconds; NaN for none. Restaurants' times are
 * compared by it: as texts, 1:30 before the clocks go back would come after 1:15 an hour later.
 */
export const toInstant = (text: string | null | undefined): number =>
  text ? Date.parse(text) : NaN;

/** Whole minutes from one instant to another; a begun minute doesn't count. */
export const minutesBetween = (from: number, to: number): number =>
  Math.trunc((to - from) / MINUTE_MS);

const knownZones = new Map<string, string>();

/** Zones are named anew now and then, and a device may not know a restaurant's: the default counts. */
function toKnownZone(zone: string): string {
  if (!zone) return 'UTC';
  const known =
    knownZones.get(zone) ?? (Number.isNaN(getTimezoneOffset(zone)) ? DEFAULT_STORE_TIMEZONE : zone);
  knownZones.set(zone, known);
  return known;
}

/** The clock on the wall of a zone, as a date whose local fields show it. */
export const toWallClock = (moment: Date | number | string, zone: string): Date =>
  toZonedTime(moment, toKnownZone(zone));

export const toISOString = (moment: Date | number | null | undefined, zone: string): string =>
  formatInTimeZone(moment ?? new Date(), toKnownZone(zone), "yyyy-MM-dd'T'HH:mm:ss.SSSXXX");

export const addSecondsToISOString = (text: string, seconds: number, zone: string): string =>
  toISOString(toInstant(text) + seconds * 1000, zone);

/** Always in English, whatever the app's language. */
function render(moment: Date | number, zone: string, pattern: string): string {
  const text = formatInTimeZone(moment, toKnownZone(zone), pattern, { locale: enUS });
  if (pattern !== SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT) return text;
  return text.replace(':00', '').toLowerCase();
}

export function readableHour({
  timeISOString,
  timeFormat = TWELVE_HOUR_TIME_PARSE_FORMAT,
  storeTimeZone = DEFAULT_STORE_TIMEZONE,
}: {
  timeISOString: string | null | undefined;
  timeFormat?: string;
  storeTimeZone?: string;
}): string {
  try {
    return render(toInstant(timeISOString), storeTimeZone, timeFormat);
  } catch {
    return 'hours not available';
  }
}

const WEEKLY_HOURS_TEXT = /^(?:(\d{4})-(\d\d)-(\d\d) )?(\d\d):(\d\d):(\d\d)(?:\.(\d{1,7}))?$/;

/**
 * Reads a text of the weekly hours, which has a date or only a time of day. The result counts in
 * UTC, where no hour is missing or there twice.
 */
function parseWeeklyHours(text: string | null | undefined, reference: Date): number {
  const [, year, month, day, ...time] = WEEKLY_HOURS_TEXT.exec(text ?? '') ?? [];
  const [hours = 24, minutes = 60, seconds = 60] = time.map(Number);
  const hasFraction = time[3] !== undefined;
  if (hours > 23 || minutes > 59 || seconds > 59 || (hasFraction && !year)) return NaN;
  const midnight = year
    ? Date.UTC(Number(year), Number(month) - 1, Number(day))
    : Date.UTC(reference.getFullYear(), reference.getMonth(), reference.getDate());
  // A 31st of April would roll over into May.
  if (year && new Date(midnight).getUTCDate() !== Number(day)) return NaN;
  const milliseconds = hasFraction ? Math.trunc(Number(`0.${time[3]}`) * 1000) : 0;
  return midnight + hours * HOUR_MS + minutes * MINUTE_MS + seconds * 1000 + milliseconds;
}

/** A text of the weekly hours as a date whose local fields show it; an invalid one if unreadable. */
export function parseMdmtimeISOString(
  text: string | null | undefined,
  reference = new Date(),
): Date {
  const value = new Date(parseWeeklyHours(text, reference));
  return new Date(
    value.getUTCFullYear(),
    value.getUTCMonth(),
    value.getUTCDate(),
    value.getUTCHours(),
    value.getUTCMinutes(),
    value.getUTCSeconds(),
    value.getUTCMilliseconds(),
  );
}

/** The time of day of a weekly-hours text, on the day of the date. */
export function getDateForHours(date: Date, text: string | null | undefined): Date {
  const time = parseMdmtimeISOString(text, date);
  return new Date(
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    time.getHours(),
    time.getMinutes(),
    time.getSeconds(),
  );
}

/** Words the opening hours of a day, as "10:30 a.m. - 11:00 p.m.". */
export const readableTimeInterval =
  ({
    fallbackMessage,
    open24HoursMessage,
    timeFormat = TWELVE_HOUR_TIME_PARSE_FORMAT,
  }: {
    fallbackMessage: string;
    open24HoursMessage?: string;
    timeFormat?: string;
  }) =>
  (openText: string | null | undefined, closeText: string | null | undefined): string => {
    try {
      const today = new Date();
      const open = parseWeeklyHours(openText, today);
      let close = parseWeeklyHours(closeText, today);
      // The date may be any, also one before 1970, from which the milliseconds count backwards.
      const closing = new Date(close);
      if (closing.getUTCHours() === 23 && closing.getUTCMinutes() === 59) close += MINUTE_MS;
      const isWholeDay = Math.trunc((close - open) / HOUR_MS) === 24;
      if (open24HoursMessage && (isWholeDay || minutesBetween(open, close) === 0)) {
        return open24HoursMessage;
      }
      return `${render(open, 'UTC', timeFormat)} - ${render(close, 'UTC', timeFormat)}`;
    } catch {
      return fallbackMessage;
    }
  };

/** "13:05" as "1:05 p.m.". */
export function formatTime(time: string): string {
  const [hours = '', minutes = ''] = time.split(':');
  const hour = Number(hours) % 24;
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'a.m.' : 'p.m.'}`;
}

export const nextDay = (date: Date): DayName => Days[(date.getDay() + 1) % 7] as DayName;

export const getNextDayOpeningHours = (
  hours: OperatingHours | null | undefined,
  date: Date,
): string | null | undefined => hours?.[`${nextDay(date)}Open`];

/** Whether a channel closes within the minutes to come, by its weekly hours. */
export function checkIfDateIsWithinCloseTimeAndMinutes(
  hours: OperatingHours | null | undefined,
  date: Date,
  zone: string,
  minutes = 60,
): boolean {
  try {
    const now = toWallClock(date, zone);
    const closing = getDateForHours(now, hours?.[`${Days[now.getDay()] as DayName}Close`]);
    if (closing.getHours() === 0) closing.setDate(closing.getDate() + 1);
    const left = closing.getTime() - now.getTime();
    return left >= 0 && left <= minutes * MINUTE_MS;
  } catch {
    return false;
  }
}
