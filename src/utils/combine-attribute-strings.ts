/** Joins what is there into one spoken text. */
export const combineAttributeStrings = (...texts: (string | null | undefined | false)[]): string =>
  texts.filter(Boolean).join(' ');
