import { getWeekDay, WEEK_DAYS } from '@/state/menu/day-parts';

interface TimeRange {
  startTime?: string | null;
  endTime?: string | null;
}

/** When a marketing card shows, by the device's clock. */
export interface CardSchedule {
  /** Names such as "monday". A schedule without any never shows its card. */
  daysOfWeek?: readonly (string | null)[] | null;
  /** Times as "HH:mm"; without any the card shows all day. */
  timeRanges?: readonly (TimeRange | null)[] | null;
}

const splitList = (text: string | null | undefined, separator = ','): string[] =>
  (text ?? '')
    .split(separator)
    .map((entry) => entry.trim().toLowerCase())
    .filter(Boolean);

/** Minutes since midnight, to the whole minute. */
function toMinutes(time: string | null | undefined): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})/.exec(time?.trim() ?? '') ?? [];
  return hours === undefined ? Number.NaN : Number(hours) * 60 + Number(minutes);
}

/** The days that a campaign names; all of them when it names none. */
export function parseDaysOfWeek(text = ''): string[] {
  const days = splitList(text).filter((day) => (WEEK_DAYS as readonly string[]).includes(day));
  return days.length > 0 ? days : [...WEEK_DAYS];
}

/** Ranges as "09:00,11:00;14:00,16:30". One that makes no sense is left out. */
export function parseTimeRanges(text = ''): TimeRange[] | undefined {
  const ranges = splitList(text, ';').flatMap((range) => {
    const [startTime, endTime] = range.split(',').map((time) => time.trim());
    const isTime = [startTime, endTime].every((time) =>
      /^([01]?\d|2[0-3]):[0-5]\d$/.test(time ?? ''),
    );
    return isTime && toMinutes(startTime) < toMinutes(endTime) ? [{ startTime, endTime }] : [];
  });
  return ranges.length > 0 ? ranges : undefined;
}

export function parseDayParts(text?: string | null): string[] | undefined {
  const names = splitList(text);
  return names.length > 0 ? names : undefined;
}

export const hasRules = ({ daysOfWeek, timeRanges }: CardSchedule): boolean =>
  Boolean(daysOfWeek?.length || timeRanges?.length);

/** Whether a card with rules shows now; the last minute of a range belongs to it. */
export function tileShouldBeDisplayed(
  { daysOfWeek, timeRanges }: CardSchedule,
  now = new Date(),
): boolean {
  if (!daysOfWeek?.includes(getWeekDay(now))) return false;
  if (!timeRanges?.length) return true;
  const minutes = now.getHours() * 60 + now.getMinutes();
  return timeRanges.some(
    (range) => toMinutes(range?.startTime) <= minutes && minutes <= toMinutes(range?.endTime),
  );
}
