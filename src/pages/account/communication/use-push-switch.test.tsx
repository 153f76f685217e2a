import { act } from '@testing-library/react-native';

import { notificationPermission } from '@/platform/notifications';
import { PushPermissionProvider } from '@/state/push-permission';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';
import { usePushSwitch } from './use-push-switch';

let mockReturnToApp = (_state: string) => {};
jest.mock('@/platform/app-state', () => ({
  onAppStateChange: (listener: typeof mockReturnToApp) => {
    mockReturnToApp = listener;
    return () => {};
  },
}));
jest.mock('@/platform/notifications', () => ({
  notificationPermission: { get: jest.fn(), request: jest.fn() },
}));

const GRANTED = { status: 'granted', granted: true, canAskAgain: true };
const REFUSED = { status: 'denied', granted: false, canAskAgain: true };
const BLOCKED = { ...REFUSED, canAskAgain: false };
const { get, request } = jest.mocked(notificationPermission);

async function openPage(isOn: boolean) {
  const save = jest.fn();
  const { result } = renderHookInApp(() => usePushSwitch({ isOn, show: jest.fn(), save }), {
    providers: [PushPermissionProvider],
  });
  await act(async () => {});
  return { toggle: (to: boolean) => act(async () => result.current.toggle(to)), save };
}

beforeEach(() => jest.resetAllMocks());

test.each([
  ['on', true, [[true]]],
  ['off', false, []],
])('coming back from the settings saves the choice only while it is %s', async (_, isOn, saved) => {
  get.mockResolvedValue(GRANTED);
  const { save } = await openPage(isOn);
  await act(async () => mockReturnToApp('active'));
  expect(save.mock.calls).toEqual(saved);
});

test.each([
  ['is saved once the device allows it', [REFUSED, GRANTED], [[true]]],
  ['is not saved while the device blocks it', [REFUSED, BLOCKED], []],
])('switching on %s', async (_, answers, saved) => {
  get.mockResolvedValue(REFUSED);
  answers.forEach((answer) => request.mockResolvedValueOnce(answer));
  const { toggle, save } = await openPage(false);
  await toggle(true);
  expect(request).toHaveBeenCalledTimes(2);
  expect(save.mock.calls).toEqual(saved);
});
