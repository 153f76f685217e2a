/*
 * Checks the form rules from single patterns up to a whole schema. The first test runs tables of
 * good and bad texts through one predicate each; the phone tests go through the real parser as
 * well as the simple pattern; the last ones cover dates and the step from failed rules to messages
 * by field.
 */
import { CA_POSTAL_REGEX, IPV4_REGEX, ZIP_CODE_REGEX } from './patterns';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
  PhoneNumberValidationError,
  sanitizePhoneNumber,
} from './phone-number';
import {
  formatDateObject,
  isEmailValid,
  isNameInputValid,
  requiredBoolean,
  requiredString,
  requiredValidDateObject,
} from './rules';
import { getFormErrorsForStruct, structWithRequiredString } from './schema';

/**
 * Gives a bare pattern the same shape as the rule functions, so that both fit in one table.
 */
const matches = (pattern: RegExp) => (text: string) => pattern.test(text);

// Each row holds the label for the title, the check, the texts it must accept and those it must
// refuse. 'J.Doe' fails because a name with a dot also needs a space.
test.each([
  ['name', isNameInputValid, ["Zoë O'Neil-Roy", 'J. Doe'], ['J.Doe', 'R2', '']],
  ['e-mail', isEmailValid, ['A.b+c@Mail.example.com'], ['.a@b.co', 'a..b@c.co', 'a@b', '']],
  ['zip', matches(ZIP_CODE_REGEX), ['33126', '33126-0001'], ['331260001', '3312']],
  ['postal code', matches(CA_POSTAL_REGEX), ['M5V 3L9', 'M5V3L9'], ['M5V  3L9', 'D5V 3L9']],
  ['IPv4', matches(IPV4_REGEX), ['10.0.0.255'], ['10.0.0.256', '10.0.0']],
])('accepts a %s only in its form', (_name, isValid, good, bad) => {
  // Filtering for the wrong answers makes a failure list the very texts that were misjudged.
  expect(good.filter((text) => !isValid(text))).toEqual([]);
  expect(bad.filter((text) => isValid(text))).toEqual([]);
});

test('a phone number is refused with the reason that the guest can mend', async () => {
  // The country is left out, so numbers without a country code are read as US ones.
  const check = (phoneNumber: string, simpleValidation = false) =>
    isPhoneNumberValid({ phoneNumber, simpleValidation });
  expect(await check('305 555 0123')).toEqual({ valid: true });
  expect(await check('  ')).toEqual({ valid: false, error: 'EMPTY' });
  // This reason comes from the parser's error, while EMPTY above is decided before the parser is
  // loaded.
  expect(await check('1')).toEqual({ valid: false, error: 'TOO_SHORT' });
  expect(await check('hello')).toEqual({ valid: false, error: 'NOT_A_NUMBER' });
  // Fifteen digits are the upper bound of the simple check, and the plus isn't counted. One digit
  // more is refused, without a reason.
  expect(await check(`+${'1'.repeat(15)}`, true)).toEqual({ valid: true });
  expect(await check('1'.repeat(16), true)).toEqual({ valid: false });
  expect(await check('(416) 555-0123', true)).toEqual({ valid: true });
  // Only separators are removed, so the letters stay and the pattern fails.
  expect(await check('call 4165550123', true)).toEqual({ valid: false });

  // Returns the message id itself, so the test needs no translations.
  const idOf = ({ id }: { id: string }) => id;
  expect(getPhoneNumberErrorMessage(PhoneNumberValidationError.TOO_SHORT, idOf)).toBe(
    'phoneNumberTooShortError',
  );
  expect(getPhoneNumberErrorMessage(undefined, idOf)).toBe('notValidPhoneNumberError');
});

test('a phone number goes out in its international form, as far as it can be read', async () => {
  expect(await sanitizePhoneNumber('(305) 555-0123')).toBe('+13055550123');
  // The fallback first drops the letter, giving '+1+2', and then each plus that isn't at the
  // start, giving '+12'.
  expect(await sanitizePhoneNumber('+x1+2')).toBe('+12');
  expect(await sanitizePhoneNumber('')).toBe('');
});

test('a date must exist', () => {
  // Month and day are padded to two digits; one empty part makes the whole date empty.
  expect(formatDateObject({ year: '1990', month: '2', day: '3' })).toBe('1990-02-03');
  expect(formatDateObject({ year: '1990', month: '2', day: '' })).toBe('');
  expect(requiredValidDateObject({ year: '2024', month: '2', day: '29' })).toBe(true);
  // Month 2 has no day 31, so the text can't come back unchanged from a Date. Month 13 below can't
  // be read at all.
  expect(requiredValidDateObject({ year: '2023', month: '2', day: '31' })).toBe(false);
  expect(requiredValidDateObject({ year: '2023', month: '13', day: '1' })).toBe(false);
});

test('a schema gives each field that fails its own message', () => {
  // `even` joins the built-in rules under its own name, which the fields and the messages then
  // use.
  const schema = structWithRequiredString({ types: { even: (value: number) => value % 2 === 0 } });
  const validate = getFormErrorsForStruct(
    schema({ name: 'requiredString', terms: 'requiredBoolean', count: 'even' }),
    { requiredString: 'Required', requiredBoolean: 'Agree', even: 'Even' },
  );
  expect(validate({ name: '', terms: 'true', count: 3 })).toEqual({
    name: 'Required',
    terms: 'Agree',
    count: 'Even',
  });
  // A single space passes because only the length counts, and no field that passes gets an entry.
  expect(validate({ name: ' ', terms: true, count: 2 })).toEqual({});
  // The text 'true' isn't the value true, so it doesn't count as agreement.
  expect([requiredString(' '), requiredBoolean('true')]).toEqual([true, false]);
});
