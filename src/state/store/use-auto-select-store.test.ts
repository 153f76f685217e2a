import { act } from '@testing-library/react-native';

import { ServiceMode } from '@/state/service-mode/modes';
import { useSearchAround } from '@/state/store-locator/use-search-around';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { createTestStore } from './test-store';
import { useAutoSelectStore } from './use-auto-select-store';

jest.mock('@/state/amplitude/log-event');
jest.mock('@/state/store-locator/use-search-around');
jest.mock('@/utils/environment', () => ({
  ...jest.requireActual('@/utils/environment'),
  getConfigValue: () => ({ validMobileOrderingEnvs: ['live'] }),
}));

const setStore = jest.fn();
const selectServiceMode = jest.fn();

async function findAt(time: string, hasDriveThru = true) {
  const localTime = `2026-07-08T${time}:00.000-04:00`;
  const nearest = createTestStore({ localTime, hasDriveThru });
  const searchAround = async () => [nearest];
  jest.mocked(useSearchAround).mockReturnValue({ searchAround, called: false });
  const app = renderHookInApp(useAutoSelectStore, {
    geolocation: { activeCoordinates: { lat: 25.77, lng: -80.19 }, isPermissionGranted: true },
    serviceMode: { selectServiceMode },
    store: { noStoreSelected: true, setStore },
  });
  await act(async () => {});
  return app;
}

it.each([
  ['12:00', 'is open', ServiceMode.TAKEOUT, true],
  ['22:30', 'is open', ServiceMode.DRIVE_THRU, true],
  ['22:30', 'opens again', ServiceMode.TAKEOUT, false],
])('chooses the nearest restaurant at %s for what %s: %s', async (time, _what, mode, hasLane) => {
  const { result } = await findAt(time, hasLane);
  act(() => result.current.confirmRestaurant(true));
  expect(setStore).toHaveBeenCalled();
  expect(selectServiceMode).toHaveBeenLastCalledWith(mode);
});

it('has none to choose once the guest has, also after that choice is forgotten', async () => {
  const { result, changeApp } = await findAt('12:00');
  expect(result.current.restaurantToConfirm).toBeDefined();
  changeApp({ store: { noStoreSelected: false, setStore } });
  jest.mocked(useSearchAround).mockReturnValue({ searchAround: jest.fn(), called: true });
  changeApp({ store: { noStoreSelected: true, setStore } });
  expect(result.current.restaurantToConfirm).toBeUndefined();
});

it('looks around where the guest is now, not where the last visit was', async () => {
  const searchAround = jest.fn(async () => []);
  jest.mocked(useSearchAround).mockReturnValue({ searchAround, called: false });
  const [before, now] = [
    { lat: 25.77, lng: -80.19 },
    { lat: 25.9, lng: -80.2 },
  ];
  // At the first return the phone may not find itself, which counts as having no permission.
  const { changeApp } = renderHookInApp(useAutoSelectStore, {
    geolocation: { activeCoordinates: before, isPermissionGranted: false },
    serviceMode: {},
    store: { noStoreSelected: true },
  });
  const known = { isPermissionGranted: true, loadingUserCoordinates: false };
  changeApp({
    geolocation: { ...known, activeCoordinates: before, loadingUserCoordinates: true },
  });
  changeApp({ geolocation: { ...known, activeCoordinates: now } });
  await act(async () => {});
  expect(searchAround.mock.calls).toEqual([[now, expect.anything()]]);
});
