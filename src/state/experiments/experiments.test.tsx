import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { analytics } from '@/platform/amplitude';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage/constants';

import {
  ExperimentsProvider,
  experimentsFetchPromise,
  RunningExperiments,
  useExperiments,
  useGetCartGestureEnabledExperiment,
} from '.';

const mockService = {
  variants: { 'cart-back-gesture': { key: 'control' } } as Record<string, object>,
  users: [] as string[],
};
global.fetch = jest.fn(async (address: string) => {
  mockService.users.push(new URL(address).searchParams.get('user_id') ?? 'a guest');
  return { ok: true, json: async () => mockService.variants };
}) as never;

const { DisableCartBackGesture, CheckoutV2 } = RunningExperiments;
const wrapper = ({ children }: { children: ReactNode }) => (
  <ExperimentsProvider>{children}</ExperimentsProvider>
);
const settle = () => act(async () => void (await new Promise(setImmediate)));

test('variants follow the guest, and each is recorded once when the guest meets it', async () => {
  const track = jest.spyOn(analytics, 'track').mockImplementation();
  const exposures = () =>
    track.mock.calls
      .filter(([name]) => name === '$exposure')
      .map(([, attributes]) => `${attributes!.flag_key}: ${attributes!.variant}`);

  const { result } = renderHook(
    () => ({ ...useExperiments(), hasGesture: useGetCartGestureEnabledExperiment(true) }),
    { wrapper },
  );
  expect(result.current.isLoading).toBe(true);
  await experimentsFetchPromise;
  await settle();
  expect(result.current).toMatchObject({ isLoading: false, hasGesture: true });
  expect(exposures()).toEqual([]);

  expect(result.current.variant(DisableCartBackGesture, 'treatment')).toBe(false);
  expect(result.current.variant(DisableCartBackGesture, 'control')).toBe(true);
  expect(result.current.variant(CheckoutV2, 'treatment')).toBe(false);
  expect(exposures()).toEqual(['cart-back-gesture: control']);

  mockService.variants = { 'cart-back-gesture': { key: 'treatment' } };
  act(() => void NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'guest-1'));
  await settle();
  expect(result.current.hasGesture).toBe(false);

  act(() => NativeAuthStorage.removeItem(StorageKeys.USER_AUTH_TOKEN));
  await settle();
  // What is on the screen stays until another guest's variants come.
  expect(result.current).toMatchObject({ isLoading: false, hasGesture: false });
  result.current.variant(DisableCartBackGesture, 'treatment');
  expect(exposures()).toEqual(['cart-back-gesture: control', 'cart-back-gesture: treatment']);
  expect(mockService.users).toEqual(['a guest', 'guest-1']);
});

test.each([
  ['fails', () => Promise.reject(new Error('down'))],
  ['answers nonsense', async () => ({ ok: true, json: async () => '<html>' })],
])('a service that %s leaves the variants of before', async (how, answer) => {
  const { result } = renderHook(useExperiments, { wrapper });
  const signIn = async (name: string) => {
    act(() => void NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, name));
    await settle();
  };
  await signIn('guest-2');
  jest.mocked(global.fetch).mockImplementationOnce(answer as never);
  await signIn(how);
  expect(result.current.isLoading).toBe(false);
  expect(result.current.getVariantValue(DisableCartBackGesture)).toEqual({ value: 'treatment' });
});
