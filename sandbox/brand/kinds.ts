import type { Text } from './text';

/** The drawings of food. Every product has one of its own. */
export type Picture =
  | 'apple'
  | 'bacon'
  | 'bag'
  | 'barbecue'
  | 'big-heart'
  | 'brownie'
  | 'burger'
  | 'cheese'
  | 'chicken'
  | 'chicken-meal'
  | 'chocolate-shake'
  | 'coffee'
  | 'combo'
  | 'cookie'
  | 'dips'
  | 'double-burger'
  | 'double-meal'
  | 'dressing'
  | 'duo'
  | 'fries'
  | 'frozen-lemonade'
  | 'hash'
  | 'heart'
  | 'honey-mustard'
  | 'ice'
  | 'jalapeno'
  | 'juice'
  | 'ketchup'
  | 'large-chocolate-shake'
  | 'large-fries'
  | 'large-meal'
  | 'large-shake'
  | 'large-soda'
  | 'lettuce'
  | 'little-box'
  | 'little-brownie'
  | 'little-cookie'
  | 'little-pie'
  | 'little-sundae'
  | 'little-treats'
  | 'meals'
  | 'muffin'
  | 'muffin-meal'
  | 'nuggets'
  | 'onion'
  | 'paper-crown'
  | 'patty'
  | 'pickles'
  | 'pie'
  | 'rings'
  | 'salad'
  | 'sauce'
  | 'shake'
  | 'shakes'
  | 'shared-nuggets'
  | 'soda'
  | 'strawberry-shake'
  | 'strawberry-sundae'
  | 'sundae'
  | 'sunrise'
  | 'ten-nuggets'
  | 'tomato'
  | 'treats'
  | 'veggie';

export type Allergen = 'gluten' | 'milk' | 'eggs' | 'soy' | 'sesame' | 'mustard' | 'fish' | 'wheat';

/** By which codes the till rings it up. Most products have one. */
export type Codes =
  | { pluType: 'constantPlu'; constantPlu: string }
  /** One for each pack size. */
  | { pluType: 'quantityBasedPlu'; quantityBasedPlu: { quantity: number; plu: string }[] }
  /** Several at once; the first has the price. */
  | {
      pluType: 'multiConstantPlus';
      multiConstantPlus: { quantity: number; plu: string; qualifier?: 'ADD' | 'NO' }[];
    }
  /** Another product's code, and one for what makes it more. */
  | { pluType: 'parentChildPlu'; parentChildPlu: { plu: string; childPlu: string } }
  /** A meal's, and its size. */
  | { pluType: 'sizeBasedPlu'; sizeBasedPlu: { comboPlu: string; comboSize: string } }
  | { pluType: 'ignore' };

interface Sellable {
  id: string;
  name: Text;
  description: Text;
  picture: Picture;
  codes: Codes;
  /** Keys of the parts of the day in which it is sold. */
  dayParts: readonly string[];
}

/** As the unified menu sorts them. */
export type ProductType =
  | 'DESSERTS'
  | 'DONATIONS'
  | 'DRINKS'
  | 'FROZEN_DRINKS'
  | 'JUICES'
  | 'NON_FOOD'
  | 'SHAKES'
  | 'SIDES'
  | 'SOFT_DRINKS';

export interface Item extends Sellable {
  kind: 'item';
  price: number;
  calories: number;
  productNumber: string;
  types?: readonly ProductType[];
  groups?: readonly string[];
  allergens?: readonly Allergen[];
  isPickupOnly?: boolean;
  /** No restaurant has it now. */
  isSoldOut?: boolean;
  isDonation?: boolean;
  isExtra?: boolean;
}

/** How the older menu shows a slot; in the unified menu those others than "show" have one option. */
export type SlotPattern = 'show' | 'locked' | 'collapsed' | 'hidden';

export interface ComboSlot {
  id: string;
  name: Text;
  type?: 'SIDES' | 'DRINKS';
  pattern: SlotPattern;
  /** Items to choose from; the first is the usual one. */
  options: readonly string[];
}

export interface Combo extends Sellable {
  kind: 'combo';
  price: number;
  mainItem: string;
  slots: readonly ComboSlot[];
  /** Only an offer brings it. */
  isOfferBenefit?: boolean;
}

export interface PickerAspect {
  id: string;
  name: Text;
  values: readonly { id: string; name: Text }[];
}

/** One product in several sizes, flavours or both. */
export interface Picker extends Sellable {
  kind: 'picker';
  aspects: readonly PickerAspect[];
  /** Items or meals, each with its value for every aspect. The first is the usual one. */
  options: readonly { values: readonly string[]; product: string }[];
  isOfferBenefit?: boolean;
}

export type Product = Item | Combo | Picker;

export interface Section {
  id: string;
  name: Text;
  picture: Picture;
  /** Products, or sections within this one. */
  entries: readonly string[];
  dayParts: readonly string[];
  /** Shown whole within the section that it belongs to. */
  isInlineTile?: boolean;
}
