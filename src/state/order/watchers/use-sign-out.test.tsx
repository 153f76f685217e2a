import { act } from '@testing-library/react-native';

import { actions, store } from '@/state/global-state';
import { syncWithStorage } from '@/state/global-state/global-actions';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useSignOut } from './use-sign-out';

const line = {
  cartId: 'a',
  _id: 'a',
  name: 'Burger',
  type: 'Item' as const,
  quantity: 1,
  children: [],
};
/** As versions keep it that don't know whose it is. */
const ORDER = {
  deliveryAddress: { addressLine1: '900 Brickell Ave' },
  deliveryInstructions: 'Door code 1234',
  quoteId: '',
  orderPhoneNumber: '+13055550100',
};
const EMPTY = { deliveryAddress: {}, deliveryInstructions: '', orderPhoneNumber: '' };

/** The app starts, and nobody is signed in. */
function start(order: object, cart: object[] = [line]) {
  NativeAuthStorage.removeItem(StorageKeys.USER_AUTH_TOKEN);
  WebLocalStorage.setItems({ [StorageKeys.ORDER]: order, [StorageKeys.CART]: cart });
  store.dispatch(syncWithStorage());
  const selectServiceMode = jest.fn();
  const around = (isAuthenticated: boolean) => ({
    auth: { isAuthenticated, isReAuthenticating: false },
    payment: { clearPaymentDetails: noop },
    serviceMode: { isDelivery: true, selectServiceMode },
  });
  const { changeApp } = renderHookInApp(useSignOut, around(false));
  return {
    selectServiceMode,
    signIn: (guest: string) => {
      act(() => void NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, guest));
      changeApp(around(true));
    },
    endSession: () => {
      act(() => NativeAuthStorage.removeItem(StorageKeys.USER_AUTH_TOKEN));
      changeApp(around(false));
    },
  };
}

const readOrder = () => {
  const { ordering, orderDetails } = store.getState();
  return { ...orderDetails, lines: ordering.cart.cartEntries.length };
};

it.each([
  ['the guest whose order it is', { ...ORDER, guest: 'ann' }, 'ann', { ...ORDER, lines: 1 }],
  ['another guest', { ...ORDER, guest: 'ann' }, 'ben', { ...EMPTY, lines: 0 }],
  ['who has begun it without an account', ORDER, 'ben', { ...ORDER, lines: 1 }],
])('an order that waited for a sign-in, and %s signs in', (_who, order, guest, expected) => {
  const { signIn, endSession } = start(order);
  expect(readOrder()).toMatchObject({ ...ORDER, lines: 1 });
  signIn(guest);
  expect(readOrder()).toMatchObject({ ...expected, guest });

  endSession();
  expect(readOrder()).toMatchObject({ ...EMPTY, lines: 0, guest: null });
});

it('an emptied order takes its guest along: the next line is somebody else’s', () => {
  const { signIn, selectServiceMode } = start({ ...ORDER, guest: 'ann' });
  expect(selectServiceMode).not.toHaveBeenCalled();
  act(() => void store.dispatch(actions.ordering.resetCart()));
  expect(readOrder()).toMatchObject({ ...EMPTY, guest: null });
  // A delivery without an address could not be ordered.
  expect(selectServiceMode).toHaveBeenCalledWith(null);
  act(() => void store.dispatch(actions.ordering.addCartEntry({ ...line })));
  signIn('ben');
  expect(readOrder()).toMatchObject({ lines: 1, guest: 'ben' });
});
