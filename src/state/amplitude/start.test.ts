import { AppState } from 'react-native';

import { analytics, type AnalyticsPlugin } from '@/platform/amplitude';
import { Header, headers } from '@/remote/graphql/headers';
import { logger } from '@/utils/logger';

import { initializeAmplitudePromise } from './start';

jest.mock('@/platform/amplitude', () => ({
  analytics: {
    init: jest.fn(() => ({ promise: Promise.reject(new Error('down')) })),
    getSessionId: () => 0,
    setSessionId: jest.fn(),
    setDeviceId: jest.fn(),
    add: ({ setup }: AnalyticsPlugin) => setup({ startSession: () => 77 } as never),
  },
}));

test('a service that fails to start still leaves the run with a session id of its own', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  jest.useFakeTimers({ now: 1_000_000 });
  await initializeAmplitudePromise;

  expect(analytics.init).toHaveBeenCalledWith(
    expect.stringMatching(/^\w{32}$/),
    undefined,
    expect.objectContaining({ appVersion: '8.0.0' }),
  );
  expect(analytics.setSessionId).toHaveBeenCalledWith(Number(headers[Header.SESSION_ID]));

  const tell = (state: 'active' | 'background') =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
  const leaveFor = (minutes: number) => {
    tell('background');
    jest.setSystemTime(Date.now() + minutes * 60_000);
    tell('active');
    return headers[Header.SESSION_ID];
  };
  const first = headers[Header.SESSION_ID];
  expect(leaveFor(4)).toBe(first);
  expect(leaveFor(6)).toBe('77');
});
