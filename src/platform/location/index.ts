import * as Location from 'expo-location';

export interface DevicePosition {
  latitude: number;
  longitude: number;
  accuracy: number | null;
}

/** The device's location service: one reading when asked, nothing is watched. */
export const deviceLocation = {
  getPermission: async (): Promise<string> =>
    (await Location.getForegroundPermissionsAsync()).status,
  requestPermission: async (): Promise<string> =>
    (await Location.requestForegroundPermissionsAsync()).status,
  areServicesOn: (): Promise<boolean> => Location.hasServicesEnabledAsync(),
  readPosition: async (): Promise<DevicePosition> =>
    (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Low })).coords,
};
