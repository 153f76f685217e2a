import type { TrackingPermission } from './index';

const GRANTED: TrackingPermission = { status: 'granted', granted: true, canAskAgain: true };

/** As on Android, there is no prompt. */
export const trackingPermission = {
  get: (): Promise<TrackingPermission> => Promise.resolve(GRANTED),
  request: (): Promise<TrackingPermission> => Promise.resolve(GRANTED),
};
