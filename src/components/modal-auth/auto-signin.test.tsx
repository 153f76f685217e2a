import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Subject } from 'rxjs';

import { LocationProvider, useLocationContext } from '@/state/auth/location';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { AutoSignin } from './auto-signin';

const email = 'kim@velkaro.example';
const answer = new Subject<ApolloLink.Result>();
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(() => answer),
});

const fillIn = jest.fn();
function SignInForm({ children }: { children: ReactNode }) {
  fillIn(useLocationContext().signUpEmail);
  return children;
}

function open() {
  const validateLogin = () => Promise.reject(new Error('Refused'));
  const signIn = jest.fn(async () => true);
  const openSignInModal = jest.fn();
  const calls = { stopPolling: jest.fn(), onFailure: jest.fn() };
  const show = (signUpJwt: string, signUpComplete = false) => (
    <AutoSignin
      {...calls}
      email={email}
      {...{ signUpJwt, signUpCompleteData: { signUpComplete } }}
    />
  );
  const { rerender, unmount } = renderInApp(show('first'), {
    auth: { isAuthenticated: false, signIn, openSignInModal, validateLogin },
    providers: [
      LocationProvider,
      SignInForm,
      ({ children }: { children: ReactNode }) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    ],
  });
  return {
    ...calls,
    signIn,
    openSignInModal,
    unmount,
    show: (...props: Parameters<typeof show>) => rerender(show(...props)),
  };
}

beforeEach(() => jest.useFakeTimers());
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

it('sends a code when the new account isn’t ready in time, also after a second sign-up', async () => {
  const { signIn, openSignInModal, stopPolling, onFailure, show } = open();
  await wait(29);
  expect(signIn).not.toHaveBeenCalled();
  await wait(1);
  expect(signIn).toHaveBeenCalledWith({ email });
  expect(stopPolling).toHaveBeenCalledTimes(1);
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(openSignInModal).not.toHaveBeenCalled();

  // The gateway doesn't know the account yet.
  signIn.mockResolvedValue(false);
  show('');
  show('second');
  await wait(30);
  expect(signIn).toHaveBeenCalledTimes(2);
  const errorMessage = expect.stringContaining('Your account has been created');
  expect(openSignInModal).toHaveBeenCalledWith({ errorMessage });
});

it.each([
  ['one code to a guest who waits', false, 1],
  ['none to a guest who has left the form', true, 0],
])('sends %s when the gateway refuses the token', async (_, hasLeft, codes) => {
  const { signIn, unmount, show } = open();
  show('first', true);
  await wait(30);
  expect(signIn).not.toHaveBeenCalled();
  if (hasLeft) unmount();
  await act(async () => answer.next({ errors: [{ message: 'Refused' }] }));
  await wait(30);
  expect(signIn).toHaveBeenCalledTimes(codes);
});

it('has the address ready for the sign-in when the new account’s token leads nowhere', async () => {
  const { onFailure, show } = open();
  show('first', true);
  await act(async () => answer.next({ data: { signInJWT: true } }));
  await wait(0);
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(fillIn).toHaveBeenLastCalledWith(email);
});
