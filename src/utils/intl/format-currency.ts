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
    // The narrow symbol: in either country a dollar is its own dollar.
    const display = { currencyDisplay: 'narrowSymbol' } as const;
    formatter = new Intl.NumberFormat(language, { style: 'currency', currency, ...display });
    formatters.set(key, formatter);
  }
  return formatter.format(amount / 100);
}

export const centsToDollarString = (amount: number): string => (amount / 100).toFixed(2);
