import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { CartError } from './cart-error';

const mockFocus = { come: () => {} };
jest.mock('expo-router', () => ({
  ...jest.requireActual<object>('../../../tools/jest/expo-router'),
  useFocusEffect: (effect: () => void) => void (mockFocus.come = effect),
}));
jest.mock('@/components/modal', () => ({
  Modal: ({ children, footer }: Record<'children' | 'footer', ReactNode>) => (
    <>
      {children}
      {footer}
    </>
  ),
}));

it('makes room for the support pages until the guest is back', () => {
  renderInApp(
    <RuvProvider theme={theme}>
      <CartError />
    </RuvProvider>,
    { auth: {}, ui: { shouldConfirmStoreOnCheckout: () => {} } },
  );
  fireEvent.press(screen.getByText('Visit Support'));
  expect(router.navigate).toHaveBeenCalledWith('/support');
  expect(screen.queryByText('Start Over')).toBeNull();
  act(() => mockFocus.come());
  screen.getByText('Start Over');
});
