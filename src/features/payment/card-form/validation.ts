import { cardNumber as readCardNumber } from 'card-validator/dist/card-number';

import type { FormatMessage, MessageId } from '@/state/intl/format-message';
import { defaultPaymentFieldVariation } from '@/state/launchdarkly/flag-variations';
import {
  splitExpiry,
  type PaymentFieldVariations,
  type PaymentValues,
} from '@/state/payment/card-values';
import { CardTypes } from '@/state/payment/payment-kinds';
import {
  ALL_COUNTRIES_ZIP_CODE_REGEX,
  COUNTRY_BASED_ZIP_CODE_REGEX,
} from '@/utils/form-validation/patterns';
import { sanitizeNumber } from '@/utils/form-validation/rules';

const FIELDS = [
  'nameOnCard',
  'cardNumber',
  'cardType',
  'cvv',
  'expiry',
  'billingStreetAddress',
  'billingCity',
  'billingState',
  'billingZip',
  'billingCountry',
  'billingApt',
  'giftCardNumber',
] as const;
type Field = (typeof FIELDS)[number];

/** A text for each field that is wrong, an empty one for all others. */
export interface PaymentFormErrors extends Record<Field, string> {
  didAttemptSubmit: boolean;
}

export const initialErrorState = (): PaymentFormErrors => ({
  ...(Object.fromEntries(FIELDS.map((field) => [field, ''])) as Record<Field, string>),
  didAttemptSubmit: false,
});

export const countErrors = (errors: PaymentFormErrors): number =>
  FIELDS.filter((field) => errors[field]).length;

/** The kinds of the validator that this brand's guests can pay with. */
const CARD_TYPES: Readonly<Record<string, CardTypes>> = {
  'american-express': CardTypes.AMEX,
  'diners-club': CardTypes.DINERS_CLUB,
  discover: CardTypes.DISCOVER,
  jcb: CardTypes.JCB,
  mastercard: CardTypes.MASTERCARD,
  // Goes over the same network.
  unionpay: CardTypes.DISCOVER,
  visa: CardTypes.VISA,
};

export function validateCreditCardNumber(digits: string, acceptedTypes: readonly CardTypes[]) {
  const { card, isValid } = readCardNumber(digits);
  const cardType = CARD_TYPES[card?.type ?? ''] ?? null;
  return {
    isValid: isValid && cardType !== null && acceptedTypes.includes(cardType),
    cardType,
    /** As the brand writes itself, also where the app can't take it. */
    niceCardType: card?.niceType,
  };
}

/** Typed as month and year, two digits each. A card holds to the end of its month. */
export function validateExpiry(expiry: string, now = new Date()): boolean {
  const { expiryMonth, expiryYear } = splitExpiry(expiry);
  const month = Number(expiryMonth);
  if (!/^\d{2}$/.test(expiryYear) || !(month >= 1 && month <= 12)) return false;
  return now < new Date(2000 + Number(expiryYear), month, 1);
}

const ADDRESS_FIELDS = {
  billingStreetAddress: '',
  billingApt: '',
  billingCity: '',
  billingState: '',
  billingZip: '',
};

/** The form after the guest has changed a field. Only that field's error changes with it. */
export function onCCFormChange(
  field: keyof PaymentValues,
  value: string,
  values: PaymentValues,
  errors: PaymentFormErrors,
  formatMessage: FormatMessage,
  acceptedTypes: readonly CardTypes[],
): { state: PaymentValues; formErrors: PaymentFormErrors } {
  if (field === 'cardNumber') {
    const cardNumber = sanitizeNumber(value);
    const { isValid, cardType, niceCardType } = validateCreditCardNumber(cardNumber, acceptedTypes);
    return {
      state: { ...values, cardNumber, cardType, isCardNumberValid: isValid },
      formErrors: {
        ...errors,
        cardNumber: isValid ? '' : errors.cardNumber,
        cardType:
          niceCardType && !cardType
            ? formatMessage({ id: 'unsupportedCardType' }, { cardType: niceCardType })
            : '',
      },
    };
  }
  if (field === 'billingAddressSameAsDelivery') {
    const isSame = !values.billingAddressSameAsDelivery;
    return {
      state: {
        ...values,
        ...(isSame ? undefined : ADDRESS_FIELDS),
        billingAddressSameAsDelivery: isSame,
      },
      formErrors: isSame ? { ...errors, billingZip: '' } : errors,
    };
  }
  if (typeof values[field] === 'boolean') {
    return { state: { ...values, [field]: !values[field] }, formErrors: errors };
  }
  const state = { ...values, [field]: field === 'billingZip' ? value.toUpperCase() : value };
  if (field === 'expiry') state.isExpiryValid = validateExpiry(value);
  return { state, formErrors: { ...errors, [field]: '' } };
}

function findZipError(zip: string, country: string | null, hasCountryField: boolean) {
  const isAmerican = country === 'USA';
  if (!zip.trim()) return isAmerican ? 'zipCodeRequiredError' : 'postalCodeRequiredError';
  const pattern = hasCountryField
    ? COUNTRY_BASED_ZIP_CODE_REGEX[country ?? '']
    : ALL_COUNTRIES_ZIP_CODE_REGEX;
  if (!country || !pattern || pattern.test(zip.toUpperCase())) return undefined;
  return isAmerican ? 'zipCodeInvalid' : 'postalCodeInvalid';
}

/**
 * The form as it stands when the guest sends it. Only fields that show are judged, each anew: what was
 * wrong with a field before doesn't count. One that takes no such card says so while it is typed.
 */
export function getCCFormErrors(
  values: PaymentValues,
  errors: PaymentFormErrors,
  formatMessage: FormatMessage,
  shown: PaymentFieldVariations = defaultPaymentFieldVariation,
  fallbackCountry: string | null = null,
): { hasErrors: boolean; formErrors: PaymentFormErrors } {
  const isEmpty = (field: Exclude<Field, 'giftCardNumber'>) => !(values[field] ?? '').trim();
  const found: Partial<Record<Field, MessageId | false | undefined>> = {
    cardNumber:
      shown.cardNumber &&
      ((isEmpty('cardNumber') && 'cardNumberIsRequired') ||
        (!values.isCardNumberValid && 'ccNumberIsNotValid')),
    cvv:
      shown.cvv &&
      ((isEmpty('cvv') && 'cvvIsRequired') ||
        (values.cvv.trim().length < 3 && 'cvvMustBeAtLeast3Digits')),
    expiry:
      shown.expiration &&
      ((isEmpty('expiry') && 'expirationDateIsRequired') ||
        (!values.isExpiryValid && 'creditCardExpired')),
    nameOnCard: shown.name && isEmpty('nameOnCard') && 'nameOnCardIsRequired',
    billingStreetAddress:
      shown.addressLine1 && isEmpty('billingStreetAddress') && 'addressRequiredError',
    billingCity: shown.city && isEmpty('billingCity') && 'cityRequiredError',
    billingState: shown.state && isEmpty('billingState') && 'stateIsARequiredField',
    billingZip:
      shown.zip &&
      findZipError(
        values.billingZip,
        shown.country ? values.billingCountry : fallbackCountry,
        shown.country,
      ),
  };
  const formErrors = { ...initialErrorState(), cardType: shown.cardNumber ? errors.cardType : '' };
  for (const field of FIELDS) {
    const id = found[field];
    if (id) formErrors[field] = formatMessage({ id } as { id: 'cardNumberIsRequired' });
  }
  return {
    hasErrors: countErrors(formErrors) > 0,
    formErrors: { ...formErrors, didAttemptSubmit: errors.didAttemptSubmit },
  };
}

/** Whatever was typed around them, there must be sixteen digits. */
export const isGiftCardNumberValid = (number: string): boolean => /^\d{16}$/.test(number);

/** One digit alone is no name of a state: a phone's autofill leaves it there. */
export const excludeNumeric = (text: string): string => (/^\d$/.test(text) ? '' : text.trim());
