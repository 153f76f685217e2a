import { subDays } from 'date-fns/subDays';

import { format } from '@/utils/intl/format-date';
import { hoursInDay, US_DATE_FORMAT, US_LONG_DATE_FORMAT } from '@/utils/intl/date-time';

/** The days on which a receipt that still counts can have been printed, today first. */
export function generateTransactionDateOptions({
  validReceiptHours,
  currentDate,
  language,
}: {
  validReceiptHours: number;
  currentDate: Date;
  language: string;
}): { value: string; label: string }[] {
  const days = Math.floor(validReceiptHours / hoursInDay);
  if (days < 1) return [];
  return Array.from({ length: days + 1 }, (_, daysAgo) => {
    const day = subDays(currentDate, daysAgo);
    // The gateway reads the first one.
    return {
      value: format(day, US_DATE_FORMAT, 'en'),
      label: format(day, US_LONG_DATE_FORMAT, language),
    };
  });
}
