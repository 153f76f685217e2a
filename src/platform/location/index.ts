import * as Location from 'expo-location';

export interface DevicePosition {
  latitude: number;
  longitude: number;
  accuracy: number | null;
}

/**
 * The system may offer to turn on its better positioning. The app reads the position whenever the
 * guest comes back to it, also from refusing: offered each time, it would never go away.
 */
let mayOfferSetting = true;

/** The device's location service: one reading when asked, nothing is watched. */
export const deviceLocation = {
  getPermission: async (): Promise<string> =>
    (await Location.getForegroundPermissionsAsync()).status,
  requestPermission: async (): Promise<string> =>
    (await Location.requestForegroundPermissionsAsync()).status,
  areServicesOn: (): Promise<boolean> => Location.hasServicesEnabledAsync(),
  async readPosition(): Promise<DevicePosition> {
    const mayShowUserSettingsDialog = mayOfferSetting;
    mayOfferSetting = false;
    const { coords } = await Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.Low,
      mayShowUserSettingsDialog,
    });
    return coords;
  },
};
