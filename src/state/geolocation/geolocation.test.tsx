import { act, renderHook } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { deviceLocation, type DevicePosition } from '@/platform/location';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { CoordinateTypes, GeolocationProvider, useGeolocation } from '.';

jest.mock('@/platform/location', () => ({ deviceLocation: {} }));

const device = {
  permission: 'granted',
  answer: 'granted',
  areServicesOn: true,
  position: { latitude: 25.7, longitude: -80.1, accuracy: 50 } as DevicePosition,
};
const initial = { ...device };
const requestPermission = jest.fn(async () => (device.permission = device.answer));
const readPosition = jest.fn(async () => device.position);
Object.assign(deviceLocation, {
  getPermission: async () => device.permission,
  areServicesOn: async () => device.areServicesOn,
  requestPermission,
  readPosition,
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <GeolocationProvider>{children}</GeolocationProvider>
);
const pass = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));

async function open(changes: Partial<typeof device> = {}) {
  Object.assign(device, initial, changes);
  const { result } = renderHook(useGeolocation, { wrapper });
  await pass(0);
  return result;
}

const comeBack = () =>
  act(async () =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener('active')),
  );

beforeEach(() => {
  jest.useFakeTimers({ now: 5000 });
  jest.clearAllMocks();
});

test('with the permission there, any number of wishes within a second is one reading', async () => {
  const geolocation = await open();
  act(() => geolocation.current.loadCurrentPosition());
  await pass(900);
  act(() => geolocation.current.loadCurrentPosition());
  expect(readPosition).not.toHaveBeenCalled();
  await pass(100);
  expect(readPosition).toHaveBeenCalledTimes(1);
  const expected = {
    userCoordinates: { lat: 25.7, lng: -80.1, accuracy: 50 },
    lastUserCoordinateTimestamp: 6000,
    coordinatesType: CoordinateTypes.USER,
    loadingUserCoordinates: false,
  };
  expect(geolocation.current).toMatchObject(expected);

  act(() => geolocation.current.loadCurrentPosition());
  await pass(1000);
  expect(readPosition).toHaveBeenCalledTimes(2);
  expect(geolocation.current).toMatchObject(expected);
});

test('a reading that fails means denied, until the guest comes back; the old position stays', async () => {
  const logError = jest.spyOn(logger, 'error').mockImplementation();
  const geolocation = await open();
  await pass(1000);
  const { userCoordinates } = geolocation.current;

  device.areServicesOn = false;
  act(() => geolocation.current.loadCurrentPosition());
  for (let second = 0; second < 5; second += 1) await pass(1000);
  expect(geolocation.current).toMatchObject({ isPermissionDenied: true, userCoordinates });
  expect(logError).toHaveBeenCalledTimes(2);

  device.areServicesOn = true;
  await comeBack();
  expect(geolocation.current.isPermissionGranted).toBe(true);
  readPosition.mockClear();
  await pass(1000);
  expect(readPosition).toHaveBeenCalledTimes(1);
});

test('nobody hears of the permission before the phone has begun to look for the guest', async () => {
  Object.assign(device, initial);
  const heard = jest.fn();
  const useHear = () => {
    const { isPermissionGranted, loadingUserCoordinates } = useGeolocation();
    useEffect(() => {
      if (isPermissionGranted) heard(loadingUserCoordinates);
    });
  };
  renderHook(useHear, { wrapper });
  await pass(0);
  expect(heard.mock.calls[0]).toEqual([true]);
});

test.each([
  ['denied', true, 'isPermissionPrompt'],
  ['denied', false, 'isPermissionDenied'],
  ['undetermined', null, 'isPermissionPrompt'],
] as const)(
  'a device that says %s, with a stored %s, gives %s',
  async (permission, stored, state) => {
    WebLocalStorage.setItem(StorageKeys.LOCATION_CAN_ASK_AGAIN, stored);
    const geolocation = await open({ permission });
    expect(geolocation.current[state]).toBe(true);
    expect(requestPermission).not.toHaveBeenCalled();
  },
);

test.each([
  ['granted', 'isPermissionGranted'],
  ['denied', 'isPermissionDenied'],
] as const)('a guest who is asked and says %s', async (answer, state) => {
  const geolocation = await open({ permission: 'undetermined', answer });
  act(() => geolocation.current.setPermissionChecking());
  expect(geolocation.current.isPermissionChecking).toBe(true);
  await pass(0);
  expect(geolocation.current[state]).toBe(true);
  expect(WebLocalStorage.getItem(StorageKeys.LOCATION_CAN_ASK_AGAIN)).toBe(answer === 'granted');
});

test('an address that the guest picks goes before the position, a searched area before both', async () => {
  global.fetch = jest.fn(async (address: string) => ({
    ok: true,
    json: async () =>
      address.includes('place_id=a%26key%3Db')
        ? { status: 'OK', results: [{ geometry: { location: { lat: 1, lng: 2 } } }] }
        : { status: 'INVALID_REQUEST' },
  })) as never;
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  const geolocation = await open();
  await pass(1000);
  const pick = (address: string, placeId: string) =>
    act(() => geolocation.current.updateManualCoordinates(address, placeId));

  expect(await pick('Main St', 'unknown')).toBeNull();
  expect(warn).toHaveBeenCalledWith('No details found for selected place with placeId unknown');
  expect(await pick('Main St', 'a&key=b')).toEqual({ lat: 1, lng: 2 });
  expect(geolocation.current.activeCoordinates).toEqual({ lat: 1, lng: 2 });
  act(() => geolocation.current.setSearchThisAreaCoordinates({ lat: 3, lng: 4 }));
  expect(geolocation.current.activeCoordinates).toEqual({ lat: 3, lng: 4 });
  expect(geolocation.current.getCoordinatesByPriority()).toMatchObject({ lat: 25.7 });
  expect(geolocation.current.getCoordinatesByPriority(CoordinateTypes.MANUAL)).toMatchObject({
    lat: 1,
  });

  expect(await pick('', '')).toBeNull();
  expect(geolocation.current).toMatchObject({ manualAddress: '', manualCoordinates: null });
});

test('the search for a place that nobody answers ends', async () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  global.fetch = jest.fn(
    (_url: string, { signal }: RequestInit) =>
      new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  ) as never;
  const geolocation = await open();
  const found = geolocation.current.updateManualCoordinates('Main St', 'a');
  await pass(20_000);
  expect(await found).toBeNull();
});
