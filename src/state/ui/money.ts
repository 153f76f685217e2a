import { createStrictContext } from '@/utils/create-strict-context';

import type { FormatCents } from './currency-formatters';

/** How money is written for this guest. */
export interface MoneyFormats {
  /** Prices. */
  formatCurrencyForLocale: FormatCents;
  /** Balances of gift and prepaid cards. */
  formatCurrencyForUser: FormatCents;
  currencySymbol: string;
  /** Whether the symbol follows the amount. */
  currencyIsSuffix: boolean;
}

/** Apart from the rest of the UI's state: a dialog that opens must not draw every price anew. */
export const [MoneyContext, useFormatMoney] = createStrictContext<MoneyFormats>('MoneyContext');
