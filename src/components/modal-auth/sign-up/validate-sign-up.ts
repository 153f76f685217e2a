import type { FormatMessage, MessageId } from '@/state/intl/format-message';
import type { defaultSignUpFieldsVariation } from '@/state/launchdarkly/flag-variations';
import { COUNTRY_BASED_ZIP_CODE_REGEX } from '@/utils/form-validation/patterns';
import { isEmailValid, isNameInputValid } from '@/utils/form-validation/rules';

import { getDobErrors } from './date-of-birth';
import { isFieldRequired } from './required-fields';
import type { SignUpFormValues } from './sign-up-values';

/** Which fields the form shows. */
export type SignUpFieldsVariation = Partial<typeof defaultSignUpFieldsVariation>;

export type SignUpErrors = Record<string, string | undefined>;

interface Options {
  formatMessage: FormatMessage;
  region: string;
  variation: SignUpFieldsVariation;
  /** What the phone number's own check found; it takes longer than the rest. */
  phoneError?: string;
}

export function findNameProblem(name: string) {
  if (!name.trim()) return 'nameRequiredError';
  return isNameInputValid(name) ? undefined : 'notValidNameError';
}

export function findEmailProblem(email: string) {
  if (!email) return 'emailRequiredError';
  return isEmailValid(email.trim()) ? undefined : 'notValidEmailError';
}

export function findZipCodeProblem(
  { zipcode, country }: Pick<SignUpFormValues, 'zipcode' | 'country'>,
  region: string,
) {
  const isUS = country === 'USA';
  if (!zipcode) {
    if (!isFieldRequired('zipcode', region)) return undefined;
    return isUS ? 'zipCodeRequiredError' : 'postalCodeRequiredError';
  }
  const pattern = COUNTRY_BASED_ZIP_CODE_REGEX[country];
  if (!pattern || pattern.test(zipcode.toUpperCase())) return undefined;
  return isUS ? 'zipCodeInvalid' : 'postalCodeInvalid';
}

/** The errors of a sign-up, in the order in which they are read out. */
export function validateSignupFormError(
  values: SignUpFormValues,
  { formatMessage, region, variation, phoneError }: Options,
): SignUpErrors {
  const { storeId, storeNumber } = values.favoriteLocation ?? {};
  const problems: [string, MessageId | false | undefined][] = [
    [
      'agreesToTermsOfService',
      variation.agreesToTermsOfService &&
        !values.agreesToTermsOfService &&
        'agreeToTermsOfServiceError',
    ],
    ['name', variation.name && findNameProblem(values.name)],
    ['email', findEmailProblem(values.email)],
    [
      'favoriteLocation',
      variation.favoriteStoreSelector &&
        !(storeId && storeNumber) &&
        'favoriteLocationRequiredError',
    ],
  ];
  const errors: [string, string | undefined][] = [
    ...problems.map(([field, id]): [string, string | undefined] => [
      field,
      id ? formatMessage({ id }) : undefined,
    ]),
    ['phoneNumber', phoneError],
    ['dob', getDobErrors(values.dob, formatMessage, region)],
  ];
  const zipCodeProblem = findZipCodeProblem(values, region);
  if (zipCodeProblem) errors.push(['zipcode', formatMessage({ id: zipCodeProblem })]);
  return Object.fromEntries(errors.filter(([, error]) => error));
}
