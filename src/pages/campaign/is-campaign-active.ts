import { formatInTimeZone, getTimezoneOffset } from 'date-fns-tz';

interface Period {
  /** The first and the last day, as "2026-12-31". */
  startDateString: string | null | undefined;
  endDateString: string | null | undefined;
  timeZone: string | null | undefined;
}

const isDay = (text: string | null | undefined): text is string =>
  /^\d{4}-\d{2}-\d{2}$/.test(text ?? '') && !Number.isNaN(Date.parse(text ?? ''));

/** Whether a campaign runs now, by the clock of its own zone: from midnight to the last second. */
export function isCampaignActive({ startDateString, endDateString, timeZone }: Period): boolean {
  if (!isDay(startDateString) || !isDay(endDateString)) return false;
  if (!timeZone || Number.isNaN(getTimezoneOffset(timeZone))) return false;
  const now = formatInTimeZone(new Date(), timeZone, 'yyyy-MM-dd HH:mm:ss.SSS');
  return `${startDateString} 00:00:00.000` <= now && now <= `${endDateString} 23:59:59.000`;
}
