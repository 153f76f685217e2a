import { waitFor } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { Pypestream } from '.';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<object>('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));
jest.mock('@/components/card-modal/header', () => ({ CardModalHeader: () => null }));
jest.mock('@/components/loaders/full-screen-loader', () => ({ Loader: () => null }));
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

it('leaves nothing of the chat on the phone for its next guest', async () => {
  renderInApp(<Pypestream />, {
    auth: { user: null, setOriginLocation: () => {}, setModalAuthState: () => {} },
  });
  await waitFor(() => expect(WebView).toHaveBeenCalled());
  const [props] = jest.mocked(WebView).mock.calls[0]!;
  expect(props).toMatchObject({ incognito: true, domStorageEnabled: false });
});
