import { createLateProvider } from '@/utils/create-late-provider';

import { FavoritesContext, NO_FAVORITE } from './context';
import { useEditedFavorite } from './use-edited-favorite';

/** Holds the favourite that is being edited, also while the guest looks for more in the menu. */
export const FavoritesProvider = createLateProvider(FavoritesContext, NO_FAVORITE, () =>
  useEditedFavorite(),
);
