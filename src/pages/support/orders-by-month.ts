import { format, parseISO, type Locale as DateLocale } from 'date-fns';

import { LOCALE_DATA, type Locale } from '@/utils/intl/locales';

interface Dated {
  createdAt: string;
}

/** Months as "2026-12", each with its orders, in the order in which they come. */
export type MonthGroups<Order extends Dated> = Record<string, Order[]>;

export function groupOrdersByYearAndMonth<Order extends Dated>(
  orders: readonly Order[],
): MonthGroups<Order> {
  const groups: MonthGroups<Order> = {};
  for (const order of orders) {
    const month = format(parseISO(order.createdAt), 'yyyy-MM');
    (groups[month] ??= []).push(order);
  }
  return groups;
}

export const localeStringToDateLocale = (locale: string): DateLocale =>
  (LOCALE_DATA[locale as Locale] ?? LOCALE_DATA['en-US']).dateFormat;

export function getDropdownOptions(groups: MonthGroups<Dated>, locale: string) {
  const dateLocale = localeStringToDateLocale(locale);
  return Object.entries(groups).map(([value, [first]]) => ({
    value,
    label: format(parseISO(first!.createdAt), 'MMMM yyyy', { locale: dateLocale }),
  }));
}
