/**
 * What opens an account or charges a card never leaves in a record, whoever wrote it, nor do a guest's
 * details: fields of these names, tokens and card numbers inside texts.
 */
const SECRET_FIELDS = new Set(
  [
    'authorization',
    'token',
    'idToken',
    'accessToken',
    'refreshToken',
    'sessionToken',
    'jwt',
    'socialToken',
    'password',
    'otp',
    'otpCode',
    'oneTimeCode',
    'challengeCode',
    'verificationCode',
    'cvv',
    'cvc',
    'pin',
    'securityCode',
    'cardNumber',
    'encryptedCard',
    'encryptedCardNum',
    'encryptedCvv',
    'nonce',
    'fdNonce',
    'fdAccessToken',
    // Refusing somebody without an account, the gateway gives their name and e-mail address.
    'user',
    // A failed request holds the whole answer, in which a guest's record may stand.
    'response',
    'bodyText',
  ].map((name) => name.toLowerCase()),
);
const JWT = /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g;
/** Thirteen digits are a time in milliseconds, such as the session's id; cards have more. */
const CARD_NUMBER = /\b\d(?:[ -]?\d){13,18}\b/g;
const HIDDEN = '[hidden]';

/** Beyond these a record is no longer read by anyone: somebody logged a screen or a whole menu. */
const DEEPEST = 8;
const MOST_VALUES = 2000;

/** Card numbers carry a check digit; ids and times mostly don't have a right one. */
function isCardNumber(text: string): boolean {
  const digits = text.replace(/\D/g, '');
  let sum = 0;
  for (let at = 0; at < digits.length; at += 1) {
    const digit = Number(digits[digits.length - 1 - at]);
    const doubled = at % 2 === 1 ? digit * 2 : digit;
    sum += doubled > 9 ? doubled - 9 : doubled;
  }
  return sum % 10 === 0;
}

export function redactText(text: string): string {
  return text
    .replace(JWT, HIDDEN)
    .replace(CARD_NUMBER, (found) => (isCardNumber(found) ? HIDDEN : found));
}

/**
 * A copy that can be sent as JSON whatever was logged (errors, loops, functions), without the
 * secrets.
 */
export function toSafeRecord(record: Record<string, unknown>): Record<string, unknown> {
  const parents: unknown[] = [];
  let count = 0;

  const copy = (value: unknown): unknown => {
    if (typeof value === 'string') return redactText(value);
    if (typeof value === 'bigint') return String(value);
    if (typeof value === 'function' || typeof value === 'symbol') return undefined;
    if (typeof value !== 'object' || value === null) return value;
    if (value instanceof Date) return Number.isNaN(value.getTime()) ? null : value.toISOString();
    count += 1;
    if (parents.length > DEEPEST || count > MOST_VALUES) return '[more]';
    if (parents.includes(value)) return '[loop]';
    parents.push(value);
    const copied = Array.isArray(value) ? value.map(copy) : copyFields(value);
    parents.pop();
    return copied;
  };

  const copyFields = (value: object): Record<string, unknown> => {
    // An error keeps its text and its stack out of its listed fields.
    const { name, message, stack, cause } = value instanceof Error ? value : ({} as Partial<Error>);
    const fields = { name, message, stack, cause, ...value };
    // What the gateway has answered beside its errors is the guest's, too.
    const isSecret = (key: string) =>
      SECRET_FIELDS.has(key.toLowerCase()) || (key === 'data' && 'errors' in fields);
    return Object.fromEntries(
      Object.entries(fields)
        .filter(([, field]) => field !== undefined)
        .map(([key, field]) => [key, field && isSecret(key) ? HIDDEN : copy(field)]),
    );
  };

  return copy(record) as Record<string, unknown>;
}
