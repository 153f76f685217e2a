import { createContext, useContext } from 'react';

import type { FavoriteFragment } from '@/generated/graphql-gateway';
import type { MinimalCartPart } from '@/state/cart/cart-entry';

export interface FavoritesContextValue {
  /** The favourite that is being edited, with what the guest has changed and not yet saved. */
  tempFavorite: FavoriteFragment | null;
  /** Takes what the product page has put together, and leads back to the favourite. */
  editFavoriteOneMenuAdapter: (result: {
    minimalCartEntries: readonly MinimalCartPart[];
  }) => Promise<void>;
}

export const FavoritesContext = createContext<FavoritesContextValue>({
  tempFavorite: null,
  editFavoriteOneMenuAdapter: async () => {},
});
FavoritesContext.displayName = 'FavoritesContext';

export const useFavoritesContext = (): FavoritesContextValue => useContext(FavoritesContext);
