import type { ReactNode } from 'react';

import { DateInput } from '@/components/common/date-input';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useField } from '@/utils/form';
import type { DateObject } from '@/utils/form-validation/rules';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';
import { routes } from '@/utils/routing/routes';

import { DobProblem, findDobProblem } from './date-of-birth';
import { PageLink } from './page-link';
import { isFieldRequired } from './required-fields';

/** The date of birth of the form around it. */
export function BoundBirthdayInput({
  disabled,
  hintMessage,
  labelContent,
}: {
  disabled: boolean;
  /** In place of the plain label. */
  labelContent?: ReactNode;
  hintMessage?: string;
}) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const { value, error, touched, setValue, setTouched } = useField<DateObject>('dob');
  const isInvalid = touched && Boolean(error);
  useLogUserErrorMessage({ message: error ?? '', logWhenTrue: isInvalid });
  const isTooYoung = isInvalid && findDobProblem(value, region) === DobProblem.TooYoung;
  const message = isTooYoung
    ? formatMessage(
        { id: DobProblem.TooYoung },
        {
          termsLink: (
            <PageLink variant="formUtility" page={routes.termsOfService}>
              {formatMessage({ id: 'termsOfService' })}
            </PageLink>
          ),
          privacyPolicyLink: (
            <PageLink variant="formUtility" page={routes.privacyPolicy}>
              {formatMessage({ id: 'privacyPolicy' })}
            </PageLink>
          ),
        },
      )
    : error;

  return (
    <DateInput
      {...value}
      testID="dateOfBirth"
      autoComplete="bday"
      label={formatMessage({ id: 'dateOfBirth' })}
      labelContent={labelContent}
      labelYear={formatMessage({ id: 'year' })}
      labelMonth={formatMessage({ id: 'month' })}
      labelDay={formatMessage({ id: 'day' })}
      labelYearFormat={formatMessage({ id: 'yearPlaceholder' })}
      labelMonthFormat={formatMessage({ id: 'monthPlaceholder' })}
      labelDayFormat={formatMessage({ id: 'dayPlaceholder' })}
      required={isFieldRequired('dob', region)}
      disabled={disabled}
      errorMessage={isInvalid ? message : undefined}
      hintMessage={hintMessage}
      onChange={(part, text) => setValue({ ...value, [part]: text })}
      onBlur={() => setTouched(true)}
    />
  );
}
