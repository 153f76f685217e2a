import type { FormatMessage } from '@/state/intl/format-message';

import { findPhoneError, getFormErrors } from './get-form-errors';
import { getInitialValues, toUserInfo } from './user-info-values';

const formatMessage = (({ id }) => id) as FormatMessage;
const known = { email: 'ann@velkaro.example', name: 'Ann' };
const valuesOf = (details: object) =>
  getInitialValues({ cognitoId: 'ann', details: { ...known, ...details } } as never);

test.each([
  ['nothing else', {}, {}],
  ['no date of birth in the old form', { dob: '0000-00-00' }, { dob: expect.any(String) }],
  ['a name like a code', { name: 'J.Doe' }, { name: 'notValidNameError' }],
  ['a long zip code', { isoCountryCode: 'USA', zipcode: '33126-0001' }, {}],
  ['half a zip code', { isoCountryCode: 'USA', zipcode: '331' }, { zipcode: 'zipCodeInvalid' }],
  ['a postal code in small letters', { isoCountryCode: 'CAN', zipcode: 'm5v 3l9' }, {}],
])('checks a profile with %s', (_, details, errors) => {
  const found = getFormErrors(valuesOf(details), {
    formatMessage,
    region: 'US',
    phoneError: undefined,
  });
  expect(JSON.parse(JSON.stringify(found))).toEqual(errors);
});

test('a profile is saved as the account keeps it, with the settings that it does not show', async () => {
  const values = valuesOf({ dob: '1990-2-3', defaultFdAccountId: 'card', autoReloadEnabled: true });
  expect(await toUserInfo({ ...values, phoneNumber: '(305) 555-0123' })).toMatchObject({
    dob: '1990-02-03',
    phoneNumber: '+13055550123',
    defaultCheckoutPaymentMethodId: 'card',
    autoReloadEnabled: true,
  });
  expect(await toUserInfo(values)).toMatchObject({ phoneNumber: null });

  const situation = { formatMessage, region: 'US' };
  expect(await findPhoneError('', situation)).toBeUndefined();
  expect(await findPhoneError('1', situation)).toBe('phoneNumberTooShortError');
});
