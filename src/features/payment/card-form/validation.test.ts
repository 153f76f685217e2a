import type { FormatMessage } from '@/state/intl/format-message';
import {
  initialPaymentState,
  transformPaymentValues,
  type PaymentValues,
} from '@/state/payment/card-values';
import { CardTypes } from '@/state/payment/payment-kinds';

import {
  getCCFormErrors,
  initialErrorState,
  onCCFormChange,
  validateExpiry,
  type PaymentFormErrors,
} from './validation';

/** A text is its id, so that a case can name it. */
const formatMessage = (({ id }: { id: string }) => id) as unknown as FormatMessage;
const ALL = [CardTypes.VISA, CardTypes.AMEX, CardTypes.DISCOVER];
const NONE_SHOWN = {
  zip: false,
  cvv: false,
  cardNumber: false,
  addressLine1: false,
  addressLine2: false,
  city: false,
  country: false,
  name: false,
  expiration: false,
  state: false,
};
const SHOWN = {
  ...NONE_SHOWN,
  zip: true,
  name: true,
  expiration: true,
  cardNumber: true,
  cvv: true,
};

function type(entries: [keyof PaymentValues, string][], accepted = ALL) {
  return entries.reduce<{ state: PaymentValues; formErrors: PaymentFormErrors }>(
    ({ state, formErrors }, [field, value]) =>
      onCCFormChange(field, value, state, formErrors, formatMessage, accepted),
    { state: initialPaymentState(), formErrors: initialErrorState() },
  );
}

it.each([
  ['4242 4242 4242 4242', 'VISA', true, ''],
  ['4242 4242 4242 4241', 'VISA', false, ''],
  ['3714 496353 98431', 'AMEX', true, ''],
  ['6200 0000 0000 0005', 'DISCOVER', true, ''],
  ['5555 5555 5555 4444', 'MASTERCARD', false, ''],
  ['6304 0000 0000 0000', null, false, 'unsupportedCardType'],
])('reads the card number %s', (typed, cardType, isCardNumberValid, error) => {
  const { state, formErrors } = type([['cardNumber', typed]]);
  expect(state).toMatchObject({
    cardNumber: typed.replaceAll(' ', ''),
    cardType,
    isCardNumberValid,
  });
  expect(formErrors.cardType).toBe(error);
});

it.each([
  ['12/25', true],
  ['01/26', true],
  ['11/25', false],
  ['12/24', false],
  ['13/26', false],
  ['1', false],
  ['', false],
])('takes a card that runs out at %s: %s', (expiry, isValid) => {
  expect(validateExpiry(expiry, new Date(2025, 11, 31, 23))).toBe(isValid);
});

const FILLED: [keyof PaymentValues, string][] = [
  ['cardNumber', '4242424242424242'],
  ['expiry', '12/40'],
  ['cvv', '123'],
  ['nameOnCard', 'Ann'],
  ['billingZip', '33132'],
];

describe('a form that is sent', () => {
  it.each<[string, [keyof PaymentValues, string][], object, object]>([
    [
      'empty',
      [],
      SHOWN,
      {
        cardNumber: 'cardNumberIsRequired',
        cvv: 'cvvIsRequired',
        expiry: 'expirationDateIsRequired',
        nameOnCard: 'nameOnCardIsRequired',
        billingZip: 'zipCodeRequiredError',
      },
    ],
    ['filled', FILLED, SHOWN, {}],
    [
      'without the fields that are hidden',
      FILLED.slice(0, 2),
      { ...SHOWN, cvv: false, name: false, zip: false },
      {},
    ],
    [
      'with a short code and an old card',
      [...FILLED, ['cvv', '12'], ['expiry', '12/20']],
      SHOWN,
      { cvv: 'cvvMustBeAtLeast3Digits', expiry: 'creditCardExpired' },
    ],
    [
      'with a Canadian address',
      [...FILLED, ['billingCountry', 'CAN'], ['billingZip', 'k1a 0b1']],
      { ...SHOWN, country: true },
      {},
    ],
    [
      'with a code of the other country',
      [...FILLED, ['billingCountry', 'CAN']],
      { ...SHOWN, country: true },
      { billingZip: 'postalCodeInvalid' },
    ],
  ])('%s', (_name, entries, shown, expected) => {
    const { state, formErrors } = type(entries);
    const before = { ...formErrors, billingCity: 'left from before' };
    const result = getCCFormErrors(state, before, formatMessage, shown as typeof SHOWN, 'USA');
    expect(result.formErrors).toEqual({ ...initialErrorState(), ...expected });
    expect(result.hasErrors).toBe(Object.keys(expected).length > 0);
  });
});

it('gives the processor what shows, and nothing else', () => {
  const { state } = type([...FILLED, ['billingCity', 'Miami'], ['billingZip', 'K1A 0B1']]);
  const values = { paymentValues: state, paymentFieldVariations: SHOWN };
  expect(transformPaymentValues(values)).toMatchObject({
    billingAddress: { postalCode: 'K1A0B1', locality: null, country: null },
    expiryDate: { month: '12', year: '40' },
  });
});
