import type { DevicePosition } from './index';

async function getPermission(): Promise<string> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return state === 'prompt' ? 'undetermined' : state;
}

function readPosition(): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
      enableHighAccuracy: false,
      timeout: 5000,
    });
  });
}

/** A browser asks for the permission when a page first reads the position. */
export const deviceLocation = {
  getPermission,
  requestPermission: (): Promise<string> => readPosition().then(() => 'granted', getPermission),
  areServicesOn: (): Promise<boolean> => Promise.resolve('geolocation' in navigator),
  readPosition,
};
