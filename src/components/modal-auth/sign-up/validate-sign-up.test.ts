import { createFormatter, type MessageId } from '@/state/intl/format-message';
import messages from '@/state/intl/messages/en-us';

import { initialFormState, type SignUpFormValues } from './sign-up-values';
import { validateSignupFormError } from './validate-sign-up';

const { formatMessage } = createFormatter('en-US', messages);

const errorsOf = (changes: Partial<SignUpFormValues>) =>
  validateSignupFormError(
    {
      ...initialFormState({ regionIso: 'USA' }),
      name: 'Kim',
      email: 'kim@velkaro.example',
      agreesToTermsOfService: true,
      ...changes,
    },
    { formatMessage, region: 'US', variation: { name: true, agreesToTermsOfService: true } },
  );

const date = (text: string) => {
  const [year = '', month = '', day = ''] = text.split('-');
  return { year, month, day };
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 22, 12) }));
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<SignUpFormValues>]>([
  ['nothing else is needed', {}],
  ['an initial beside a name', { name: 'J. Smith' }],
  ['16 today', { dob: date('2010-12-22') }],
  ['122 years old', { dob: date('1904-12-22') }],
  ['both forms of a zip code', { zipcode: '12345-6789' }],
  ['a postal code in small letters', { country: 'CAN', zipcode: 'k1a 0b1' }],
])('accepts: %s', (_case, changes) => expect(errorsOf(changes)).toEqual({}));

test.each<[Partial<SignUpFormValues>, string, MessageId]>([
  [{ agreesToTermsOfService: false }, 'agreesToTermsOfService', 'agreeToTermsOfServiceError'],
  [{ name: '  ' }, 'name', 'nameRequiredError'],
  [{ name: 'J.Smith' }, 'name', 'notValidNameError'],
  [{ email: ' ' }, 'email', 'notValidEmailError'],
  [{ dob: date('2023-02-29') }, 'dob', 'invalidDateOfBirthProvided'],
  [{ dob: date('0090-05-01') }, 'dob', 'invalidDateOfBirthProvided'],
  [{ dob: date('1903-12-22') }, 'dob', 'invalidDateOfBirthProvided'],
  [{ dob: date('2026-12-23') }, 'dob', 'futureDateOfBirthProvided'],
  [{ zipcode: '1234' }, 'zipcode', 'zipCodeInvalid'],
  [{ country: 'CAN', zipcode: 'K1A  0B1' }, 'zipcode', 'postalCodeInvalid'],
])('refuses %j', (changes, field, id) =>
  expect(errorsOf(changes)).toEqual({ [field]: formatMessage({ id }) }),
);

test('a date says which parts are missing, and who is too young what applies', () => {
  expect(errorsOf({ dob: date('-05-') }).dob).toBe(
    'These parts of the date are missing: Year and Day',
  );
  expect(errorsOf({ dob: date('2010-12-23') }).dob).toContain('Terms of Service');
});
