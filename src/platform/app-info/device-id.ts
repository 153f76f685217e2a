import { getAndroidId } from 'expo-application';

/** The id that Android gives this app on this device; empty when it gives none. */
export function readDeviceId(): string {
  return getAndroidId() ?? '';
}
