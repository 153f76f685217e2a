import { act } from '@testing-library/react-native';

import type { Store } from '@/state/store/record';
import { createTestStore } from '@/state/store/test-store';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { PickupStoreSelector } from './pickup-store-selector';
import type { StoreLocatorView } from './store-locator-view';

type View = Parameters<typeof StoreLocatorView>[0];
const mockShow = jest.fn((_view: View) => null);
const mockSearch = jest.fn<Promise<Store[]>, []>();

jest.mock('./store-locator-view', () => ({ StoreLocatorView: (view: View) => mockShow(view) }));
jest.mock('@/components/common/scroll-hooks');
jest.mock('@/components/error-modal', () => ({ useErrorModal: () => [() => null] }));
jest.mock('@/state/os-prompts', () => ({ checkForOSPrompts: jest.fn(), OsPrompts: {} }));
jest.mock('@/state/store-locator/use-search-restaurants', () => ({
  useSearching: () => ({}),
  useSearchRestaurants: () => ({ searchNearbyRestaurantsAsync: mockSearch }),
  useSortStores: () => (stores: Store[]) => stores,
}));
jest.mock('@/utils/performance/use-rum-page-view');

it('lists the restaurants of the area that was searched last, whichever answer is the last', async () => {
  renderInApp(<PickupStoreSelector />, {
    auth: {},
    geolocation: { setSearchThisAreaCoordinates: jest.fn() },
    store: { store: {} },
  });
  const view = () => mockShow.mock.lastCall![0];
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
