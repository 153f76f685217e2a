import { readDeviceId } from '@/platform/app-info/device-id';

let deviceId = '';

/** The id of this device, in lower case; the empty text until `getDeviceIdAsync` was called. */
export const getDeviceId = (): string => deviceId;

export function getDeviceIdAsync(): Promise<string> {
  if (!deviceId) deviceId = readDeviceId().toLowerCase();
  return Promise.resolve(deviceId);
}
