import { screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { DetailsModal } from '.';

jest.mock('@/components/card-modal', () => ({
  CardModal: ({ children }: PropsWithChildren) => children,
}));
jest.mock('@/state/support/use-order-details', () => ({
  useOrderDetails: () => ({ loading: false }),
}));

it('waits for the session when a link opens it, and asks for one', () => {
  const openSignInModal = jest.fn();
  const authOf = (isLoading: boolean) => ({
    auth: {
      isAuthenticated: false,
      isSessionLoading: isLoading,
      loading: isLoading,
      openSignInModal,
    },
  });
  const { changeApp } = renderInApp(<DetailsModal />, authOf(true));
  expect(screen.queryByText('Reload')).toBeNull();
  expect(openSignInModal).not.toHaveBeenCalled();
  changeApp(authOf(false));
  expect(screen.getByText('Reload')).toBeVisible();
  expect(openSignInModal).toHaveBeenCalledTimes(1);
  changeApp({ auth: { ...authOf(false).auth, modalAuthIsOpen: true } });
  expect(screen.queryByText('Reload')).toBeNull();
});
