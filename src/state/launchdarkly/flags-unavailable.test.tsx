import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { logger } from '@/utils/logger';

import { LaunchDarklyFlag, LDProvider, useFlag, useLDContext } from '.';
import { staticLDContextUserAttrs } from './static-flags';

jest.mock('@/platform/launchdarkly', () => ({
  FlagClient: class {
    close() {}
    configure = () => Promise.reject(new Error('No connection'));
  },
}));

test('without the flag service the defaults hold and choosing a restaurant goes on', async () => {
  const error = jest.spyOn(logger, 'error').mockImplementation(() => {});
  const { result } = renderHook(
    () => ({ offers: useFlag(LaunchDarklyFlag.ENABLE_OFFERS), ...useLDContext() }),
    { wrapper: ({ children }: { children: ReactNode }) => <LDProvider>{children}</LDProvider> },
  );
  await act(async () => {});
  expect(result.current).toMatchObject({
    offers: true,
    flagsLoadStatus: 'safe-defaults',
    areFlagsFullyLoaded: true,
  });
  expect(error).toHaveBeenCalledWith(
    expect.objectContaining({
      message: 'LaunchDarkly init failed',
      flagsLoadStatus: 'safe-defaults',
    }),
  );

  await act(async () => result.current.updateUserStore({ number: '1042' }));
  expect(staticLDContextUserAttrs.current).toMatchObject({ storeNumber: '1042' });
});
