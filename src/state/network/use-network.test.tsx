import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';

import { IntlContext } from '@/state/intl';
import { appStateInfo } from '@/utils/network/app-state-info';
import * as connectionStatus from '@/utils/network/connection-status';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useNetwork } from './use-network';

const mockQuietTimeEnds: (() => void)[] = [];
jest.mock('@/utils/network/app-state-info', () => ({
  appStateInfo: { wasRecentlyBackgrounded: false },
  onQuietTimeEnd: (listener: () => void) => {
    mockQuietTimeEnds.push(listener);
    return () => undefined;
  },
}));

jest.mock('@/utils/network/connection-status', () => {
  const staticConnectionStatus = { current: { isConnected: true, isInternetReachable: true } };
  let tell = (_status: unknown) => undefined as void;
  return {
    staticConnectionStatus,
    UI_RESPONSE_TIME_TO_REACHABILITY_FAILED: 10_000,
    addNetworkStatusListener: (listener: typeof tell) => {
      tell = listener;
      return () => undefined;
    },
    report(status: object) {
      staticConnectionStatus.current = { ...staticConnectionStatus.current, ...status };
      tell(staticConnectionStatus.current);
    },
  };
});
const report = (status: object) =>
  act(() => (connectionStatus as unknown as { report: (status: object) => void }).report(status));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  appStateInfo.wasRecentlyBackgrounded = false;
  report({ isConnected: true, isInternetReachable: true });
});

it('calls the internet unreachable only when it stays so for ten seconds', () => {
  const { result } = renderHookInApp(useNetwork);
  report({ isInternetReachable: false });
  pass(9999);
  report({ isInternetReachable: true });
  pass(10_000);
  expect(result.current.isInternetReachable).toBe(true);

  report({ isInternetReachable: false });
  pass(10_000);
  expect(result.current.isInternetReachable).toBe(false);
  report({ isInternetReachable: true });
  expect(result.current.isInternetReachable).toBe(true);
});

it('says nothing of a phone that just woke up, unless it stays offline', () => {
  const { result } = renderHookInApp(useNetwork);
  appStateInfo.wasRecentlyBackgrounded = true;
  report({ isConnected: false });
  expect(result.current.isNetworkConnected).toBe(true);

  appStateInfo.wasRecentlyBackgrounded = false;
  act(() => mockQuietTimeEnds.forEach((end) => end()));
  expect(result.current.isNetworkConnected).toBe(false);
});

it('reads content of the guest’s region and the build’s environment', () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <IntlContext value={{ region: 'CA' } as ContextType<typeof IntlContext>}>
      {children}
    </IntlContext>
  );
  const { result } = renderHook(useNetwork, { wrapper });
  expect(result.current.sanityEndpoints.graphql).toMatch(/\/v1\/graphql\/dev_zu_ca\/default$/);
  expect(result.current.sanityEndpoints.groq).toMatch(/\/v1\/data\/query\/dev_zu_ca$/);
});
