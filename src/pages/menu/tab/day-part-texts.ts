import type { FormatMessage } from '@/state/intl/format-message';
import {
  DAY_PART_SELECTIONS,
  findDayPart,
  transformDateWithTimeString,
} from '@/state/menu/day-parts';
import { format } from '@/utils/intl/format-date';

/** A day part with its times, or with the "HH:mm" texts of them. */
export interface TimedDayPart {
  key?: string | null;
  startTime?: Date | string | null;
  endTime?: Date | string | null;
}

interface Place {
  region?: string;
  language?: string;
}

/** A time of day as clocks are read there: "10:30 AM", or "10 h 30" in French. */
export function formatDate({
  date,
  region,
  language = 'en',
}: Place & { date: Date | string }): string {
  const time = typeof date === 'string' ? transformDateWithTimeString(date) : date;
  if (region !== 'CA' || language !== 'fr') return format(time, 'hh:mm a', language);
  return format(time, time.getMinutes() === 0 ? "h 'h'" : "h 'h' mm", language);
}

/** What a part of the day is called, and when it is served. */
export function getDayPartConfig({
  activeDayPart,
  dayParts,
  formatMessage,
  region = 'US',
  language = 'en',
}: Place & {
  activeDayPart: TimedDayPart;
  dayParts: readonly TimedDayPart[];
  formatMessage: FormatMessage;
}): { title: string; dayPartHours: string | null } {
  const { BREAKFAST_KEY, MAIN_MENU_KEY } = DAY_PART_SELECTIONS;
  const { key, startTime } = activeDayPart;
  const word = (date: Date | string) => formatDate({ date, region, language });
  if (key === BREAKFAST_KEY) {
    const end = findDayPart(MAIN_MENU_KEY, dayParts)?.startTime;
    const hours =
      startTime && end
        ? formatMessage(
            { id: 'daytimeMenuHeader' },
            { daytimeStartTime: word(startTime), daytimeEndTime: word(end) },
          )
        : null;
    return { title: formatMessage({ id: 'breakfastMenu' }), dayPartHours: hours };
  }
  if (key === MAIN_MENU_KEY) {
    return {
      title: formatMessage({ id: 'daytimeMenu' }),
      dayPartHours: startTime
        ? formatMessage({ id: 'daytimeMenuHeaderHours' }, { daytimeStartTime: word(startTime) })
        : null,
    };
  }
  return { title: formatMessage({ id: 'ourMenu' }), dayPartHours: null };
}
