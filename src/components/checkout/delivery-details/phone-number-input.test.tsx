import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { IntlContext } from '@/state/intl';
import { OrderContext } from '@/state/order';

import { PhoneNumberInput } from './phone-number-input';

const OLD = '+13055550100';
const REQUIRED = 'Enter your phone number';

function show(orderPhoneNumber = OLD) {
  const [setOrderPhoneNumber, onCheck] = [jest.fn(), jest.fn()];
  const order = { orderPhoneNumber, setOrderPhoneNumber };
  render(
    <RuvProvider theme={theme}>
      <IntlContext value={{ region: 'US' } as ComponentProps<typeof IntlContext>['value']}>
        <OrderContext value={order as unknown as ComponentProps<typeof OrderContext>['value']}>
          <PhoneNumberInput onCheck={onCheck} />
        </OrderContext>
      </IntlContext>
    </RuvProvider>,
  );
  return { setOrderPhoneNumber, onCheck };
}

it.each([
  ['(305) 555-0123', '+13055550123', undefined],
  ['+1 305 555 0123', '+13055550123', undefined],
  ['305', undefined, 'Enter a valid phone number'],
  ['', undefined, REQUIRED],
])('takes %p for the order only when it can be called', async (text, number, error) => {
  const { setOrderPhoneNumber, onCheck } = show();
  fireEvent.changeText(screen.getByTestId('delivery-phone-number'), text);
  await waitFor(() => expect(onCheck).toHaveBeenLastCalledWith(!error));
  expect(setOrderPhoneNumber.mock.lastCall).toEqual(number && [number]);
  expect(screen.queryByText(/^Enter /)?.props.children).toBe(error);
});

it('asks at once for a number that the order lacks', async () => {
  const { onCheck } = show('');
  expect(await screen.findByText(REQUIRED)).toBeOnTheScreen();
  expect(onCheck).not.toHaveBeenCalled();
});
