import { act, screen, waitFor } from '@testing-library/react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';

import { getDeviceIdAsync } from '@/utils/device-id';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { Pypestream } from '.';
import { PYPESTREAM_MOUNTED } from './page';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<object>('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));
jest.mock('@/components/card-modal/header', () => ({ CardModalHeader: () => null }));
jest.mock('@/components/loaders/full-screen-loader', () => ({ Loader: 'Loader' }));
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const auth = {
  user: null,
  loading: true,
  setOriginLocation: () => {},
  setModalAuthState: () => {},
};

beforeEach(() => NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'ann'));

it('starts for the guest who comes back, and leaves nothing on the phone for the next', async () => {
  const { changeApp } = renderInApp(<Pypestream />, { auth });
  await act(async () => void (await getDeviceIdAsync()));
  changeApp({ auth: { ...auth, user: { cognitoId: 'ann' }, loading: false } });
  await waitFor(() => expect(WebView).toHaveBeenCalled());
  const [props] = jest.mocked(WebView).mock.calls[0]!;
  expect(props).toMatchObject({ incognito: true, domStorageEnabled: false });
  expect(props.injectedJavaScript).toContain('token: "ann"');
});

it('starts without the account when that does not come', async () => {
  jest.useFakeTimers();
  renderInApp(<Pypestream />, { auth: { ...auth, isAuthenticated: true } });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  const { onMessage } = jest.mocked(WebView).mock.lastCall![0];
  act(() => onMessage?.({ nativeEvent: { data: PYPESTREAM_MOUNTED } } as WebViewMessageEvent));
  expect(screen.UNSAFE_queryByType('Loader' as never)).toBeNull();
});
