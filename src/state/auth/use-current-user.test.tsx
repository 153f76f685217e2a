import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of, throwError } from 'rxjs';

import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useCurrentUser } from './use-current-user';

const mockSession = { getAccessToken: () => ({ payload: { username: 'ann' } }) };
const mockIdentity = { isDown: false };
jest.mock('@/remote/auth/cognito/session', () => ({
  checkForUnexpectedSignOut: async () => null,
  getCurrentSession: async () => (mockIdentity.isDown ? null : mockSession),
  storeUserName: () => undefined,
}));

const me = {
  __typename: 'User',
  cognitoId: 'ann',
  kxLegacyCognitoId: null,
  loyaltyId: null,
  details: null,
};
const gateway = { isDown: false };
const toaster = { positive: noop, negative: jest.fn() };
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(() =>
    gateway.isDown
      ? throwError(() => new Error('500'))
      : of({ data: { me, updateMe: null, removeDeliveryAddress: null } }),
  ),
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const start = (isNetworkConnected: boolean) =>
  renderHookInApp(
    () =>
      useCurrentUser({
        toaster,
        signInSteps: [],
        onSessionOver: noop,
      }),
    {
      network: { isNetworkConnected },
      providers: [
        ({ children }: { children: ReactNode }) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      ],
    },
  );

beforeEach(async () => {
  jest.useFakeTimers();
  NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'ann');
  Object.assign(gateway, { isDown: false });
  Object.assign(mockIdentity, { isDown: false });
  await client.clearStore();
});

it('asks again for the guest’s record, says when it can’t be had, and notices when it can', async () => {
  gateway.isDown = true;
  const { result } = start(true);
  await pass(100);
  expect(result.current).toMatchObject({ isAuthenticated: true, user: null, userLoading: true });
  await pass(1000);
  await pass(5000);
  expect(result.current).toMatchObject({ user: null, userLoading: false });

  act(() => result.current.askForUserAgain());
  expect(result.current.userLoading).toBe(true);
  await pass(0);
  await pass(1000);
  await pass(5000);
  expect(result.current.userLoading).toBe(false);
  gateway.isDown = false;
  await pass(30_000);
  expect(result.current).toMatchObject({ user: { cognitoId: 'ann' }, userLoading: false });
});

it('knows a guest whose session could only be renewed once the network was back', async () => {
  mockIdentity.isDown = true;
  const { result, changeApp } = start(false);
  await pass(100);
  expect(result.current.isAuthenticated).toBe(false);
  mockIdentity.isDown = false;
  changeApp({ network: { isNetworkConnected: true } });
  await pass(100);
  expect(result.current).toMatchObject({ isAuthenticated: true, user: { cognitoId: 'ann' } });
});

it('calls no change done to which the gateway has answered nothing', async () => {
  const { result } = start(true);
  await pass(100);
  const { updateUserInfo, updateUserFavStores, removeDeliveryAddress } = result.current;
  const shouldThrow = { shouldThrowException: true };
  const address = { addressLine1: '1 Main St', city: 'Miami', phoneNumber: '' };
  let outcomes: PromiseSettledResult<void>[] = [];
  act(() => {
    void Promise.allSettled([
      updateUserInfo({ name: 'Ann' }, shouldThrow),
      removeDeliveryAddress(address, shouldThrow),
      updateUserFavStores([]),
    ]).then((settled) => (outcomes = settled));
  });
  await pass(100);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'fulfilled']);
  expect(toaster.negative).toHaveBeenCalledTimes(2);
});
