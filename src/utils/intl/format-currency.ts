const formatters = new Map<string, Intl.NumberFormat>();

export interface MoneyFormat {
  /** A locale tag such as "fr-CA". */
  language: string;
  currency: string;
  currencyDisplay: 'symbol';
  /** Whole cents. */
  amount: number;
}

/** Money as text: "$2.50", or "2,50 $" in French. */
export function formatCurrency({ language, currency, currencyDisplay, amount }: MoneyFormat) {
  const key = `${language}:${currency}:${currencyDisplay}`;
  let formatter = formatters.get(key);
  if (!formatter) {
    // The narrow symbol: in either country a dollar is its own dollar. Phones don't have it, and
    // write "CA$" unless they are asked for the way of the money's own country.
    const display = { currencyDisplay: 'narrowSymbol' } as const;
    const home = `${language.slice(0, 2)}-${currency.slice(0, 2)}`;
    formatter = new Intl.NumberFormat(home, { style: 'currency', currency, ...display });
    formatters.set(key, formatter);
  }
  return formatter.format(amount / 100);
}

export const centsToDollarString = (amount: number): string => (amount / 100).toFixed(2);
