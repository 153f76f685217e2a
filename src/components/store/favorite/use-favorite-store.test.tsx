import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { toaster } from '@/components/toaster';
import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import type { FavoriteStoreInput } from '@/generated/graphql-gateway';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useFavoriteStore } from './use-favorite-store';

jest.mock('@/components/dialog/confirm-dialog', () => ({ ConfirmDialog: () => null }));
jest.mock('@/state/amplitude/identity');
jest.mock('@/state/amplitude/log-event');

const updateUserFavStores = jest.fn();
const openSignInModal = jest.fn();
const guestWith = (favoriteStores: FavoriteStoreInput[] | null) => ({
  auth: {
    isAuthenticated: favoriteStores !== null,
    user: favoriteStores && { details: { favoriteStores } },
    updateUserFavStores,
    openSignInModal,
  },
});

const a = { storeId: 'a', storeNumber: '1' };
const b = { storeId: 'b', storeNumber: '2' };

it.each([
  ['adds at the front', 'c', [{ storeId: 'c', storeNumber: '3' }, a, b], 'favorited'],
  ['removes', 'a', [b], 'unfavorited'],
])('%s', async (_name, storeId, sent, status) => {
  let finish = () => {};
  updateUserFavStores.mockReturnValue(new Promise<void>((resolve) => void (finish = resolve)));
  const { result } = renderHookInApp(
    () => useFavoriteStore(storeId, '3'),
    guestWith([a, { storeId: '', storeNumber: '9' }, b]),
  );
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

it('keeps both of two marks that are made before the first is saved', async () => {
  updateUserFavStores.mockReset().mockResolvedValue(undefined);
  const { result } = renderHookInApp(
    () => [useFavoriteStore('b', '2'), useFavoriteStore('c', '3')],
    guestWith([a]),
  );
  await act(() => Promise.all(result.current.map(({ toggleFavorite }) => toggleFavorite())));
  expect(updateUserFavStores).toHaveBeenLastCalledWith([{ storeId: 'c', storeNumber: '3' }, b, a]);
});

it("doesn't replace favourites that it doesn't know", async () => {
  updateUserFavStores.mockClear();
  const tell = jest.spyOn(toaster, 'negative').mockReturnValue();
  const { auth } = guestWith([a]);
  const { result } = renderHookInApp(() => useFavoriteStore('b', '2'), {
    auth: { ...auth, user: null },
  });
  await act(() => result.current.toggleFavorite());
  expect(tell).toHaveBeenCalledWith(expect.stringMatching(/try again/));
  expect(updateUserFavStores).not.toHaveBeenCalled();
});

it('asks a guest without an account to sign in first', async () => {
  updateUserFavStores.mockClear();
  const { result } = renderHookInApp(() => useFavoriteStore('a', '1'), guestWith(null));
  await act(() => result.current.toggleFavorite());
  const dialog = result.current.errorFavoriteStoreDialog as ReactElement<{
    onConfirm: () => void;
  }>;
  act(() => dialog.props.onConfirm());
  expect(openSignInModal).toHaveBeenCalled();
  expect(result.current.errorFavoriteStoreDialog).toBeUndefined();
  expect(updateUserFavStores).not.toHaveBeenCalled();
});
