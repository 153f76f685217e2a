import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of, throwError } from 'rxjs';

import { StorageKeys } from '@/utils/local-storage';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { noop } from '@/utils/noop';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useCurrentUser } from './use-current-user';

jest.mock('@/remote/auth/cognito/session', () => ({
  checkForUnexpectedSignOut: async () => null,
  getCurrentSession: async () => ({
    getAccessToken: () => ({ payload: { username: 'ann' } }),
  }),
  storeUserName: () => undefined,
}));

const me = {
  __typename: 'User',
  cognitoId: 'ann',
  kxLegacyCognitoId: null,
  loyaltyId: null,
  details: null,
};

it('asks again for the guest’s record when the gateway has failed once', async () => {
  jest.useFakeTimers();
  NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'ann');
  let requests = 0;
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(() => {
      requests += 1;
      return requests === 1 ? throwError(() => new Error('500')) : of({ data: { me } });
    }),
  });
  const surroundings = { toaster: { positive: noop, negative: noop }, signInSteps: [] };
  const { result } = renderHookInApp(() => useCurrentUser(surroundings), {
    network: { isNetworkConnected: true },
    providers: [
      ({ children }: { children: ReactNode }) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    ],
  });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(result.current).toMatchObject({ isAuthenticated: true, user: null, userLoading: true });

  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current).toMatchObject({ user: { cognitoId: 'ann' }, userLoading: false });
});
