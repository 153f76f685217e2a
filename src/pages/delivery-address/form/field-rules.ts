import type { FormatMessage } from '@/state/intl/format-message';

export const MAX_PHONE_LENGTH = 15;
export const MAX_UNIT_LENGTH = 20;
export const MAX_INSTRUCTIONS_LENGTH = 200;

const SUBMIT_PHONE_REGEX = /^\+?\d{10,15}$/;
const UNIT_REGEX = /^[a-zA-Z0-9\s#\-/]*$/;
const INSTRUCTION_SAFE_REGEX = /^[a-zA-Z0-9\s.,'/\-()&!?]*$/;

export enum DeliveryAddressFieldValidation {
  Unit = 'unit',
  Phone = 'phone',
  Instructions = 'instructions',
}

/** What is wrong with a field's text, in the guest's language; empty when nothing is. */
export function validateField(
  field: DeliveryAddressFieldValidation,
  text: string,
  formatMessage: FormatMessage,
  /** Stands in for a phone number that was left out. */
  fallbackPhoneNumber = '',
): string {
  switch (field) {
    case DeliveryAddressFieldValidation.Unit:
      if (text.length > MAX_UNIT_LENGTH) return 'Unit number must be 20 characters or less.';
      return UNIT_REGEX.test(text) ? '' : 'Unit number contains invalid characters.';
    case DeliveryAddressFieldValidation.Phone:
      if (!text) return fallbackPhoneNumber ? '' : formatMessage({ id: 'phoneNumberRequired' });
      return SUBMIT_PHONE_REGEX.test(text) && text.length <= MAX_PHONE_LENGTH
        ? ''
        : formatMessage({ id: 'invalidPhoneNumberFormat' });
    case DeliveryAddressFieldValidation.Instructions:
      if (!INSTRUCTION_SAFE_REGEX.test(text)) return formatMessage({ id: 'invalidInstructions' });
      return text.length > MAX_INSTRUCTIONS_LENGTH
        ? formatMessage({ id: 'instructionsTooLong' })
        : '';
  }
}
