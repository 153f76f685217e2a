import { renderHook } from '@testing-library/react-native';

import { analytics } from '@/platform/amplitude';
import { FlagsLoadStatus, useFlag, useLDContext } from '@/state/launchdarkly';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage/constants';

import { useAmplitudeOptOut } from './tracking-choice';

jest.mock('@/platform/launchdarkly');
jest.mock('@/state/launchdarkly', () => ({
  ...jest.requireActual('@/state/launchdarkly'),
  useFlag: jest.fn(),
  useLDContext: jest.fn(),
}));

test.each([
  [FlagsLoadStatus.Loading, false, 0],
  [FlagsLoadStatus.SafeDefaults, false, 0],
  [FlagsLoadStatus.Network, true, 0],
  [FlagsLoadStatus.Network, false, 1],
])('flags %s, tracking optional %s: a refusal is undone %d times', (status, isOptional, times) => {
  const setOptOut = jest.spyOn(analytics, 'setOptOut').mockReset();
  NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'guest-1');
  jest.mocked(useLDContext).mockReturnValue({ flagsLoadStatus: status } as never);
  jest.mocked(useFlag).mockReturnValue(isOptional as never);
  renderHook(useAmplitudeOptOut);
  expect(setOptOut).toHaveBeenCalledTimes(times);
});
