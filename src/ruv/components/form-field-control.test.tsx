import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Form } from '@/utils/form';
import { createDeferred } from '@/utils/deferred';

import '../themes/theme';

import { FormCheckbox, FormFieldControl, FormInput, FormSubmitButton } from './form-field-control';

jest.mock('@/utils/logger/log-user-error-message', () => ({ useLogUserErrorMessage: jest.fn() }));

test('a form shows a mistake once its field was left, and can be sent once', async () => {
  const answer = createDeferred<void>();
  const onSubmit = jest.fn(() => answer.promise);
  render(
    <Form
      initialValues={{ email: '', isAdult: false }}
      validate={({ email, isAdult }) => ({
        email: email ? undefined : 'Enter an e-mail address',
        isAdult: isAdult ? undefined : 'Adults only',
      })}
      onSubmit={onSubmit}
    >
      <FormFieldControl name="email" label="E-mail" isDisabled={undefined}>
        <FormInput testID="email" />
      </FormFieldControl>
      <FormCheckbox name="isAdult">I am an adult</FormCheckbox>
      <FormSubmitButton testID="send">Send</FormSubmitButton>
    </Form>,
  );
  const email = screen.getByLabelText('E-mail');
  expect(screen.queryByText('Enter an e-mail address')).toBeNull();
  fireEvent(email, 'blur');
  screen.getByText('Enter an e-mail address');

  fireEvent.changeText(email, 'ann@velkaro.example');
  expect(screen.queryByText('Enter an e-mail address')).toBeNull();
  fireEvent.press(screen.getByTestId('send'));
  expect(onSubmit).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByTestId('send'));
  fireEvent.press(screen.getByTestId('send'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit).toHaveBeenCalledWith({ email: 'ann@velkaro.example', isAdult: true });
  expect(screen.getByTestId('email').props.editable).toBe(false);
  await act(async () => answer.resolve());
  expect(screen.getByTestId('email').props.editable).toBe(true);
});
