import { act } from '@testing-library/react-native';

import { createTestStore } from '@/state/store/test-store';
import { mapStoreResponse, type StoreSummary } from '@/state/store-locator/stores-state';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { PendingActions } from './pending-actions';
import { useStoreLocatorInit } from './use-store-locator-init';

it('searches once when the finder opens, and again for as long as a search has failed', () => {
  jest.useFakeTimers();
  const onSearchAllStores = jest.fn();
  const options = {
    mapRef: { current: { mapIsReady: true, focus: jest.fn() } },
    actions: new PendingActions(),
    activeStore: null,
    nearbyStore: null,
    onRestaurantHighlight: jest.fn(),
    onSearchAllStores,
    onSearchNearbyAsync: jest.fn(),
    hasFailed: false,
    onSearchAgain: jest.fn(),
    restaurantFocused: null as StoreSummary | null,
  };
  const { changeApp } = renderHookInApp(() => useStoreLocatorInit(options), {
    geolocation: { isPermissionGranted: false, isLoadingPermission: false, userCoordinates: null },
  });
  const searchesAfter = (seconds: number, hasFailed: boolean) => {
    options.hasFailed = hasFailed;
    changeApp({});
    act(() => void jest.advanceTimersByTime(seconds * 1000));
    return onSearchAllStores.mock.calls.length;
  };
  expect(searchesAfter(60, false)).toBe(1);
  expect(searchesAfter(9, true)).toBe(1);
  expect(searchesAfter(1, true)).toBe(2);
  // The new search runs, and fails as well.
  expect(searchesAfter(5, false)).toBe(2);
  expect(searchesAfter(10, true)).toBe(3);
  expect(searchesAfter(60, false)).toBe(3);

  // A guest who looks at a restaurant is left there.
  options.restaurantFocused = mapStoreResponse(createTestStore());
  expect(searchesAfter(10, true)).toBe(3);
  expect(options.onSearchAgain).toHaveBeenCalledTimes(1);
});
