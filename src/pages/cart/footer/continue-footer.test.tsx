import { act } from '@testing-library/react-native';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { Payment } from './payment';

jest.mock('@/state/cart/operations/use-cart-operations', () => ({ useCartOperations: () => ({}) }));
jest.mock('@/state/cart/reprice', () => ({ useRepriceCartEntries: () => () => [] }));
jest.mock('@/state/order/payment-errors', () => ({
  useGetPaymentErrors: () => ({ getErrorMessages: () => [] }),
}));
jest.mock('../lines/offers/use-discount-to-show', () => ({ useDiscountToShow: () => undefined }));

it('has a delivery looked at again that a line leaves while the cart is open', () => {
  for (const id of ['burger', 'fries']) {
    store.dispatch(actions.ordering.addCartEntry({ ...lineOf(id), price: 400 }));
  }
  const alertOrderDeliveryMinimum = jest.fn();
  renderInApp(
    <RuvProvider theme={theme}>
      <Payment disabled={false} offerIsValid />
    </RuvProvider>,
    {
      auth: { isAuthenticated: true },
      experiments: { variant: () => false },
      money: { formatCurrencyForLocale: String },
      order: { alertOrderDeliveryMinimum, deliveryAddress: { addressLine1: '1 Ocean Drive' } },
      serviceMode: { isDelivery: true },
      store: {},
    },
  );
  expect(alertOrderDeliveryMinimum).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(actions.ordering.removeCartEntries(['fries'])));
  expect(alertOrderDeliveryMinimum).toHaveBeenCalledTimes(2);
});
