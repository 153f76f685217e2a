import { fireEvent } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';

import '@/ruv/themes/theme';
import { lineOf } from '@/state/cart/test-lines';
import { useOpenCart } from '@/state/cart/use-open-cart';
import { actions, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { CTAButtons } from './call-to-action';

const HeaderCart = () => <Text onPress={useOpenCart()}>Cart</Text>;

it.each([
  ['is signed in', 'cart', { isAuthenticated: true }],
  ['is still looked up', 'cart', { isAuthenticated: false, isSessionLoading: true }],
  ['is signed out', 'sign-in', { isAuthenticated: false, isSessionLoading: false }],
])('the way to the order of a guest who %s leads to the %s', (_name, expected, session) => {
  store.dispatch(actions.ordering.resetCart());
  store.dispatch(actions.ordering.addCartEntry(lineOf('burger')));
  const opened: string[] = [];
  jest.mocked(router.navigate).mockImplementation((to) => void opened.push(String(to).slice(1)));
  const { getByText } = renderInApp(
    <>
      <CTAButtons />
      <HeaderCart />
    </>,
    {
      auth: { ...session, openSignInModal: () => void opened.push('sign-in') },
      experiments: { logExposure: () => undefined, variant: () => false },
      serviceMode: { serviceMode: ServiceMode.TAKEOUT },
      store: { noStoreSelected: false },
      ui: { setHasAccessibleMainContent: () => undefined },
    },
  );
  fireEvent.press(getByText(/Continue/));
  fireEvent.press(getByText('Cart'));
  expect(opened).toEqual([expected, expected]);
});
