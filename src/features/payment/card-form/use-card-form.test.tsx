import { act } from '@testing-library/react-native';

import { actions, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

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
