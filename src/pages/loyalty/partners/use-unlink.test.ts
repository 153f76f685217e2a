import { act, renderHook } from '@testing-library/react-native';

import { onAppStateChange } from '@/platform/app-state';

import { useUnlink } from './use-unlink';

jest.mock('@/platform/app-state');
jest.mock('@/platform/open-url', () => ({ openUrl: async () => {} }));

const accountWith = (status: string) => ({
  data: { loyaltyUserV2: { partnerUserData: [{ partner: 'MARQUELL', status }] } },
});

test('only a received account ends the wait for the partner', async () => {
  jest.useFakeTimers();
  const stop = jest.fn();
  jest.mocked(onAppStateChange).mockReturnValue(stop);
  const refetch = jest.fn();
  const { result } = renderHook(() => useUnlink(refetch as never));
  act(() => result.current.unlink('https://p.example/unlink'));
  const comeBack = () => act(async () => jest.mocked(onAppStateChange).mock.lastCall![0]('active'));

  refetch.mockRejectedValueOnce(new Error('No network'));
  refetch.mockResolvedValueOnce(accountWith('ACTIVE'));
  await comeBack();
  expect(result.current.isUnlinking).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(refetch).toHaveBeenCalledTimes(2);
  expect(result.current.isUnlinking).toBe(false);
  expect(stop).not.toHaveBeenCalled();

  refetch.mockResolvedValueOnce(accountWith('ENDED'));
  await comeBack();
  expect(stop).toHaveBeenCalled();
  expect(result.current.isUnlinking).toBe(false);
  jest.useRealTimers();
});
