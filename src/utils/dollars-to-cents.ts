/** Whole cents, in which all amounts are reckoned. */
export const dollarsToCents = (dollars: number): number => Math.round(dollars * 100);
