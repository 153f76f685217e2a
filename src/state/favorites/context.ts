import { createContext, useContext } from 'react';

import type { FavoriteFragment } from '@/generated/graphql-gateway';
import type { CartEntry, MinimalCartPart } from '@/state/cart/cart-entry';
import { noop } from '@/utils/noop';

export interface FavoritesContextValue {
  /** The favourite that is being edited, with what the guest has changed and not yet saved. */
  tempFavorite: FavoriteFragment | null;
  /** The favourite's line that a product page was opened to change. */
  currentCartEntry?: CartEntry;
  /** Takes what the product page has put together, and leads back to the favourite. */
  editFavorite: (result: { cartEntries: readonly CartEntry[] }) => void;
  /** The same for lines that the gateway has yet to build. */
  editFavoriteOneMenuAdapter: (result: {
    minimalCartEntries: readonly MinimalCartPart[];
  }) => Promise<void>;
}

export const FavoritesContext = createContext<FavoritesContextValue>({
  tempFavorite: null,
  editFavorite: noop,
  editFavoriteOneMenuAdapter: async () => {},
});
FavoritesContext.displayName = 'FavoritesContext';

export const useFavoritesContext = (): FavoritesContextValue => useContext(FavoritesContext);
