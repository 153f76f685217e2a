import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of } from 'rxjs';

import { ProviderType } from '@/generated/graphql-gateway';
import { noop } from '@/utils/noop';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { initialModalAuthState, mergeModalAuthState, ModalAuthScreen } from './sheet';
import { useAccountAuthentication } from './use-account-authentication';

const email = 'kim@velkaro.example';
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(() => of({ data: { createOTPIfUserExists: { success: false } } })),
});

it('leads someone without an account to a sign-up of their own', async () => {
  let sheet = {
    ...initialModalAuthState,
    screen: ModalAuthScreen.SIGN_IN,
    providerType: ProviderType.GOOGLE,
  };
  const { result } = renderHookInApp(
    () =>
      useAccountAuthentication({
        setCurrentUser: async () => {},
        refreshCurrentUser: async () => {},
        openErrorDialog: noop,
        signOutSteps: [],
        setModalAuthState: (patch) => void (sheet = mergeModalAuthState(sheet, patch) as never),
        modalAuthIsOpen: true,
      }),
    {
      providers: [
        ({ children }: { children: ReactNode }) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      ],
    },
  );
  await act(() => result.current.signIn({ email }));
  expect(sheet).toMatchObject({
    screen: ModalAuthScreen.SIGN_UP,
    user: { email },
    providerType: undefined,
  });
});
