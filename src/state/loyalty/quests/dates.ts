import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import type { FormatMessage } from '@/state/intl/format-message';
import { format } from '@/utils/intl/format-date';

const PATTERNS: Record<string, { day: string; dayOfYear: string }> = {
  en: { day: 'MMM do', dayOfYear: 'MMM do, yyyy' },
  fr: { day: 'd MMM', dayOfYear: 'd MMM yyyy' },
};

/** Only the day counts: a quest ends on the same date wherever the guest is. */
function parseQuestDate(text: string): Date {
  const date = parseISO(text.split('T')[0] ?? '');
  if (!isValid(date)) throw new Error(`Error parsing quest date: ${text} is not a date`);
  return date;
}

/** The first and the last day; the year once when it is the same. */
export function formatQuestDates(
  startDate: string,
  endDate: string,
  language = 'en',
): [start: string, end: string] {
  const start = parseQuestDate(startDate);
  const end = parseQuestDate(endDate);
  const { day, dayOfYear } = PATTERNS[language] ?? PATTERNS.en!;
  const isSameYear = start.getFullYear() === end.getFullYear();
  return [format(start, isSameYear ? day : dayOfYear, language), format(end, dayOfYear, language)];
}

export function getRangeDateDescription({
  startDate,
  endDate,
  language,
  formatMessage,
}: {
  startDate: string;
  endDate: string;
  language: string;
  formatMessage: FormatMessage;
}): string {
  const [start, end] = formatQuestDates(startDate, endDate, language);
  return `${formatMessage({ id: 'from' })} ${start} ${formatMessage({ id: 'to' })} ${end}`;
}
