import { getDobErrors } from '@/components/modal-auth/sign-up/date-of-birth';
import { isFieldRequired } from '@/components/modal-auth/sign-up/required-fields';
import {
  findEmailProblem,
  findNameProblem,
  findZipCodeProblem,
} from '@/components/modal-auth/sign-up/validate-sign-up';
import type { FormatMessage, MessageId } from '@/state/intl/format-message';
import { enableNumericPhoneValidation } from '@/utils/environment';
import type { FormErrors } from '@/utils/form';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
} from '@/utils/form-validation/phone-number';

import type { UserInfoFormValues } from './user-info-values';

interface Situation {
  formatMessage: FormatMessage;
  region: string;
}

/** The phone number's own check, which takes longer than the rest. */
export async function findPhoneError(
  phoneNumber: string,
  { formatMessage, region }: Situation,
): Promise<string | undefined> {
  if (!phoneNumber && !isFieldRequired('phoneNumber', region)) return undefined;
  const { valid, error } = await isPhoneNumberValid({
    phoneNumber,
    country: region,
    simpleValidation: Boolean(enableNumericPhoneValidation()),
  });
  if (valid) return undefined;
  return getPhoneNumberErrorMessage(error, formatMessage as (message: { id: string }) => string);
}

/** What is wrong with a profile, in words, by field. */
export function getFormErrors(
  values: UserInfoFormValues,
  { formatMessage, region, phoneError }: Situation & { phoneError: string | undefined },
): FormErrors {
  const inWords = (id: MessageId | undefined) => id && formatMessage({ id });
  return {
    email: inWords(findEmailProblem(values.email)),
    name: inWords(findNameProblem(values.name)),
    phoneNumber: phoneError,
    dob: getDobErrors(values.dob, formatMessage, region),
    zipcode: inWords(
      findZipCodeProblem({ zipcode: values.zipcode, country: values.isoCountryCode }, region),
    ),
  };
}
