import { onAppStateChange } from '@/platform/app-state';

import { runAt } from './run-at';

jest.mock('@/platform/app-state', () => ({ onAppStateChange: jest.fn(() => jest.fn()) }));

it('does what came due while the phone slept when the guest comes back, and only once', () => {
  jest.useFakeTimers();
  const task = jest.fn();
  const start = Date.now();
  runAt(start + 3_600_000, task);
  const [comeBack] = jest.mocked(onAppStateChange).mock.lastCall!;

  jest.setSystemTime(start + 3_000_000);
  comeBack('active');
  jest.advanceTimersByTime(0);
  expect(task).not.toHaveBeenCalled();

  jest.setSystemTime(start + 4_000_000);
  comeBack('active');
  jest.advanceTimersByTime(0);
  expect(task).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(3_600_000);
  expect(task).toHaveBeenCalledTimes(1);
});
