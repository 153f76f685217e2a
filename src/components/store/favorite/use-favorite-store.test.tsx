import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';

import { useFavoriteStore } from './use-favorite-store';

jest.mock('@/components/dialog/confirm-dialog', () => ({ ConfirmDialog: () => null }));
jest.mock('@/state/amplitude/identity');
jest.mock('@/state/amplitude/log-event');
jest.mock('@/state/auth', () => ({ useAuthContext: jest.fn() }));
jest.mock('@/state/intl/format-message', () => ({
  useFormatMessage: () => (message: { id: string }) => message.id,
}));

const updateUserFavStores = jest.fn();
const openSignInModal = jest.fn();
const signIn = (favoriteStores: unknown[] | null) =>
  jest.mocked(useAuthContext).mockReturnValue({
    isAuthenticated: favoriteStores !== null,
    user: favoriteStores && { details: { favoriteStores } },
    updateUserFavStores,
    openSignInModal,
  } as never);

const a = { storeId: 'a', storeNumber: '1' };
const b = { storeId: 'b', storeNumber: '2' };

it.each([
  ['adds at the front', 'c', [{ storeId: 'c', storeNumber: '3' }, a, b], 'favorited'],
  ['removes', 'a', [b], 'unfavorited'],
])('%s', async (_name, storeId, sent, status) => {
  signIn([a, { storeId: null, storeNumber: '9' }, b]);
  let finish = () => {};
  updateUserFavStores.mockReturnValue(new Promise<void>((resolve) => void (finish = resolve)));
  const { result } = renderHook(() => useFavoriteStore(storeId, '3'));
  expect(result.current.isFavorite).toBe(storeId === 'a');
  act(() => void result.current.toggleFavorite());
  expect(result.current.favStoreLoading).toBe(true);
  await act(async () => finish());
  expect(result.current.favStoreLoading).toBe(false);
  expect(updateUserFavStores).toHaveBeenCalledWith(sent);
  expect(updateAmplitudeUserAttributes).toHaveBeenCalledWith({
    favoriteStores: JSON.stringify(sent.map(({ storeNumber }) => storeNumber)),
  });
  expect(logTOVAREvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ attributes: { storeId, status } }),
    { skipLoggingToBraze: true },
  );
});

it('asks a guest without an account to sign in first', async () => {
  signIn(null);
  updateUserFavStores.mockClear();
  const { result } = renderHook(() => useFavoriteStore('a', '1'));
  await act(() => result.current.toggleFavorite());
  const dialog = result.current.errorFavoriteStoreDialog as ReactElement<{
    onConfirm: () => void;
  }>;
  act(() => dialog.props.onConfirm());
  expect(openSignInModal).toHaveBeenCalled();
  expect(result.current.errorFavoriteStoreDialog).toBeUndefined();
  expect(updateUserFavStores).not.toHaveBeenCalled();
});
