import { act } from '@testing-library/react-native';

import { createTestStore } from '@/state/store/test-store';
import { mapStoreResponse, type StoreSummary } from '@/state/store-locator/stores-state';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { PendingActions } from './pending-actions';
import { useStoreLocatorHandlers } from './use-store-locator-handlers';
import { useStoreLocatorInit } from './use-store-locator-init';

const createFinder = () => ({
  mapRef: { current: { mapIsReady: true, focus: jest.fn() } },
  actions: new PendingActions(),
  activeStore: null,
  nearbyStore: null,
  onRestaurantHighlight: jest.fn(),
  onSearchAllStores: jest.fn(),
  onSearchNearbyAsync: jest.fn(),
  hasFailed: false,
  onSearchAgain: jest.fn(),
  restaurantFocused: null as StoreSummary | null,
});

it('searches once when the finder opens, and again for as long as a search has failed', () => {
  jest.useFakeTimers();
  const finder = createFinder();
  const geolocation = { isPermissionGranted: false, isLoadingPermission: false };
  const { changeApp } = renderHookInApp(() => useStoreLocatorInit(finder), { geolocation });
  const searchesAfter = (seconds: number, hasFailed: boolean) => {
    finder.hasFailed = hasFailed;
    changeApp({});
    act(() => void jest.advanceTimersByTime(seconds * 1000));
    return finder.onSearchAllStores.mock.calls.length;
  };
  expect(searchesAfter(60, false)).toBe(1);
  expect(searchesAfter(9, true)).toBe(1);
  expect(searchesAfter(1, true)).toBe(2);
  // The new search runs, and fails as well.
  expect(searchesAfter(5, false)).toBe(2);
  expect(searchesAfter(10, true)).toBe(3);
  expect(searchesAfter(60, false)).toBe(3);

  // A guest who looks at a restaurant is left there.
  finder.restaurantFocused = mapStoreResponse(createTestStore());
  expect(searchesAfter(10, true)).toBe(3);
  expect(finder.onSearchAgain).toHaveBeenCalledTimes(1);

  // So is one who has searched somewhere else.
  finder.restaurantFocused = null;
  changeApp({ geolocation: { ...geolocation, manualCoordinates: { lat: 40.7, lng: -74 } } });
  expect(searchesAfter(10, false)).toBe(3);
  expect(searchesAfter(10, true)).toBe(3);
  expect(finder.onSearchAgain).toHaveBeenCalledTimes(2);
});

it('stays where the guest has searched while the phone was looking for itself', async () => {
  const [phone, address] = [
    { lat: 25.7, lng: -80.2 },
    { lat: 40.7, lng: -74 },
  ];
  let find = (_position: typeof phone) => {};
  const geolocation = {
    isPermissionGranted: true,
    isLoadingPermission: false,
    userCoordinates: null,
    loadCurrentPositionAsync: () => new Promise<typeof phone>((resolve) => void (find = resolve)),
  };
  const finder = createFinder();
  const { changeApp } = renderHookInApp(() => useStoreLocatorInit(finder), { geolocation });
  const searched = { ...geolocation, manualCoordinates: address };
  changeApp({ geolocation: searched });
  await act(async () => find(phone));
  expect(finder.onSearchAllStores.mock.calls).toEqual([[address]]);
  expect(finder.mapRef.current.focus).not.toHaveBeenCalled();
  // The next restaurant that the guest picks moves the map to itself.
  expect(finder.actions.take()).toBeUndefined();

  // A phone that can't find itself any more counts as one that may not look.
  changeApp({ geolocation: { ...searched, isPermissionGranted: false } });
  await act(async () => {});
  expect(finder.onRestaurantHighlight).not.toHaveBeenCalled();

  // Who has pressed for the way back to themselves may search before the phone answers, too.
  const search = jest.fn();
  const options = {
    ...finder,
    cachedStoresNearby: [],
    highlightStore: jest.fn(),
    fetchAndSortNearbyRestaurantsAsync: search,
  };
  const around = {
    ...geolocation,
    resetCoordinatesManual: jest.fn(),
    setSearchThisAreaCoordinates: jest.fn(),
  };
  const handlers = renderHookInApp(() => useStoreLocatorHandlers(options), { geolocation: around });
  act(() => void handlers.result.current.handleResetUserCoords());
  handlers.changeApp({ geolocation: { ...around, manualCoordinates: address } });
  await act(async () => find(phone));
  expect(search).not.toHaveBeenCalled();
});
