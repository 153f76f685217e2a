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

it('waits for the session when a link opens it', () => {
  const { changeApp } = renderInApp(<DetailsModal />, {
    auth: { isAuthenticated: false, isSessionLoading: true },
  });
  expect(screen.queryByText('Reload')).toBeNull();
  changeApp({ auth: { isAuthenticated: false, isSessionLoading: false } });
  expect(screen.getByText('Reload')).toBeVisible();
});
