/*
 * Checks phone numbers and brings them into the form that is sent. The simple path strips
 * separators and tests a pattern; the full path loads the parser on first use, which makes both
 * the check and the clean-up asynchronous. The check turns the parser's errors into reasons that
 * map to message ids, while the clean-up falls back to plain text replacement.
 */
import { ISOsToRegions } from '@/utils/geolocation/countries';

/**
 * Each name must equal its value: the parser's error messages are looked up among the names and
 * then used as values.
 */
export enum PhoneNumberValidationError {
  EMPTY = 'EMPTY',
  UNKNOWN = 'UNKNOWN',
  INVALID_COUNTRY = 'INVALID_COUNTRY',
  NOT_A_NUMBER = 'NOT_A_NUMBER',
  TOO_LONG = 'TOO_LONG',
  TOO_SHORT = 'TOO_SHORT',
}

/**
 * Allows one leading plus and 5 to 15 digits, so separators must be gone before the test.
 */
const SIMPLE_PHONE_REGEX = /^\+?[0-9]{5,15}$/;

/** The numbering plans are large; only forms with a phone number need them. */
const loadParser = () => import('libphonenumber-js/min');

/**
 * The region matters for numbers without a country code. The cast only satisfies the types; the
 * region given is passed on as it is.
 */
async function parse(phoneNumber: string, region: string) {
  const { parsePhoneNumberWithError } = await loadParser();
  return parsePhoneNumberWithError(phoneNumber, region as 'US');
}

export const isPhoneNumberValidSimple = (phoneNumber: string): boolean =>
  SIMPLE_PHONE_REGEX.test(phoneNumber);

/** People write (416) 555-0123, and orders want the digits alone. */
export const removeSeparators = (phoneNumber: string): string =>
  phoneNumber.replaceAll(/[\s().-]/g, '');

/** Whether an order takes it, once the separators are gone. */
export const isPhoneNumberForOrders = (phoneNumber: string): boolean =>
  isPhoneNumberValidSimple(removeSeparators(phoneNumber));

export interface PhoneNumberCheck {
  valid: boolean;
  error?: PhoneNumberValidationError;
}

/**
 * Doesn't reject when parsing fails: the failure comes back as a result with a reason.
 */
export async function isPhoneNumberValid({
  phoneNumber,
  country = 'US',
  simpleValidation = false,
}: {
  phoneNumber?: string | null;
  country?: string;
  simpleValidation?: boolean;
}): Promise<PhoneNumberCheck> {
  const trimmed = phoneNumber?.trim();
  if (!trimmed) return { valid: false, error: PhoneNumberValidationError.EMPTY };
  // A refusal here carries no reason, so the guest gets the general message.
  if (simpleValidation) return { valid: isPhoneNumberForOrders(trimmed) };
  try {
    // A number that can be parsed but isn't valid also comes back without a reason.
    return { valid: (await parse(trimmed, country)).isValid() };
  } catch (error) {
    // Other failures, such as a parser that didn't load, become UNKNOWN.
    const isReason = error instanceof Error && error.message in PhoneNumberValidationError;
    const reason = isReason ? error.message : PhoneNumberValidationError.UNKNOWN;
    return { valid: false, error: reason as PhoneNumberValidationError };
  }
}

/**
 * Reasons not listed here share the general message.
 */
const MESSAGES: Partial<Record<PhoneNumberValidationError, string>> = {
  [PhoneNumberValidationError.EMPTY]: 'phoneNumberRequiredError',
  [PhoneNumberValidationError.TOO_LONG]: 'phoneNumberTooLongError',
  [PhoneNumberValidationError.TOO_SHORT]: 'phoneNumberTooShortError',
};

export const getPhoneNumberErrorMessage = (
  error: PhoneNumberValidationError | undefined,
  formatMessage: (message: { id: string }) => string,
): string => formatMessage({ id: (error && MESSAGES[error]) ?? 'notValidPhoneNumberError' });

/** The international form; what can't be read as a number keeps its digits and a leading plus. */
export async function sanitizePhoneNumber(phoneNumber = '', isoCountry = 'USA'): Promise<string> {
  if (!phoneNumber) return '';
  try {
    // Countries arrive as three-letter codes and are mapped to the parser's regions; one that
    // isn't in the map is read as US.
    return (await parse(phoneNumber, ISOsToRegions[isoCountry] ?? 'US')).number;
  } catch {
    // The order of the two steps matters little to digits, but a plus behind a letter, as in
    // 'x+12', leads only once the letter is gone.
    return phoneNumber.replaceAll(/[^\d+]/g, '').replaceAll(/(?!^)\+/g, '');
  }
}
