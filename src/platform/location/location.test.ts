import { getCurrentPositionAsync } from 'expo-location';

import { deviceLocation } from './index';

jest.mock('expo-location', () => ({
  Accuracy: { Low: 2 },
  getCurrentPositionAsync: jest.fn(async () => ({
    coords: { latitude: 25.78, longitude: -80.19 },
  })),
}));

it('offers the better positioning once, not at every return to the app', async () => {
  await deviceLocation.readPosition();
  await deviceLocation.readPosition();
  expect(jest.mocked(getCurrentPositionAsync).mock.calls).toEqual([
    [{ accuracy: 2, mayShowUserSettingsDialog: true }],
    [{ accuracy: 2, mayShowUserSettingsDialog: false }],
  ]);
});
