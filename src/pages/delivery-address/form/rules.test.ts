import type { FormatMessage } from '@/state/intl/format-message';

import { DeliveryAddressFieldValidation, validateField } from './field-rules';
import { generateUniqueAlias } from './saved-address';

const idOf = (({ id }: { id: string }) => id) as FormatMessage;

test.each([
  [['Home', 'Work'], 'Other'],
  [['Other'], 'Other_01'],
  [['Other', 'Other_01'], 'Other_02'],
  [['Other_01'], 'Other_02'],
  [['other 01'], 'Other_01'],
])('beside %j the next label is %s', (aliases, expected) => {
  expect(generateUniqueAlias(aliases)).toBe(expected);
});

const { Phone, Instructions, Unit } = DeliveryAddressFieldValidation;
const digits = (count: number) => '1'.repeat(count);
test.each([
  [Phone, digits(9), 'invalidPhoneNumberFormat'],
  [Phone, digits(15), ''],
  [Phone, `+${digits(14)}`, ''],
  [Phone, `+${digits(15)}`, 'invalidPhoneNumberFormat'],
  [Phone, `${digits(5)}+${digits(5)}`, 'invalidPhoneNumberFormat'],
  [Phone, '', 'phoneNumberRequired'],
  [Instructions, 'x'.repeat(200), ''],
  [Instructions, 'x'.repeat(201), 'instructionsTooLong'],
  [Instructions, 'Café', 'invalidInstructions'],
  [Unit, '#4-B/2', ''],
  [Unit, 'Apt. 4', 'Unit number contains invalid characters.'],
])('%s %j: %j', (field, text, expected) => {
  expect(validateField(field, text, idOf)).toBe(expected);
});
