/*
 * Runs the search hook and the busy flags against the real reducer, with a client whose link
 * answers each query with no restaurants. The search dispatches into the state, the flags are
 * derived from that state, and the test reads both from one rendered hook.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { useReducer, type ReactNode } from 'react';
import { of } from 'rxjs';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { initialState, reducer } from './stores-state';
import { useSearching, useSearchRestaurants } from './use-search-restaurants';

const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(() => of({ data: { restaurants: { nodes: [] } } })),
});
const Gateway = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

it.each([true, false])(
  "a guest's own lists are loading until they were searched (signed in: %s)",
  async (isAuthenticated) => {
    const { result } = renderHookInApp(
      () => {
        const [state, storeLocatorDispatch] = useReducer(reducer, initialState);
        const search = useSearchRestaurants({ storeLocatorDispatch, onNearbyError: jest.fn() });
        return { ...search, ...useSearching(state), list: state.storesFavs };
      },
      { auth: { isAuthenticated }, geolocation: {}, providers: [Gateway] },
    );
    // Nothing has been dispatched yet, so the list is unknown, which counts as loading for a
    // signed-in guest only.
    expect(result.current.isSearchingFavorites).toBe(isAuthenticated);
    await act(async () => result.current.searchFavRestaurants());
    expect(result.current).toMatchObject({ isSearchingFavorites: false, list: [] });
    // Only the favorites were searched, so the recent list is as unknown as before.
    expect(result.current.isSearchingRecent).toBe(isAuthenticated);
  },
);
