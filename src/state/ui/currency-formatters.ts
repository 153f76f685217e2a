import { getCountryAndCurrencyCodes, ISOs, ISOsToRegions } from '@/utils/geolocation/countries';
import { formatCurrency } from '@/utils/intl/format-currency';
import { PROD_DEFAULT_REGION } from '@/utils/intl/locales';

/** Gives the text of an amount in cents. */
export type FormatCents = (amount: number) => string;

/** Prices: in the money of the app's region, whoever looks at them. */
export function getFormatCurrencyForLocale({
  userISOCountryCode,
  language,
  region,
}: {
  userISOCountryCode?: string | null;
  language: string;
  region: string;
}): FormatCents {
  const country = ISOsToRegions[userISOCountryCode ?? ''] ?? PROD_DEFAULT_REGION;
  const { currencyCode: currency } = getCountryAndCurrencyCodes(ISOs[region]);
  return (amount) =>
    formatCurrency({
      language: `${language}-${country}`,
      currency,
      currencyDisplay: 'symbol',
      amount,
    });
}

/** Balances of gift and prepaid cards: in the money of the guest's own country. */
export function getFormatCurrencyForUser({
  userISOCountryCode,
  locale,
}: {
  userISOCountryCode?: string | null;
  locale: string;
}): FormatCents {
  const { currencyCode: currency } = getCountryAndCurrencyCodes(userISOCountryCode);
  return (amount) =>
    formatCurrency({ language: locale, currency, currencyDisplay: 'symbol', amount });
}

/** What stands beside the number, such as "$". */
export const getCurrencySymbol = (format: FormatCents): string =>
  format(0)
    .replace(/\d+[.,]\d+/, '')
    .trim();
