import { act } from '@testing-library/react-native';
import { useState } from 'react';

import { ProviderType } from '@/generated/graphql-gateway';
import { initialModalAuthState } from '@/state/auth/sheet';
import { noop } from '@/utils/noop';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useSocialSignIn } from './use-social-sign-in';

it('keeps the other ways in closed while a failed sign-in is tried again', async () => {
  let fail = (_error: Error) => {};
  const openForSocial = jest.fn();
  const { result } = renderHookInApp(
    () => {
      const [isBusy, setIsBusy] = useState(false);
      return useSocialSignIn({ isBusy, setIsBusy, openForSocial, openDifferentEmailDialog: noop });
    },
    {
      auth: {
        modalAuthState: initialModalAuthState,
        socialLogin: () => new Promise<void>((_resolve, reject) => (fail = reject)),
      },
    },
  );
  const google = () => result.current(ProviderType.GOOGLE);
  const running = { isLoading: true, isDisabled: true };

  act(() => google().onStart());
  await act(async () =>
    google().onSuccess({ name: 'Ann', email: 'ann@velkaro.example', token: 't' }),
  );
  expect(google()).toMatchObject(running);
  await act(async () => fail(new Error('No answer')));
  expect(google()).toMatchObject({ isLoading: false, isDisabled: false });
  await act(async () => openForSocial.mock.lastCall[0].retry());
  expect(google()).toMatchObject(running);
});
