import { useMemo } from 'react';

import { useAuthContext } from '@/state/auth';

export interface FavoriteStore {
  storeId: string;
  storeNumber: string;
}

/** The restaurants that the signed-in guest has marked. */
export function useFavoriteStores(): { validFavStores: FavoriteStore[] } {
  const { user } = useAuthContext();
  return useMemo(
    () => ({
      validFavStores: (user?.details?.favoriteStores ?? []).flatMap((favorite) =>
        favorite?.storeId
          ? [{ storeId: favorite.storeId, storeNumber: favorite.storeNumber ?? '' }]
          : [],
      ),
    }),
    [user],
  );
}
