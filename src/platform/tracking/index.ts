import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export interface TrackingPermission {
  status: string;
  granted: boolean;
  canAskAgain: boolean;
}

/** Android has no prompt of its own: its answer is always that tracking is granted. */
export const trackingPermission = {
  get: (): Promise<TrackingPermission> => getTrackingPermissionsAsync(),
  request: (): Promise<TrackingPermission> => requestTrackingPermissionsAsync(),
};
