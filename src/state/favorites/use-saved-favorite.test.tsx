import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of } from 'rxjs';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useSavedFavorite } from './use-saved-favorite';

/** What the gateway keeps. It names nothing in its answers to changes. */
const gateway = { refs: [] as string[], takesChanges: true };
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ operationName, variables }) => {
    if (operationName === 'CreateFavorite') {
      if (gateway.takesChanges) gateway.refs = [variables.input.ref];
      return of({ data: { createFavorite: null } });
    }
    if (operationName === 'DeleteFavorite') {
      if (gateway.takesChanges) gateway.refs = [];
      return of({ data: { deleteFavorite: null } });
    }
    const favorites = gateway.refs.map((ref) => ({ __typename: 'Favorite', _id: ref, ref }));
    const list = { __typename: 'UserFavorites', count: favorites.length, resumeAfter: null };
    return of({ data: { userFavorites: { ...list, favorites } } });
  }),
});
const GatewayProvider = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

it('believes the list when an answer names no favourite', async () => {
  const { result } = renderHookInApp(() => useSavedFavorite('burger(1)[]'), {
    auth: { isAuthenticated: true },
    providers: [GatewayProvider],
  });
  const save = () => act(() => result.current.save({ entries: [], name: 'Burger' }));
  const remove = () => act(() => result.current.remove('burger(1)[]'));

  gateway.takesChanges = false;
  expect(await save()).toBe(false);
  gateway.takesChanges = true;
  expect(await save()).toBe(true);
  gateway.takesChanges = false;
  expect(await remove()).toBeUndefined();
  gateway.takesChanges = true;
  expect(await remove()).toBeDefined();
  await waitFor(() => expect(result.current.favorite).toBeUndefined());
});
