import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert';
import { reloadApp } from '@/platform/app-reload';
import { deviceStorage } from '@/platform/device-storage';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { envPickerStorage } from '@/utils/environment';
import { StorageKeys } from '@/utils/local-storage';

import { EnvPicker } from './env-picker';

const PICK = StorageKeys.INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG;

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/app-reload', () => ({ reloadApp: jest.fn() }));
jest.mock('@/platform/secure-storage', () => ({
  secureStorage: { setItem: async () => {}, removeItem: async () => {} },
}));
jest.mock('@/platform/sync-storage', () => {
  const entries = new Map([
    ['TOVAR::INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG', '{"buildRegion":"US","env":"qa"}'],
  ]);
  return {
    createSyncStorage: () => ({
      getItem: (key: string) => entries.get(key) ?? null,
      setItem: (key: string, value: string) => entries.set(key, value),
      clear: () => entries.clear(),
    }),
  };
});
jest.mock('@/platform/app-info', () => {
  const actual = jest.requireActual('../../../tools/jest/app-info');
  return { ...actual, runningConfig: { ...actual.runningConfig, allowEnvPicker: true } };
});

const readPick = () => JSON.parse(envPickerStorage?.getItem(PICK) ?? 'null') as unknown;
const answer = (text: string) => {
  const { buttons } = jest.mocked(showAlert).mock.lastCall![0];
  act(() => buttons.find((button) => button.text === text)?.onPress?.());
};

beforeEach(async () => {
  jest.clearAllMocks();
  NativeAuthStorage.setItem('token', 'guest');
  await deviceStorage.setItem(StorageKeys.CART, '[]');
  render(<EnvPicker isDiagnosticsScreen />);
});

test('the current pick is kept, with all that the app knows', async () => {
  fireEvent.press(screen.getByText('Continue'));
  expect(showAlert).not.toHaveBeenCalled();
  expect(reloadApp).toHaveBeenCalledTimes(1);
  expect(readPick()).toEqual({ buildRegion: 'US', env: 'qa' });
  expect(NativeAuthStorage.getItem('token')).toBe('guest');
  expect(await deviceStorage.getAllKeys()).toContain(StorageKeys.CART);
});

test('another environment starts without the guest, once the tester agrees', async () => {
  fireEvent.press(screen.getByTestId('env-picker-prod'));
  fireEvent.press(screen.getByText('Continue'));
  expect(jest.mocked(showAlert).mock.lastCall![0].message).toContain('using "prod" "US"');
  answer('Cancel');
  expect(NativeAuthStorage.getItem('token')).toBe('guest');

  answer('OK');
  // Neither button does anything while the switch is under way.
  fireEvent.press(screen.getByLabelText('Continue'));
  fireEvent.press(screen.getByText('Reset & Restart'));
  await waitFor(() => expect(reloadApp).toHaveBeenCalledTimes(1));
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(readPick()).toEqual({ buildRegion: 'US', env: 'prod' });
  expect(NativeAuthStorage.getItem('token')).toBeNull();
  expect(await deviceStorage.getAllKeys()).toEqual([StorageKeys.STORAGE_VERSION]);
});

test('a reset forgets the pick, so that the next start asks for one', async () => {
  fireEvent.press(screen.getByText('Reset & Restart'));
  answer('OK');
  await waitFor(() => expect(reloadApp).toHaveBeenCalledTimes(1));
  expect(readPick()).toBeNull();
});
