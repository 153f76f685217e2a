import { MarkerTypes } from '@/components/map/marker-types';
import { CoordinateTypes } from '@/state/geolocation';
import { createTestStore } from '@/state/store/test-store';
import { mapStoreResponse, StoreLocatorAction } from '@/state/store-locator/stores-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { getPointsInFocus } from './use-map-focus';
import { getStoreMarkerType, useMarkerGenerator } from './use-marker-generator';

const storeAt = (_id: string, latitude: number, more: object = {}) =>
  mapStoreResponse(createTestStore({ _id, latitude, longitude: -80, ...more }));

it.each([
  // selected, focused, available, favourite
  ['yes yes yes yes', MarkerTypes.StoreOpenSelected],
  ['yes no yes yes', MarkerTypes.StoreFav],
  ['yes no yes no', MarkerTypes.StoreOpen],
  ['yes yes no yes', MarkerTypes.StoreFavNotAvailable],
  ['yes no no no', MarkerTypes.StoreNotAvailableSelected],
  ['no yes no yes', MarkerTypes.StoreNotAvailableSelected],
  ['no no no yes', MarkerTypes.StoreFavNotAvailable],
  ['no no no no', MarkerTypes.StoreNotAvailable],
])('a restaurant that is %s looks so: %s', (facts, type) => {
  const [isSelected, isFocused, isAvailable, isFavorite] = facts
    .split(' ')
    .map((fact) => fact === 'yes') as [boolean, boolean, boolean, boolean];
  expect(getStoreMarkerType({ isSelected, isFocused, isAvailable, isFavorite })).toBe(type);
});

it('marks what has a place, and the guest where the guest is or has searched', () => {
  const stores = [storeAt('a', 25), storeAt('', 26), storeAt('b', Number.NaN)];
  const guest = { lat: 1, lng: 2 };
  const searched = { lat: 3, lng: 4 };
  const markersOf = (geolocation: object) =>
    renderHookInApp(() => useMarkerGenerator({ stores, onPress: jest.fn() }), {
      geolocation: {
        userCoordinates: null,
        manualCoordinates: null,
        manualAddress: '',
        ...geolocation,
      },
    })
      .result.current()
      .map(({ id, location }) => [id, location]);
  const restaurant = ['a', { lat: 25, lng: -80 }];

  expect(markersOf({ isPermissionGranted: false })).toEqual([restaurant]);
  expect(markersOf({ isPermissionGranted: true, userCoordinates: guest })).toEqual([
    restaurant,
    ['user', guest],
  ]);
  expect(
    markersOf({ isPermissionGranted: false, manualCoordinates: searched, manualAddress: 'Here' }),
  ).toEqual([restaurant, ['user', searched]]);
});

describe('what the map shows', () => {
  const [chosen, closest, picked] = [
    storeAt('chosen', 10),
    storeAt('closest', 20),
    storeAt('p', 30),
  ];
  const places = {
    [CoordinateTypes.USER]: { lat: 1, lng: 1 },
    [CoordinateTypes.MANUAL]: { lat: 2, lng: 2 },
    [CoordinateTypes.SEARCH_THIS_AREA]: { lat: 3, lng: 3 },
  };
  const around = {
    activeStore: chosen,
    closestStore: closest,
    restaurantFocused: null,
    userCoordinates: places[CoordinateTypes.USER],
    getCoordinatesByPriority: (first = CoordinateTypes.USER) => places[first],
  };
  const { isInitial, isManualSearch, isSearching, isUserSelection } = StoreLocatorAction;

  it.each([
    ['at first', { focusReason: isInitial }, {}, [10, 1]],
    ['after an address', { focusReason: isManualSearch }, {}, [20, 2, 1]],
    ['after a search here', { focusReason: isSearching }, {}, [20, 3, 1]],
    ['after a pick', { focusReason: isUserSelection, restaurant: picked }, {}, [30, 1]],
    [
      'when nobody knows where the guest is',
      { focusReason: isInitial },
      { userCoordinates: null, getCoordinatesByPriority: () => null },
      [10],
    ],
  ])('%s', (_case, request, more, latitudes) => {
    const points = getPointsInFocus(request, { ...around, ...more });
    expect(points.map(({ lat }) => lat)).toEqual(latitudes);
  });
});
