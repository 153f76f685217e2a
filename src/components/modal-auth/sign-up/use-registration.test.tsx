import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { SIGN_IN_FAIL } from '@/state/auth/errors';
import { initialModalAuthState } from '@/state/auth/sheet';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { initialFormState } from './sign-up-values';
import { useRegistration } from './use-registration';

jest.mock('@/state/content/use-get-external-campaign-by-slug', () => ({
  useGetExternalCampaignBySlug: () => ({}),
}));

const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: ApolloLink.empty(),
});

it.each([true, false])(
  'says so when no code can be sent to a new account (signs in by itself: %s)',
  async (isAutoSignInOn) => {
    const email = 'kim@velkaro.example';
    const onFailure = jest.fn();
    const auth = {
      modalAuthState: initialModalAuthState,
      signIn: async () => false,
      signUp: async (_values: unknown, afterSignUp?: (account: { email: string }) => unknown) => {
        await afterSignUp?.({ email });
        return {};
      },
    };
    const { result } = renderHookInApp(() => useRegistration({ variation: {}, onFailure }), {
      auth,
      flags: { enableAutoSignInOnSignUp: isAutoSignInOn },
      providers: [
        ({ children }: { children: ReactNode }) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      ],
    });
    await act(() => result.current.register({ ...initialFormState(), email }));
    expect(onFailure).toHaveBeenCalledWith(expect.objectContaining({ code: SIGN_IN_FAIL }), email);
    expect(result.current.registeredEmail).toBe('');
  },
);
