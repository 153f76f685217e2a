import { act, render, screen } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { CardModal } from '@/components/card-modal';
import '@/ruv/themes/theme';

import { modalToasterRef } from './hosts';
import { ToasterProvider } from './provider';
// Loaded with the first toast, which would wait for it here.
import './toast';

import { rootToaster, toaster } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test('a toast shows for its time, and one that waits outlives a clearing', async () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToasterProvider>{null}</ToasterProvider>
    </SafeAreaProvider>,
  );
  toaster.positive('Saved');
  await wait(199);
  expect(screen.queryByText('Saved')).toBeNull();
  act(() => toaster.hideAll());
  await wait(1);
  screen.getByText('Saved');
  await wait(3000);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('toasts go to the modal that is on top when their time has come', async () => {
  const shown: string[] = [];
  const host = (name: string) => ({ show: () => void shown.push(name), hideAll: jest.fn() });
  rootToaster.current = host('app');
  const closeLower = modalToasterRef(host('lower'));
  const closeUpper = modalToasterRef(host('upper'));

  toaster.positive('Saved');
  toaster.addToCartToast('Added');
  await wait(200);
  toaster.positive('Saved');
  closeUpper?.();
  await wait(200);
  toaster.positive('Saved');
  closeLower?.();
  await wait(200);
  rootToaster.current = null;
  toaster.positive('Nobody hears');
  await wait(200);
  expect(shown).toEqual(['upper', 'app', 'lower', 'app']);
});

test('a card beneath takes no toasts from the one on top, though it came later', async () => {
  jest.mocked(useIsFocused).mockReturnValueOnce(false);
  const show = jest.fn();
  const close = modalToasterRef({ show, hideAll: jest.fn() });
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <CardModal />
    </SafeAreaProvider>,
  );
  toaster.positive('Saved');
  await wait(200);
  expect(show).toHaveBeenCalledTimes(1);
  close?.();
});
