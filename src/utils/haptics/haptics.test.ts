import { impactAsync, notificationAsync } from 'expo-haptics';

import { hapticImpact, hapticNotification, HapticsImpactStyle, HapticsNotificationType } from '.';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  impactAsync: jest.fn(() => Promise.reject(new Error('no engine'))),
  notificationAsync: jest.fn(() => Promise.reject(new Error('no engine'))),
}));

test('each feedback has its own pattern, and a phone without an engine stays still', async () => {
  hapticImpact({});
  hapticImpact({ style: HapticsImpactStyle.Heavy });
  hapticNotification({ type: HapticsNotificationType.WARNING });
  expect(jest.mocked(impactAsync).mock.calls).toEqual([['light'], ['heavy']]);
  expect(jest.mocked(notificationAsync).mock.calls).toEqual([['warning']]);
  await new Promise(setImmediate);
});
