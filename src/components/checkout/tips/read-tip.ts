/** What counts of a typed amount. In French, the cents stand behind a comma. */
export const keepAmount = (text: string): string =>
  text.replaceAll(',', '.').replaceAll(/[^\d.]/g, '');

/** Dollars; nothing while there is no number yet. */
export function readDollars(amount: string): number | undefined {
  const dollars = Number.parseFloat(amount);
  return Number.isNaN(dollars) ? undefined : dollars;
}
