import { randomInt, randomUUID } from 'node:crypto';

const LENGTH = 32;
const PHASE = 1;

/**
 * The other way to encrypt a card: by a script in a page, digit by digit, so that what comes out looks
 * like a card number still. Each key goes out once, with its page.
 */
export class PageKeys {
  private keys = new Map<string, string>();

  reset = (): void => this.keys.clear();

  /** The script that gives the page its key. */
  get keyScript(): string {
    const id = randomUUID().slice(0, 8);
    const digits = Array.from({ length: LENGTH }, () => randomInt(10)).join('');
    this.keys.set(id, digits);
    return `var PIE = { key_id: "${id}", phase: ${PHASE}, L: ${LENGTH}, K: "${digits}" };`;
  }

  read(text: string, keyId: string | null | undefined): string | undefined {
    const digits = this.keys.get(keyId ?? '');
    if (!digits || !/^\d*$/.test(text)) return undefined;
    return [...text].map((digit, at) => (Number(digit) + 10 - Number(digits[at])) % 10).join('');
  }
}

/** Adds the key's digits to the card's, the security code's after the number's own. */
export const ENCRYPTION_SCRIPT = `
function ValidatePANChecksum(number) {
  var sum = 0;
  for (var at = 0; at < number.length; at += 1) {
    var digit = Number(number[number.length - 1 - at]) * (at % 2 === 0 ? 1 : 2);
    sum += digit > 9 ? digit - 9 : digit;
  }
  return /^\\d{12,19}$/.test(number) && sum % 10 === 0;
}
function ProtectPANandCVV(number, code, isSeparate) {
  if (!ValidatePANChecksum(number) || !/^\\d{0,4}$/.test(code)) return null;
  var add = function (text) {
    return text.replace(/\\d/g, function (digit, at) {
      return String((Number(digit) + Number(PIE.K[at])) % 10);
    });
  };
  var check = 0;
  for (var at = 0; at < number.length; at += 1) check = (check * 31 + Number(number[at])) % 65536;
  return [add(number), add(code), isSeparate ? check.toString(16) : ''];
}
`;
