/** A card as the guest typed it. */
export interface Card {
  number: string;
  /** Two digits each. */
  expiryMonth: string;
  expiryYear: string;
  securityCode: string | null;
}

const BRANDS: readonly [firstDigits: RegExp, brand: string][] = [
  [/^3[47]/, 'AMEX'],
  [/^3[0689]/, 'DINERS_CLUB'],
  [/^35/, 'JCB'],
  [/^(5|2[2-7])/, 'MASTERCARD'],
  [/^6/, 'DISCOVER'],
];

export const brandOf = (number: string): string =>
  BRANDS.find(([digits]) => digits.test(number))?.[1] ?? 'VISA';

export const last4Of = ({ number }: Card): string => number.slice(-4);

/** The check digit at the end, which tells a mistyped number. */
export function isCardNumber(number: string): boolean {
  if (!/^\d{12,19}$/.test(number)) return false;
  const sum = [...number].reverse().reduce((total, digit, at) => {
    const value = Number(digit) * (at % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** A card holds to the end of its month. */
export function isExpired(month: unknown, year: unknown, now: Date): boolean {
  const fullYear = 2000 + (Number(year) % 100);
  return Date.UTC(fullYear, Number(month), 1) <= now.getTime();
}
