import { createContext, useContext } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';

import type {
  MenuCombo,
  MenuComboSlot,
  MenuItem,
  MenuItemOption,
  MenuModifier,
  MenuObject,
} from '../documents/menu-data';
import type { PluPrices } from '../plu';
import type { ComboSlotSelection, ComboSlotSelections, ModifierSelection } from '../selections';

type Maybe<T> = T | null | undefined;

/** Both are the chosen restaurant's unless given. */
interface Till {
  prices?: PluPrices | null;
  vendor?: string | null;
}

/**
 * What things cost in the content-fetched menu, in cents. All functions take objects of the menu as
 * well as lines of the cart. What has no price costs 0.
 */
export interface MenuPricing {
  /** Prices can be worked out. */
  allPricingDependenciesAreSettled: boolean;
  /** A product with its choices, for the quantity. */
  pricingFunction: (
    input: Till & {
      item: Maybe<MenuObject | CartEntry>;
      quantity?: number;
      modifierSelections?: readonly ModifierSelection[];
      comboSlotSelections?: ComboSlotSelections;
      /** An offer's line that brings the same product twice. */
      isBogoOffer?: boolean;
    },
  ) => number;
  priceForItemInComboSlotSelection: (
    input: Till & {
      combo: Maybe<MenuCombo | CartEntry>;
      comboSlot?: Maybe<MenuComboSlot | CartEntry>;
      selectedItem: Maybe<MenuItem | CartEntry>;
    },
  ) => number;
  priceForComboSlotSelection: (
    input: Till & {
      combo: Maybe<MenuCombo>;
      comboSlot: Maybe<MenuComboSlot>;
      selectedOption: Maybe<ComboSlotSelection['option']>;
    },
  ) => number;
  priceForItemOptionModifier: (input: {
    item: Maybe<MenuItem | MenuCombo | CartEntry>;
    itemOption: Maybe<MenuItemOption | CartEntry>;
    modifier: Maybe<MenuModifier | CartEntry>;
    prices?: PluPrices | null;
  }) => number;
}

const free = () => 0;

export const NO_MENU_PRICING: MenuPricing = {
  allPricingDependenciesAreSettled: false,
  pricingFunction: free,
  priceForItemInComboSlotSelection: free,
  priceForComboSlotSelection: free,
  priceForItemOptionModifier: free,
};

export const MenuPricingContext = createContext(NO_MENU_PRICING);
MenuPricingContext.displayName = 'MenuPricingContext';

export const useMenuPricingContext = (): MenuPricing => useContext(MenuPricingContext);
