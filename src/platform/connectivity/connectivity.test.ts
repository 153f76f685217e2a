import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';

import { watchDeviceConnection } from './index';

it('calls a phone offline when it is, not while it has yet to look', () => {
  const listener = jest.fn();
  watchDeviceConnection(listener);
  const report = jest.mocked(NetInfo.addEventListener).mock.calls[0]?.[0];
  const reportOf = (type: NetInfoStateType) => ({ type, isConnected: false, details: {} });
  report?.(reportOf(NetInfoStateType.unknown) as never);
  report?.(reportOf(NetInfoStateType.none) as never);
  expect(listener.mock.calls.map(([{ isConnected }]) => isConnected)).toEqual([true, false]);
});
