import type { ApolloCache, Reference } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';

import {
  GetUserFavoritesRefsDocument,
  useCreateFavoriteMutation,
  useDeleteFavoriteMutation,
  useGetUserFavoritesRefsQuery,
  type FavoriteFragment,
} from '@/generated/graphql-gateway';
import type { FavoriteInput } from '@/generated/graphql-gateway/types';
import { useAuthContext } from '@/state/auth';
import { getComparableRef } from '@/state/menu/menu-object-helpers';

interface StoredList {
  count?: number | null;
  favorites?: readonly Reference[] | null;
}
type Maybe<T> = T | null | undefined;

/** Every list of favourites that is held, so that all hearts and the tab know at once. */
const changeLists = (
  cache: ApolloCache,
  change: (favorites: readonly Reference[]) => readonly Reference[],
) =>
  cache.modify<{ userFavorites: StoredList | null }>({
    fields: {
      userFavorites: (stored) => {
        const list = stored as StoredList | null;
        const before = list?.favorites ?? [];
        const favorites = change(before);
        const count = Math.max(0, (list?.count ?? 0) + favorites.length - before.length);
        return { ...list, favorites, count };
      },
    },
  });

function forget(cache: ApolloCache, favorite: Maybe<FavoriteFragment>): void {
  const id = favorite && cache.identify(favorite);
  changeLists(cache, (favorites) => favorites.filter(({ __ref }) => __ref !== id));
}

function remember(cache: ApolloCache, favorite: Maybe<FavoriteFragment>): void {
  const id = favorite && cache.identify(favorite);
  if (id) changeLists(cache, (favorites) => [{ __ref: id }, ...favorites]);
}

/** Deletes a favourite. The tab and the hearts show it at once. */
export function useDeleteFavorite() {
  const client = useApolloClient();
  const [deleteFavorite, { loading }] = useDeleteFavoriteMutation({
    update: (cache, { data }) => forget(cache, data?.deleteFavorite),
  });
  /** It is gone when the list is there and doesn't have it. */
  const isGone = async (favoriteId: string): Promise<boolean> => {
    const query = GetUserFavoritesRefsDocument;
    const held = await client.query({ query, fetchPolicy: 'network-only' }).catch(() => undefined);
    const favorites = held?.data?.userFavorites?.favorites;
    return Boolean(favorites && !favorites.some(({ _id }) => _id === favoriteId));
  };
  return {
    isDeleting: loading,
    /** The deleted one, as far as the answer tells; nothing when that has failed. */
    remove: async (favoriteId: string): Promise<Pick<FavoriteFragment, 'entries'> | undefined> => {
      const answer = await deleteFavorite({ variables: { favoriteId } }).catch(() => undefined);
      const removed = answer?.data?.deleteFavorite;
      return removed ?? ((await isGone(favoriteId)) ? { entries: null } : undefined);
    },
  };
}

/** The favourite that was made from a line or an order, found by its reference. */
export function useSavedFavorite(ref: string) {
  const { isAuthenticated } = useAuthContext();
  const { data, refetch } = useGetUserFavoritesRefsQuery({ skip: !isAuthenticated });
  const [createFavorite, { loading }] = useCreateFavoriteMutation({
    update: (cache, result) => remember(cache, result.data?.createFavorite),
  });
  const { remove, isDeleting } = useDeleteFavorite();
  const comparable = getComparableRef(ref);
  const find = (answer: typeof data) =>
    answer?.userFavorites?.favorites?.find(
      (favorite) => favorite.ref && getComparableRef(favorite.ref) === comparable,
    );

  /** Tells whether it stands. When the answer is lost or doesn't name it, the list knows. */
  const save = async (input: Omit<FavoriteInput, 'ref'>): Promise<boolean> => {
    const variables = { input: { ...input, ref } };
    const answer = await createFavorite({ variables }).catch(() => undefined);
    if (answer?.data?.createFavorite) return true;
    const held = isAuthenticated ? await refetch().catch(() => undefined) : undefined;
    return Boolean(find(held?.data));
  };
  return { favorite: find(data), save, remove, isBusy: loading || isDeleting };
}
