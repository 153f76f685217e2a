import { act, renderHook } from '@testing-library/react-native';

import { toaster } from '@/components/toaster';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import {
  FocusedBy,
  mapStoreResponse,
  StoreLocatorActionType,
} from '@/state/store-locator/stores-state';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { PendingActions } from './pending-actions';
import { useHighlightStore } from './use-highlight-store';
import { sortStoresByTab } from './use-store-lists';
import { useStoreLocatorHandlers } from './use-store-locator-handlers';

const { INITIAL_LOAD, MANUAL_SEARCH, USER_SELECTION } = StoreLocatorActionType;
const { NEARBY, FAVORITE, RECENT, DELIVERY } = OrderLocatorTab;
const [near, favorite, recent, unknown] = ['near', 'favorite', 'recent', 'unknown'].map((_id) =>
  mapStoreResponse(createTestStore({ _id })),
) as [ReturnType<typeof mapStoreResponse>, ...ReturnType<typeof mapStoreResponse>[]];
const place = { lat: 25.7, lng: -80.2 };

function setUp() {
  const actions = new PendingActions();
  const map = { mapIsReady: true, focus: jest.fn() };
  const onTabChange = jest.fn();
  const onScrollToRestaurant = jest.fn();
  const { result } = renderHook(() =>
    useHighlightStore({
      storesNearby: [near],
      storesFavs: [near, favorite!],
      storesRecent: [recent!],
      onTabChange,
      onScrollToRestaurant,
      onScrollToTop: jest.fn(),
      mapRef: { current: map },
      actions,
    }),
  );
  const highlight = (values: Parameters<typeof result.current.handleOnRestaurantHighLight>[0]) =>
    act(() => result.current.handleOnRestaurantHighLight(values));
  return { actions, map, onTabChange, onScrollToRestaurant, highlight, result };
}

it('opens the tab that holds the restaurant, unless the guest picked it in a list', () => {
  const { highlight, onTabChange, onScrollToRestaurant, result } = setUp();
  for (const restaurant of [near, favorite, recent, unknown, undefined]) highlight({ restaurant });
  expect(onTabChange.mock.calls).toEqual([[NEARBY], [FAVORITE], [RECENT], [NEARBY]]);

  const lists = { [NEARBY]: [near, recent!], [FAVORITE]: [], [RECENT]: [recent!], [DELIVERY]: [] };
  highlight({ restaurant: recent, focusedBy: FocusedBy.MAP });
  expect(sortStoresByTab(lists, result.current)[NEARBY]).toEqual([recent, near]);
  highlight({ restaurant: recent, focusedBy: FocusedBy.LIST });
  expect(sortStoresByTab(lists, result.current)[NEARBY]).toEqual([near, recent]);
  expect(onScrollToRestaurant.mock.calls).toEqual([['recent']]);
  expect(onTabChange).toHaveBeenCalledTimes(5);
});

it('moves the map for one reason at a time, the most important first', () => {
  const { actions, highlight, map } = setUp();
  actions.start(USER_SELECTION);
  actions.start(INITIAL_LOAD);
  for (let time = 0; time < 3; time += 1) highlight({ restaurant: near, coords: place });
  expect(map.focus.mock.calls).toEqual([
    [{ focusReason: 'isInitial', coordinates: place }],
    [{ focusReason: 'isUserSelection', coordinates: place, restaurant: near }],
  ]);
});

it('looks around an address or a part of the map, and around the guest only with their leave', async () => {
  const geolocation = {
    isPermissionGranted: false,
    userCoordinates: null,
    loadCurrentPositionAsync: jest.fn(async () => place),
    resetCoordinatesManual: jest.fn(),
    setManualAddress: jest.fn(),
    setSearchThisAreaCoordinates: jest.fn(),
    updateManualCoordinates: jest.fn(async () => place),
  };
  const actions = new PendingActions();
  const highlightStore = jest.fn();
  const search = jest.fn(async () => [near]);
  const { result, changeApp } = renderHookInApp(
    () =>
      useStoreLocatorHandlers({
        actions,
        mapRef: { current: null },
        cachedStoresNearby: [],
        highlightStore,
        fetchAndSortNearbyRestaurantsAsync: search,
      }),
    { geolocation, store: {} },
  );
  await result.current.handleAddressSelected('1 Ocean Drive', 'place-1');
  expect(highlightStore).toHaveBeenCalledWith({ restaurant: near, coords: place });
  expect(actions.take()).toBe(MANUAL_SEARCH);
  expect(geolocation.setSearchThisAreaCoordinates).toHaveBeenLastCalledWith(null);

  const tell = jest.spyOn(toaster, 'negative').mockReturnValue();
  geolocation.updateManualCoordinates.mockResolvedValueOnce(null as never);
  await result.current.handleAddressSelected('Nowhere', '');
  expect(tell).toHaveBeenCalledWith('Oops! Address not recognized.');

  await result.current.handleResetManualSearch();
  expect(geolocation.resetCoordinatesManual).toHaveBeenCalledTimes(1);
  expect(search).toHaveBeenCalledTimes(1);
  changeApp({ geolocation: { ...geolocation, isPermissionGranted: true } });
  await result.current.handleResetManualSearch();
  expect(geolocation.setSearchThisAreaCoordinates).toHaveBeenCalledTimes(2);
  expect(search).toHaveBeenCalledTimes(2);
});
