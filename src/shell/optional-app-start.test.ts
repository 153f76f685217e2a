import { logger } from '@/utils/logger';

import { optionalAppStartPromise } from './optional-app-start';

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  jest.spyOn(logger, 'info').mockReturnValue(undefined);
  jest.spyOn(logger, 'error').mockReturnValue(undefined);
});

const messages = (level: 'info' | 'error') =>
  jest.mocked(logger[level]).mock.calls.map(([record]) => (record as { message: string }).message);

it('lets the app start after the limit, and still tells what came of a slow service', async () => {
  let finish = () => {};
  const init = new Promise<void>((resolve) => (finish = resolve));
  const started = jest.fn();
  void optionalAppStartPromise(init, 'Experiments').then(started);

  await jest.advanceTimersByTimeAsync(2999);
  expect(started).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(started).toHaveBeenCalled();

  finish();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(messages('info')).toEqual([
    'Experiments init timeout of 3000ms exceeded, app will start',
    'Experiments init completed successfully',
  ]);
});

it('tells once more of a service that never settles', async () => {
  void optionalAppStartPromise(new Promise(() => {}), 'LaunchDarkly');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(messages('info')[1]).toBe(
    "LaunchDarkly didn't init after 30000ms, app was already allowed to start. Failed maybe?",
  );
});

it('goes on at once without a service that fails', async () => {
  await optionalAppStartPromise(Promise.reject(new Error('No network')), 'Amplitude');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(messages('error')).toEqual(['Amplitude init failed']);
  expect(messages('info')).toEqual([]);
});
