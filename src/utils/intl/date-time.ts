import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { parse } from 'date-fns/parse';

import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { format } from './format-date';

export const hoursInDay = 24;
export const minsInHour = 60;
export const fifteenMins = 15;
export const msInSecond = 1000;
/** Seconds in a minute, whatever the name says. */
export const minsInSecond = 60;
export const LOCALIZED_MONTH_DAY_YEAR_FORMAT = 'PPP';
export const US_DATE_FORMAT = 'MM/dd/yyyy';
/** The long style of the US, which other languages write in their own order. */
export const US_LONG_DATE_FORMAT = 'PPPP';

export enum DIFFERENCE_TIME_UNITS {
  SECONDS = 'seconds',
  MINUTES = 'minutes',
  MILLISECONDS = 'milliseconds',
}

type FormatText = (message: {
  id: 'morning' | 'afternoon' | 'evening' | 'today' | 'tomorrow';
}) => string;

export function getDayPeriod(formatMessage: FormatText): string {
  const hour = new Date().getHours();
  if (hour < 12) return formatMessage({ id: 'morning' });
  return formatMessage({ id: hour < 17 ? 'afternoon' : 'evening' });
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A day in quarters of an hour: "12:00 a.m." to "11:45 p.m.". */
export function getAllFifteenMinsInADay(): string[] {
  return Array.from({ length: (hoursInDay * minsInHour) / fifteenMins }, (_, at) => {
    const hour = Math.floor((at * fifteenMins) / minsInHour);
    const minutes = twoDigits((at * fifteenMins) % minsInHour);
    return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'a.m.' : 'p.m.'}`;
  });
}

export function timeSelectorTo24Hour(label: string): string {
  const [time = ''] = label.split(' ');
  const [hour = '', minutes = ''] = time.split(':');
  const hour24 = (Number(hour) % 12) + (label.includes('p.m.') ? 12 : 0);
  return `${twoDigits(hour24)}:${minutes}`;
}

/** The instant of a local date and slot label, as in "12/24/2026 1:15 p.m.". */
export function dateTimeSelectorToUTC(text: string): string {
  // Phones don't read such a text by themselves as browsers do.
  return parse(text, `${US_DATE_FORMAT} h:mm aaaa`, new Date(0)).toISOString();
}

export const formatLocalizedDate = ({ dateTime, language }: { dateTime: Date; language: string }) =>
  format(dateTime, LOCALIZED_MONTH_DAY_YEAR_FORMAT, language);

export function formatLocalizedCurrentWeekDay({
  dateTime,
  language,
  formatMessage,
}: {
  dateTime: Date;
  language: string;
  formatMessage: FormatText;
}): string {
  const now = new Date();
  if (isSameDay(dateTime, now)) return formatMessage({ id: 'today' });
  if (isSameDay(dateTime, addDays(now, 1))) return formatMessage({ id: 'tomorrow' });
  return format(dateTime, 'EEEE', language);
}

/** A remaining time in its parts, and in steps of 15 seconds for screen readers. */
export function getCountdownValue(milliseconds: number) {
  const total = Math.max(0, milliseconds) / msInSecond;
  const minutes = Math.floor(total / minsInSecond) % minsInHour;
  const seconds = Math.floor(total % minsInSecond);
  const raised = Math.ceil(seconds / 15) * 15;
  const isFullMinute = raised === minsInSecond;
  return {
    days: Math.floor(total / (hoursInDay * 3600)),
    hours: Math.floor(total / 3600) % hoursInDay,
    minutes,
    seconds,
    screenReaderMins: isFullMinute ? minutes + 1 : minutes,
    screenReaderSec: isFullMinute ? 0 : raised,
  };
}

/** The chosen restaurant's clock, as the store services keep it. */
const getStoreLocalTime = () =>
  WebLocalStorage.getItem<string>(StorageKeys.SELECTED_STORE_LOCAL_TIME);

export function getDifferenceToNow(
  unit: DIFFERENCE_TIME_UNITS,
  date: Date | string,
  { useStoreTime = false }: { useStoreTime?: boolean } = {},
): number {
  const storeTime = useStoreTime ? getStoreLocalTime() : null;
  const now = storeTime ? new Date(storeTime) : new Date();
  const difference = new Date(date).getTime() - now.getTime();
  switch (unit) {
    case DIFFERENCE_TIME_UNITS.SECONDS:
      return Math.trunc(difference / msInSecond);
    case DIFFERENCE_TIME_UNITS.MINUTES:
      return Math.trunc(difference / msInSecond / minsInSecond);
    case DIFFERENCE_TIME_UNITS.MILLISECONDS:
      return difference;
    default:
      return 0;
  }
}

/** The date with its clock set to what clocks show in that time zone. */
export function getDateInTimezone(timeZone: string, date = new Date()): Date {
  let formatter: Intl.DateTimeFormat;
  try {
    formatter = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hour: '2-digit',
      minute: '2-digit',
      second: '2-digit',
      // Not `hour12: false`: that writes the first minutes of a day as "24:10".
      hourCycle: 'h23',
    });
  } catch {
    return date;
  }
  const [hour = 0, minute = 0, second = 0] = formatter.format(date).split(':').map(Number);
  const moved = new Date(date);
  moved.setHours(hour % hoursInDay, minute, second);
  return moved;
}
