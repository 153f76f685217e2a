import { useEffect, useEffectEvent } from 'react';

import { FormFieldControl, FormInput } from '@/ruv/components/form-field-control';
import { useFormatMessage } from '@/state/intl/format-message';
import { useForm } from '@/utils/form';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
} from '@/utils/form-validation/phone-number';
import { ISOsToRegions } from '@/utils/geolocation/countries';

import type { SignUpFormValues } from './sign-up-values';

interface PhoneNumberFieldProps {
  isRequired?: boolean;
  hintMessage?: string;
  /** Hears what is wrong with the number, each time it has been checked. */
  onCheck: (error: string | undefined) => void;
}

export function PhoneNumberField({
  isRequired = false,
  hintMessage,
  onCheck,
}: PhoneNumberFieldProps) {
  const formatMessage = useFormatMessage();
  const { phoneNumber, country } = useForm().values as SignUpFormValues;
  const report = useEffectEvent(onCheck);
  useEffect(() => {
    let isLatest = true;
    const check = async () => {
      if (!phoneNumber && !isRequired) return undefined;
      const answer = await isPhoneNumberValid({ phoneNumber, country: ISOsToRegions[country] });
      return answer.valid ? undefined : getPhoneNumberErrorMessage(answer.error, formatMessage);
    };
    void check().then((error) => isLatest && report(error));
    return () => {
      isLatest = false;
    };
  }, [phoneNumber, country, isRequired, formatMessage]);

  const label = formatMessage({ id: 'phoneNumber' });
  return (
    <FormFieldControl name="phoneNumber" label={label} helper={hintMessage} isRequired={isRequired}>
      <FormInput
        testID="signup-phone-input"
        aria-label={label}
        placeholder={label}
        placeholderTextColor="#979797"
        keyboardType="phone-pad"
        autoCorrect={false}
        autoComplete="tel"
      />
    </FormFieldControl>
  );
}
