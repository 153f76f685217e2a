import { fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import '@/ruv/themes/theme';

import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { FloatingViewCartFab } from './floating-view-cart-fab';

jest.mock('@/state/cart/use-number-of-items-in-cart');
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

const openSignInModal = jest.fn();
const logExposure = jest.fn();

function show({ isAuthenticated = false, units = 12, flags = {} } = {}) {
  jest.clearAllMocks();
  jest.mocked(useNumberOfItemsInCart).mockReturnValue(units);
  renderInApp(<FloatingViewCartFab />, {
    flags,
    auth: { isAuthenticated, openSignInModal },
    experiments: { logExposure, variant: () => false },
  });
}
const press = () => fireEvent.press(screen.getByTestId('floating-view-cart'));

test('a member gets to the cart, a guest by way of the sign-in', () => {
  show({ isAuthenticated: true });
  expect(screen.getByText('12')).toBeTruthy();
  press();
  expect(router.navigate).toHaveBeenCalledWith('/cart');
  expect(logExposure).not.toHaveBeenCalled();
  screen.unmount();

  show();
  press();
  expect(router.navigate).not.toHaveBeenCalled();
  expect(openSignInModal).toHaveBeenCalledWith({ navigateOnSuccessRoute: '/cart' });
  expect(logExposure).toHaveBeenCalledTimes(1);
  screen.unmount();

  show({ flags: { 'enable-move-signup-after-cart': true } });
  press();
  expect(router.navigate).toHaveBeenCalledWith('/cart');
});

test.each([{ units: 0 }, { flags: { 'enable-main-fab-button': false } }])(
  'there is no button with %p',
  (cause) => {
    show(cause);
    expect(screen.queryByTestId('floating-view-cart')).toBeNull();
  },
);
