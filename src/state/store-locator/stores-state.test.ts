/*
 * Runs the reducer over sequences of actions and checks what a search keeps, replaces or clears in
 * the lists, the flags and the table of restaurants.
 */
import { createTestStore } from '@/state/store/test-store';

import {
  initialState,
  reducer,
  searchFavRequested,
  searchFavsSuccess,
  searchNearbyError,
  searchNearbyRequested,
  searchNearbySuccess,
  setActiveStoreId,
  type StoresAction,
} from './stores-state';

const run = (...actions: StoresAction[]) => actions.reduce(reducer, initialState);
const named = (_id: string | undefined, name: string) => createTestStore({ _id, name });

it('keeps a list while its search runs, and every restaurant ever found', () => {
  const first = run(
    searchNearbyRequested(),
    searchNearbySuccess([named('a', 'old'), named('a', 'new'), named(undefined, 'no id')]),
    searchFavRequested(),
  );
  expect(first).toMatchObject({ searchingNearby: false, searchingFavs: true });
  // The list mirrors the answer, with its duplicate and the entry that has no id; only the table
  // is keyed by id.
  expect(first.storesNearby?.map(({ _id }) => _id)).toEqual(['a', 'a', undefined]);
  expect(first.storesNearby?.[0]).toMatchObject({ address: '1 Ocean Drive', country: '' });
  expect(first.storesFavs).toBeUndefined();

  const second = [searchNearbyRequested(), searchFavsSuccess([named('b', 'b')])].reduce(
    reducer,
    first,
  );
  // Neither starting a nearby search nor a favourites answer touches the nearby list, so it is the
  // same array.
  expect(second.storesNearby).toBe(first.storesNearby);
  // The second record under 'a' replaced the first, and the one without an id was left out.
  expect(Object.values(second.storesById).map(({ name }) => name)).toEqual(['new', 'b']);
});

it('empties the list of a failed search and remembers the failure until one succeeds', () => {
  const error = new Error('slow');
  const failed = run(searchNearbySuccess([named('a', 'a')]), searchNearbyError(error));
  expect(failed).toMatchObject({ errorNearby: error, storesNearby: [], searchingNearby: false });
  expect(failed.storesById).toHaveProperty('a');
  expect(reducer(failed, searchNearbyRequested()).errorNearby).toBe(error);
  expect(reducer(failed, searchNearbySuccess([])).errorNearby).toBeNull();
  expect(reducer(failed, setActiveStoreId('a')).activeStoreId).toBe('a');
  // An unknown action returns the same object, not a copy.
  expect(reducer(failed, { type: 'OTHER' } as never)).toBe(failed);
});
