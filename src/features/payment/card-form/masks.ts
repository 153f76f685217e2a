import type { MaskArray } from 'react-native-mask-input';

const DIGIT = /\d/;
/** Wide enough to see the groups, and no blank that a field would trim. */
const GAP = '\u2000';

const inGroups = (...sizes: number[]): MaskArray =>
  sizes.flatMap((size, at) => [
    ...(at > 0 ? [GAP] : []),
    ...Array.from({ length: size }, () => DIGIT),
  ]);

const FOUR_GROUPS = inGroups(4, 4, 4, 4);
const AMEX_GROUPS = inGroups(4, 6, 5);

/** As the digits stand on the card. */
export const creditCardNumberMask = (text = ''): MaskArray =>
  /^3[47]/.test(text) ? AMEX_GROUPS : FOUR_GROUPS;

const SHORT_EXPIRY: MaskArray = [DIGIT, DIGIT, '/', DIGIT, DIGIT];
/** No card of 2020 is left: such a year is being typed whole. */
export const expiryMask = (text = ''): MaskArray =>
  /^\d\d\D*20/.test(text) ? [...SHORT_EXPIRY, DIGIT, DIGIT] : SHORT_EXPIRY;
/** A guest types the whole year, or a phone fills in that of a stored card. */
export const shortenYear = (text: string): string => text.replace(/^(\d\d)\D*20(\d\d)$/, '$1/$2');
export const loyaltyMirelCardNumberMask: MaskArray = FOUR_GROUPS;
