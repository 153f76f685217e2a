/*
 * Follows the timer on a fake clock, which moves `Date.now()` along with the intervals.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePassiveTimer } from './use-passive-timer';

it('calls an answer slow after five seconds, counted from the first start', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => usePassiveTimer());
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  act(() => result.current.startCheckSlowResponse());
  pass(4000);
  act(() => result.current.startCheckSlowResponse());
  pass(750);
  // 4000 + 750: the second start changed nothing, or this would be 750.
  expect(result.current).toMatchObject({ isSlow: false, isRunning: true, elapsedMs: 4750 });
  pass(250);
  expect(result.current.isSlow).toBe(true);
  pass(100);
  act(() => result.current.stopCheckSlowResponse());
  // The last tick was at 5000; stopping reads the clock once more.
  expect(result.current).toMatchObject({ isSlow: false, isRunning: false, elapsedMs: 5100 });
});
