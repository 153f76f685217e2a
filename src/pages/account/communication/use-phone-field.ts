import { useEffect, useState } from 'react';

import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
  type PhoneNumberCheck,
} from '@/utils/form-validation/phone-number';

const VALID: PhoneNumberCheck = { valid: true };

/** The number in the field: the account's, until the guest types another. Empty means none. */
export function usePhoneField(accountNumber: string) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const [typed, setTyped] = useState<string>();
  const [checked, setChecked] = useState({ phoneNumber: '', check: VALID });
  const [wasLeft, setWasLeft] = useState(false);
  const phoneNumber = typed ?? accountNumber;
  const isNew = phoneNumber !== accountNumber;

  useEffect(() => {
    if (!isNew || !phoneNumber) return undefined;
    let isLatest = true;
    void isPhoneNumberValid({ phoneNumber, country: region }).then((check) => {
      if (isLatest) setChecked({ phoneNumber, check });
    });
    return () => {
      isLatest = false;
    };
  }, [phoneNumber, isNew, region]);

  const needsCheck = isNew && phoneNumber !== '';
  const isChecked = checked.phoneNumber === phoneNumber;
  const hasError = needsCheck && isChecked && !checked.check.valid;
  return {
    phoneNumber,
    isNew,
    isNewPhoneNumberValid: isNew && (!needsCheck || (isChecked && checked.check.valid)),
    error:
      hasError && wasLeft
        ? getPhoneNumberErrorMessage(
            checked.check.error,
            formatMessage as (message: { id: string }) => string,
          )
        : undefined,
    change: (text: string) => setTyped(text.trim()),
    leave: () => setWasLeft(true),
    /** Shows the account's number again. */
    reset: () => setTyped(undefined),
  };
}
