import { differenceInYears } from 'date-fns/differenceInYears';
import { isFuture } from 'date-fns/isFuture';
import { parseISO } from 'date-fns/parseISO';

import type { FormatMessage } from '@/state/intl/format-message';
import { minimumSignupAge } from '@/utils/environment';
import {
  formatDateObject,
  requiredValidDateObject,
  type DateObject,
} from '@/utils/form-validation/rules';

import { isFieldRequired } from './required-fields';

const MAXIMUM_AGE = 122;
const PARTS = ['year', 'month', 'day'] as const;

export enum DobProblem {
  Required = 'dateOfBirthIsRequired',
  Incomplete = 'invalidDateMissingFields',
  Invalid = 'invalidDateOfBirthProvided',
  Future = 'futureDateOfBirthProvided',
  TooYoung = 'dateOfBirthIsBelowMinimum',
}

/** What is wrong with a date of birth, as the id of its message. */
export function findDobProblem(dob: DateObject, region: string): DobProblem | undefined {
  const missing = PARTS.filter((part) => !dob[part]).length;
  if (missing > 0 && isFieldRequired('dob', region)) return DobProblem.Required;
  if (missing === PARTS.length) return undefined;
  if (missing > 0) return DobProblem.Incomplete;

  if (!requiredValidDateObject(dob)) return DobProblem.Invalid;
  const date = parseISO(formatDateObject(dob));
  if (isFuture(date)) return DobProblem.Future;
  const age = differenceInYears(new Date(), date);
  if (age > MAXIMUM_AGE) return DobProblem.Invalid;
  return age < (minimumSignupAge() ?? 0) ? DobProblem.TooYoung : undefined;
}

/** The problem in words. */
export function getDobErrors(
  dob: DateObject,
  formatMessage: FormatMessage,
  region: string,
): string | undefined {
  const problem = findDobProblem(dob, region);
  if (!problem) return undefined;
  if (problem === DobProblem.TooYoung) {
    return formatMessage(
      { id: problem },
      {
        termsLink: formatMessage({ id: 'termsOfService' }),
        privacyPolicyLink: formatMessage({ id: 'privacyPolicy' }),
      },
    );
  }
  const missing = PARTS.filter((part) => !dob[part]).map((id) => formatMessage({ id }));
  return formatMessage(
    { id: problem },
    {
      count: missing.length,
      missingFields: missing.join(` ${formatMessage({ id: 'and' })} `),
    },
  );
}
