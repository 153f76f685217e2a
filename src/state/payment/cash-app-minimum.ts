/** Cash App takes nothing below, in cents. */
const CASH_APP_MINIMUM = 100;

/** A sum that isn't known yet is no reason to complain. */
export const isCashAppMinimumMet = (totalCents: number | undefined): boolean =>
  totalCents === undefined || totalCents >= CASH_APP_MINIMUM;
