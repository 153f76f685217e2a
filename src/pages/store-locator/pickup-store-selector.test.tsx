import { act } from '@testing-library/react-native';

import { searchNearbyError, searchNearbySuccess } from '@/state/store-locator/stores-state';
import type { useSearchRestaurants } from '@/state/store-locator/use-search-restaurants';
import type { Store } from '@/state/store/record';
import { createTestStore } from '@/state/store/test-store';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { PickupStoreSelector } from './pickup-store-selector';
import type { StoreLocatorView } from './store-locator-view';

type View = Parameters<typeof StoreLocatorView>[0];
const mockShow = jest.fn((_view: View) => null);
const mockSearch = jest.fn<Promise<Store[] | undefined>, []>();
const mockTell = jest.fn();
let mockReports: Parameters<typeof useSearchRestaurants>[0];

jest.mock('./store-locator-view', () => ({ StoreLocatorView: (view: View) => mockShow(view) }));
jest.mock('@/components/common/scroll-hooks');
jest.mock('@/components/error-modal', () => ({ useErrorModal: () => [() => null, mockTell] }));
jest.mock('@/state/os-prompts', () => ({ checkForOSPrompts: jest.fn(), OsPrompts: {} }));
jest.mock('@/state/store-locator/use-search-restaurants', () => ({
  useSearching: () => ({}),
  useSearchRestaurants: (reports: typeof mockReports) => {
    mockReports = reports;
    return { searchNearbyRestaurantsAsync: mockSearch };
  },
  useSortStores: () => (stores: Store[]) => stores,
}));
jest.mock('@/utils/performance/use-rum-page-view');

const app = {
  auth: {},
  geolocation: { setSearchThisAreaCoordinates: jest.fn() },
  store: { store: {} },
};
const view = () => mockShow.mock.lastCall![0];

it('tells a guest that their search has failed, and not again while the finder repeats it', async () => {
  renderInApp(<PickupStoreSelector />, app);
  const fail = () => {
    mockReports.storeLocatorDispatch(searchNearbyError(new Error()));
    mockReports.onNearbyError(new Error());
  };
  mockSearch.mockImplementation(async () => void fail());
  for (const times of [1, 2]) {
    await act(async () => view().onSearchThisArea({ lat: 25, lng: -80 }));
    expect(view().currentTabHasError).toBe(true);
    // What was found there before shows for a moment.
    act(() => mockReports.storeLocatorDispatch(searchNearbySuccess([createTestStore()])));
    act(fail);
    expect(mockTell).toHaveBeenCalledTimes(times);
  }
});

it('lists the restaurants of the area that was searched last, whichever answer is the last', async () => {
  renderInApp(<PickupStoreSelector />, app);
  const answers = ['first', 'second'].map((_id, at) => {
    let answer = () => {};
    mockSearch.mockReturnValueOnce(
      new Promise((resolve) => void (answer = () => resolve([createTestStore({ _id })]))),
    );
    act(() => void view().onSearchThisArea({ lat: 25 + at, lng: -80 }));
    return answer;
  });
  for (const answer of answers.reverse()) await act(async () => answer());
  expect(view().storesByTab.nearby.map(({ _id }) => _id)).toEqual(['second']);
  expect(view().restaurantFocused?._id).toBe('second');
});
