import { act, screen } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';

import '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { OrderConfirmationPage } from '.';

const mockQuery = jest.fn(async () => ({}));
jest.mock('@apollo/client/react', () => ({ useApolloClient: () => ({ query: mockQuery }) }));
jest.mock('@/platform/map', () => ({}));
jest.mock('@/platform/video', () => ({}));
jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => ({}) }));
jest.mock('@/components/card-modal', () => ({
  CardModal: ({ children }: PropsWithChildren) => children,
}));
const MockConfirmed = () => <Text>Your lunch</Text>;
jest.mock('./pickup-confirmed', () => ({ PickupConfirmed: () => <MockConfirmed /> }));

it('shows the order however long the sign-in took', async () => {
  jest.useFakeTimers();
  jest.mocked(useLocalSearchParams).mockReturnValue({ tovarOrderId: 'lunch' });
  const guest = { openSignInModal: () => {}, loading: false, modalAuthIsOpen: false };
  const { changeApp } = renderInApp(<OrderConfirmationPage />, {
    auth: { ...guest, isAuthenticated: false },
    flags: { 'enable-loyalty-fe': false },
  });
  changeApp({ auth: { ...guest, isAuthenticated: false, modalAuthIsOpen: true } });
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  const order = { tovarOrderId: 'lunch', status: 'INSERT_SUCCESSFUL', cart: {} };
  mockQuery.mockResolvedValue({ data: { order } });
  changeApp({ auth: { ...guest, isAuthenticated: true } });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Your lunch')).toBeVisible();
});
