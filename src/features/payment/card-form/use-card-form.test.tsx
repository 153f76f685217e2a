import { act, fireEvent, screen } from '@testing-library/react-native';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { actions, store } from '@/state/global-state';

import { renderHookInApp, renderInApp } from '../../../../tools/jest/render-in-app';

import { CardNumberField, ExpiryField } from './fields';
import { useCardForm } from './use-card-form';

const auth = { user: { cognitoId: 'ann', details: { name: 'Ann' } } };

it('takes another zip code once the delivery has become a pickup', () => {
  const deliveryAddress = { addressLine1: '900 Brickell Ave', city: 'Miami', zip: '33131' };
  store.dispatch(actions.orderDetails.setOrderDetails({ deliveryAddress }));
  let isDelivery = true;
  const { result, changeApp } = renderHookInApp(() => useCardForm({ isDelivery }), { auth });
  const typeZip = () => act(() => result.current.onChange('billingZip', '90210'));
  typeZip();
  expect(result.current.values.billingZip).toBe('33131');
  isDelivery = false;
  changeApp({});
  typeZip();
  expect(result.current.values.billingZip).toBe('90210');
});

it('takes a whole number over a shorter one, and a whole year, filled in or typed', () => {
  function Fields() {
    const { values, errors, onChange } = useCardForm({ isDelivery: false });
    const form = { label: '', paymentValues: values, errors, onChange };
    return (
      <>
        <CardNumberField {...form} />
        <ExpiryField {...form} />
      </>
    );
  }
  renderInApp(
    <RuvProvider theme={theme}>
      <Fields />
    </RuvProvider>,
    { auth },
  );
  const field = (name: string) => screen.getByTestId(name);
  fireEvent.changeText(field('cardNumber'), '378282246310005');
  fireEvent.changeText(field('cardNumber'), '4242424242424242');
  expect(field('cardNumber').props.value).toBe('4242\u20004242\u20004242\u20004242');
  fireEvent.changeText(field('expiry'), '12/2031');
  expect(field('expiry').props.value).toBe('12/31');
  fireEvent.changeText(field('expiry'), '');
  for (const digit of '102032') {
    fireEvent.changeText(field('expiry'), `${field('expiry').props.value}${digit}`);
  }
  expect(field('expiry').props.value).toBe('10/32');
});
