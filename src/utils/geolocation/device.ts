import { deviceLocation } from '@/platform/location';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { startTrace } from '@/utils/performance/trace-lite';

export enum GeolocationPermissionStates {
  GRANTED = 'granted',
  DENIED = 'denied',
  /** Not decided: the app may ask. */
  PROMPT = 'prompt',
  /** A screen asked to find out and, if need be, to ask. */
  CHECKING = 'checking',
}

/** Why a position could not be read. */
export enum PermissionState {
  DENIED = 1,
  UNAVAILABLE,
  TIMEOUT,
}

export interface Coordinates {
  lat: number;
  lng: number;
  accuracy?: number;
}

export const getNativeLocationPermissions = (): Promise<string> => deviceLocation.getPermission();

function fromDeviceStatus(status: string): GeolocationPermissionStates {
  if (status === 'granted') return GeolocationPermissionStates.GRANTED;
  if (status === 'denied') return GeolocationPermissionStates.DENIED;
  return GeolocationPermissionStates.PROMPT;
}

/** What holds now, without asking the guest. */
export async function checkIfLocationPermissionIsPreapproved() {
  try {
    const state = fromDeviceStatus(await deviceLocation.getPermission());
    const canAskAgain = WebLocalStorage.getItem(StorageKeys.LOCATION_CAN_ASK_AGAIN);
    // Granted in our own prompt and lost since: the guest may be asked once more.
    const isLost = state === GeolocationPermissionStates.DENIED && canAskAgain === true;
    return isLost ? GeolocationPermissionStates.PROMPT : state;
  } catch {
    return GeolocationPermissionStates.PROMPT;
  }
}

export async function promptUserForLocationPermission() {
  const state = fromDeviceStatus(await deviceLocation.requestPermission());
  const isGranted = state === GeolocationPermissionStates.GRANTED;
  WebLocalStorage.setItem(StorageKeys.LOCATION_CAN_ASK_AGAIN, isGranted);
  return state;
}

export async function getUsersCurrentPosition(): Promise<Coordinates> {
  const trace = startTrace('get_user_position_with_accuracy_low');
  if (!(await deviceLocation.areServicesOn())) throw { code: PermissionState.DENIED };
  if ((await deviceLocation.getPermission()) !== 'granted') throw { code: PermissionState.DENIED };
  const { latitude, longitude, accuracy } = await deviceLocation.readPosition();
  void trace?.stop();
  return { lat: latitude, lng: longitude, ...(accuracy ? { accuracy } : undefined) };
}

export const isKnownPermissionState = (state: string): boolean =>
  state === GeolocationPermissionStates.GRANTED || state === GeolocationPermissionStates.DENIED;

/** Whatever kept the position back, the app goes on as without the permission. */
export const determinePermissionsFromGetCurrentPositionErrorCode = (_code?: number) =>
  GeolocationPermissionStates.DENIED;

export function isValidPosition(value: unknown): value is Coordinates {
  const { lat, lng } = (value ?? {}) as Partial<Coordinates>;
  return Number.isFinite(lat) && Number.isFinite(lng);
}

/** A phone has no map library to load. */
export const geolocationLibraryIsLoaded = (): boolean => true;
export const loadGeolocationLibrary = (_key?: string): Promise<void> => Promise.resolve();
