import { useState } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { sanitizeNumber } from '@/utils/form-validation/rules';

import { isGiftCardNumberValid } from '../card-form/validation';

/**
 * A gift card's number while it is typed. What is wrong with it shows once the guest goes on, or
 * from the first digit where the button waits for the last.
 */
export function useCardNumber({ isCheckedWhileTyping = false } = {}) {
  const formatMessage = useFormatMessage();
  const [giftCardNumber, setNumber] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const isValid = isGiftCardNumberValid(giftCardNumber);
  const id = giftCardNumber ? 'giftCardNumberIsNotValid' : 'giftCardNumberIsRequired';
  return {
    giftCardNumber,
    isValidGiftCardNumber: isValid,
    errorMessage: isChecked && !isValid ? formatMessage({ id }) : '',
    handleCardNumberChange: (text: string) => {
      setNumber(sanitizeNumber(text));
      setIsChecked(isCheckedWhileTyping);
    },
    /** Whether the guest may go on. */
    validateCardNumber: () => {
      setIsChecked(true);
      return isValid;
    },
  };
}
