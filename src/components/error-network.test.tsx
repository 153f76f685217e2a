import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';

import { toaster } from '@/components/toaster';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { NetworkContext } from '@/state/network';

import { ErrorNetwork } from './error-network';

type Network = ContextType<typeof NetworkContext>;
const app = (network: Partial<Network>) => (
  <RuvProvider theme={theme}>
    <NetworkContext value={network as Network}>
      <ErrorNetwork />
    </NetworkContext>
  </RuvProvider>
);
const isShown = (testID: string) => screen.queryByTestId(testID) !== null;
const close = () => fireEvent.press(screen.getByText('Close'));

it('tells once that the connection is gone, until the guest closes it', () => {
  render(app({ isNetworkConnected: true, isInternetReachable: true }));
  expect(screen.toJSON()).toBeNull();
  screen.rerender(app({ isNetworkConnected: false }));
  screen.rerender(app({ isNetworkConnected: true }));
  expect(isShown('error-network-dialog')).toBe(true);
  close();
  screen.rerender(app({ isNetworkConnected: false, isInternetReachable: false }));
  expect(screen.toJSON()).toBeNull();
});

it('shows one after the other when both go at once', () => {
  render(app({ isNetworkConnected: false, isInternetReachable: false }));
  close();
  expect(isShown('error-network-dialog')).toBe(false);
  expect(isShown('error-bad-network-dialog')).toBe(true);
  close();
  expect(screen.toJSON()).toBeNull();
});

it('says each time that answers take long', () => {
  const toast = jest.spyOn(toaster, 'negative').mockReturnValue();
  render(app({ isSlow: false }));
  for (const isSlow of [true, true, false, true]) screen.rerender(app({ isSlow }));
  expect(toast).toHaveBeenCalledTimes(2);
});
