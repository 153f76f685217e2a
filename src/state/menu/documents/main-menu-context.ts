import { createContext, useContext } from 'react';

import type { StoreMenuQuery } from '@/generated/graphql-gateway';
import type { GetMenuSectionsQuery } from '@/generated/sanity-graphql';
import { noop } from '@/utils/noop';

/** One object of the menu as the restaurant sells it. */
export type StoreMenuEntity = NonNullable<
  NonNullable<StoreMenuQuery['storeMenuWithDayParts']>['entities']
>[number];
export type MainMenuSection = NonNullable<
  NonNullable<NonNullable<GetMenuSectionsQuery['Menu']>['options']>[number]
>;

export interface StoreMenuRequest {
  region?: string | null;
  storeId?: string | null;
  /** Asks anew although there is an answer. */
  forceRefresh?: boolean;
}

/** The older menu, with what the chosen restaurant says of it; never what another one says. */
export interface MainMenu {
  data?: GetMenuSectionsQuery;
  loading: boolean;
  /** Starts to load; false when something to ask for is missing. Another one when it has to load anew. */
  getMainMenu: (request: StoreMenuRequest & { menuId?: string | null }) => boolean;
  getStoreMenu: (request: StoreMenuRequest) => Promise<void>;
  getSection: (id: string) => MainMenuSection | null | undefined;
  /** Null while nobody knows, undefined for what the restaurant doesn't know. */
  getPricingAndAvailability: (id: string) => StoreMenuEntity | null | undefined;
  getStoreMenuEntity: (id: string) => StoreMenuEntity | null | undefined;
  getCalories: (
    menuObject: { _id?: string } | null | undefined,
  ) => StoreMenuEntity['calories'] | null;
  storeMenuData?: StoreMenuQuery;
  storeMenuLoading: boolean;
  /** It has been asked for. */
  storeMenuCalled: boolean;
  /** There is no menu to show because the last request failed. */
  hasError: boolean;
  isMenuLoading: boolean;
  /** The product on screen belongs to an offer. */
  isOffer: boolean;
  setIsOffer: (isOffer: boolean) => void;
}

export const NO_MAIN_MENU: MainMenu = {
  loading: false,
  getMainMenu: () => false,
  getStoreMenu: async () => {},
  getSection: () => null,
  getPricingAndAvailability: () => null,
  getStoreMenuEntity: () => null,
  getCalories: () => null,
  storeMenuLoading: false,
  storeMenuCalled: false,
  hasError: false,
  isMenuLoading: false,
  isOffer: false,
  setIsOffer: noop,
};

export const MainMenuContext = createContext(NO_MAIN_MENU);
MainMenuContext.displayName = 'MainMenuContext';

export const useMainMenuContext = (): MainMenu => useContext(MainMenuContext);

/** The restaurant's own parts of the day, which it sends with what it sells. */
export function useStoreDayParts() {
  const { storeMenuData, storeMenuLoading } = useMainMenuContext();
  return {
    storeDayParts: storeMenuData?.storeMenuWithDayParts?.dayParts,
    isLoading: storeMenuLoading,
  };
}
