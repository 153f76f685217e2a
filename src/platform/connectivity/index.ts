import NetInfo, { NetInfoStateType, type NetInfoState } from '@react-native-community/netinfo';
import { Platform } from 'react-native';

/** What the device itself says of its connection; not whether anything answers at the other end. */
export interface DeviceConnection {
  isConnected: boolean;
  /** "wifi", "cellular", "none", … */
  type: string;
  details?: Record<string, unknown>;
}

export const UNKNOWN_CONNECTION_TYPE = 'unknown';

/** What Android says before it has looked, also when it is connected; a browser says so offline. */
const isNotKnownYet = (type: NetInfoStateType): boolean =>
  type === NetInfoStateType.unknown && Platform.OS === 'android';

const toConnection = ({ isConnected, type, details }: NetInfoState): DeviceConnection => ({
  // Not known yet is no reason to call the device offline.
  isConnected: isConnected !== false || isNotKnownYet(type),
  type,
  details: (details as Record<string, unknown> | null) ?? undefined,
});

/** Reports the connection now and whenever it changes. Reachability is the app's own check. */
export function watchDeviceConnection(
  listener: (connection: DeviceConnection) => void,
): () => void {
  NetInfo.configure({
    reachabilityShouldRun: () => false,
    shouldFetchWiFiSSID: false,
    useNativeReachability: false,
  });
  return NetInfo.addEventListener((state) => listener(toConnection(state)));
}

/** Reads the connection anew; listeners hear of a change. */
export function refreshDeviceConnection(): void {
  NetInfo.refresh().catch(() => undefined);
}
