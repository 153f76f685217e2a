import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { logger } from '@/utils/logger';

import { LaunchDarklyFlag, LDProvider, useFlag, useLDContext } from '.';
import { staticLDContextUserAttrs } from './static-flags';

const mockService = { isReachable: false };
jest.mock('@/platform/launchdarkly', () => ({
  FlagClient: class {
    close() {}
    configure = async () => {
      if (!mockService.isReachable) throw new Error('No connection');
    };
    allFlags = async () => ({ enableOffers: false });
    registerAllFlagsListener() {}
    unregisterAllFlagsListener() {}
  },
}));

test('without the flag service the defaults hold until it is reached', async () => {
  jest.useFakeTimers();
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

  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await pass(5000);
  expect(result.current.flagsLoadStatus).toBe('safe-defaults');
  mockService.isReachable = true;
  await pass(10_000);
  expect(result.current).toMatchObject({ offers: false, flagsLoadStatus: 'network' });
});
