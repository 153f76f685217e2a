import { EMAIL_REGEX, VALID_NAME_REGEX } from './patterns';

/** A dot stands only in an initial, and an initial beside another word. */
export const isNameInputValid = (name: string): boolean =>
  VALID_NAME_REGEX.test(name) && (!name.includes('.') || name.includes(' '));

export const isEmailValid = (email = ''): boolean =>
  EMAIL_REGEX.test(email) && !email.startsWith('.') && !email.includes('..');

export const sanitizeNumber = (text = ''): string => text.replaceAll(/[^0-9]/g, '');
export const sanitizeAlphanumeric = (text = ''): string => text.replaceAll(/[^A-Za-z0-9]/g, '');

export const requiredString = (text = ''): boolean => text.length > 0;
export const requiredBoolean = (value: unknown = false): boolean => value === true;

export const minLength =
  (length: number) =>
  (text = ''): boolean =>
    text.length >= length;
export const maxLength =
  (length: number) =>
  (text = ''): boolean =>
    text.length <= length;

/** A date as it is typed. */
export interface DateObject {
  year: string;
  month: string;
  day: string;
}

const NO_DATE: DateObject = { year: '', month: '', day: '' };

export function formatDateObject({ year, month, day }: DateObject = NO_DATE): string {
  if (!year || !month || !day) return '';
  return [year.padStart(4, '0'), month.padStart(2, '0'), day.padStart(2, '0')].join('-');
}

export function dobStringToObj(text = ''): DateObject {
  const [year = '', month = '', day = ''] = text.split('-');
  return { year, month, day };
}

/** 31 February is no date, though it can be read as one of March. */
export function requiredValidDateObject(date: DateObject = NO_DATE): boolean {
  const text = formatDateObject(date);
  const time = Date.parse(`${text}T00:00:00Z`);
  return text !== '' && !Number.isNaN(time) && new Date(time).toISOString().startsWith(text);
}

/** Stored dates of birth that mean that none is known. */
export const POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES: readonly (string | null | undefined)[] = [
  undefined,
  null,
  '',
  '0000-00-00',
];

export enum FormValidationState {
  VALID = 'VALID',
  INVALID = 'INVALID',
  PRISTINE = 'PRISTINE',
}

/** The message of a field's label, by the field's name. */
export const MapInputNameWithTranslationKey: Record<string, string> = {
  agreeToTermsOfService: 'agreesToTermsOfService',
  emailAddress: 'email',
  creditCardNumber: 'cardNumber',
  cardExpiration: 'expiry',
  billingStreetAddress: 'streetAddress',
  billingApt: 'apartment',
  billingCity: 'city',
  billingState: 'state',
  billingZip: 'zipCode',
};
