import { createContext, useContext } from 'react';

import type { FavoriteFragment } from '@/generated/graphql-gateway';
import type { CartEntry, MinimalCartPart } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { createLateCommands } from '@/utils/late-commands';

import type { FavoriteDraft } from './draft';

export interface FavoritesContextValue {
  /** The favourite that is being edited. While there is one, product pages add to it. */
  tempFavorite: FavoriteDraft | null;
  /** It has changes that aren't saved. */
  isPendingSave: boolean;
  /** The favourite's line that a product page was opened to change. */
  currentCartEntry?: CartEntry;
  /** Begins with a favourite; one that is being edited already keeps its changes. */
  setCurrentEditingFavorite: (favorite: FavoriteFragment) => void;
  cancelEditing: () => void;
  editName: (name: string) => void;
  removeEntry: (lineId: string) => void;
  /** The gateway is building a product for it. */
  isTakingProduct: boolean;
  /** Opens the product page of one of its lines. */
  editEntry: (line: GatewayLine) => void;
  /** Takes what the product page has put together, and leads back to the favourite. */
  editFavorite: (result: { cartEntries: readonly CartEntry[] }) => void;
  /** The same for lines that the gateway has yet to build. */
  editFavoriteOneMenuAdapter: (result: {
    minimalCartEntries: readonly MinimalCartPart[];
  }) => Promise<void>;
}

export const { later, start } = createLateCommands<FavoritesContextValue>();

export const NO_FAVORITE: FavoritesContextValue = {
  tempFavorite: null,
  isPendingSave: false,
  isTakingProduct: false,
  setCurrentEditingFavorite: later('setCurrentEditingFavorite'),
  cancelEditing: later('cancelEditing'),
  editName: later('editName'),
  removeEntry: later('removeEntry'),
  editEntry: later('editEntry'),
  editFavorite: later('editFavorite'),
  editFavoriteOneMenuAdapter: later('editFavoriteOneMenuAdapter'),
};

export const FavoritesContext = createContext(NO_FAVORITE);
FavoritesContext.displayName = 'FavoritesContext';

export const useFavoritesContext = (): FavoritesContextValue => useContext(FavoritesContext);
