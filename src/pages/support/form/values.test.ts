import { getCaseInfo, getInitialValues, validateSupportForm } from './values';

const idOf = ({ id }: { id: string }) => id;

it.each([
  ['guest@velkaro.example ', undefined],
  ['guest@velkaro', 'notValidEmailError'],
  ['', 'requiredField'],
])('reads "%s" as the address for the answer', (email, error) => {
  const values = { ...getInitialValues(null), email };
  expect(validateSupportForm(values, false, idOf as never).email).toBe(error);
  expect(getCaseInfo(values, {} as never).email).toBe(email.trim());
});
