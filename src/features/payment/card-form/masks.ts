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

export const expiryMask: MaskArray = [DIGIT, DIGIT, '/', DIGIT, DIGIT];
/** A phone fills in a stored card's whole year, of which the mask would keep the first half. */
export const shortenYear = (text: string): string => text.replace(/^(\d\d)\D*20(\d\d)$/, '$1/$2');
export const loyaltyMirelCardNumberMask: MaskArray = FOUR_GROUPS;
