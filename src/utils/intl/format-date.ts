import { format as formatWithPattern } from 'date-fns/format';
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { frCA } from 'date-fns/locale/fr-CA';

import { logger } from '@/utils/logger';

const Locales: Record<string, Locale> = { en: enUS, fr: frCA };
const localeOf = (language: string) => Locales[language] ?? enUS;

/** Words a date by a pattern of the date library; the empty text for what is no date. */
export function format(date: Date | number | string, formatString: string, language: string) {
  try {
    return formatWithPattern(date, formatString, { locale: localeOf(language) });
  } catch (error) {
    logger.error({ error, date, formatString, language });
    return '';
  }
}

export function formatDistanceToNow(date: Date | number | string, language: string): string {
  try {
    return formatDistanceToNowStrict(date, { locale: localeOf(language) });
  } catch (error) {
    logger.error({ error, date, language });
    return '';
  }
}
