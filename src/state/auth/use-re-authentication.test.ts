import { act } from '@testing-library/react-native';

import { noop } from '@/utils/noop';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useReAuthentication } from './use-re-authentication';

it('a guest who leaves the page while they are signed out is not expected back', async () => {
  const setModalAuthState = jest.fn();
  const signOut = jest.fn();
  const { result } = renderHookInApp(() =>
    useReAuthentication({
      isAuthenticated: true,
      signOut,
      signOutSteps: [],
      setModalAuthState,
      closeModalAuth: noop,
    }),
  );
  void result.current.reAuthenticate('ann@velkaro.example');
  await act(() => setModalAuthState.mock.lastCall[0].onPreSignIn());
  const { isComingBack } = signOut.mock.lastCall[1];
  expect(isComingBack()).toBe(true);
  act(() => result.current.endReAuthentication());
  expect(isComingBack()).toBe(false);
});
