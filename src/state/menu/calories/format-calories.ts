import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';

/** Words calories: 1234.9 as "1,234 Cal". */
export type FormatCalories = (value: number | null | undefined, unit?: 'Cal' | 'none') => string;

const isNumber = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

export function useFormatCalories(): FormatCalories {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  const separator = locale === 'fr-CA' ? ' ' : ',';
  return (value, unit = 'Cal') => {
    if (!isNumber(value)) return '';
    const digits = String(Math.floor(value)).replace(/\B(?=(\d{3})+$)/g, separator);
    return unit === 'none' ? digits : `${digits} ${formatMessage({ id: 'cal' })}`;
  };
}

/** For product pages, whose calories may be texts already. */
export function useMenuCalories(): {
  formatCalories: (value: number | string | null | undefined) => string;
  formatCalorieRange: (range: string | null | undefined) => string;
} {
  const format = useFormatCalories();
  return {
    formatCalories: (value) => (value === null || value === undefined ? '' : format(Number(value))),
    formatCalorieRange: (range) => range ?? '',
  };
}
