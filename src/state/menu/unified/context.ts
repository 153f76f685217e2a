import type { ErrorLike } from '@apollo/client';
import { createContext, useContext } from 'react';

import { IndexedMenu } from './indexed-menu';
import type { MainMenuNode } from './main-menu';
import type { IncentiveDto, IngredientDto, StoreMenu } from './menu-entry';

/** The unified menu of the chosen restaurant, never that of another one. */
export interface UnifiedMenuContextValue {
  /** As the gateway sent it; absent until there is an answer for this restaurant. */
  rawMenu?: StoreMenu;
  indexedMenu: IndexedMenu;
  indexedOffers: IndexedMenu<IncentiveDto>;
  indexedRewards: IndexedMenu<IncentiveDto>;
  /** What the menu's first page shows. */
  mainMenu: MainMenuNode[];
  isLoading: boolean;
  /** There is no menu to show because the last request failed. */
  hasError: boolean;
  /** Asks the gateway again. A failure is in the answer, not thrown; what was there stays. */
  refetchMenu: () => Promise<{ error?: ErrorLike }>;
  ingredients?: IngredientDto[];
}

export const UnifiedMenuContext = createContext<UnifiedMenuContextValue>({
  indexedMenu: IndexedMenu.EMPTY,
  indexedOffers: IndexedMenu.EMPTY,
  indexedRewards: IndexedMenu.EMPTY,
  mainMenu: [],
  isLoading: false,
  hasError: false,
  refetchMenu: async () => ({}),
});
UnifiedMenuContext.displayName = 'UnifiedMenuContext';

export const useUnifiedMenuContext = (): UnifiedMenuContextValue => useContext(UnifiedMenuContext);
