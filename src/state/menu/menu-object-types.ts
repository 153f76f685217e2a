/** What an object of the content-fetched menu is: the `_type` that the content service sends. */
export enum MenuObjectTypes {
  COMBO = 'combo',
  COMBO_SLOT = 'comboSlot',
  ITEM = 'item',
  ITEM_OPTION = 'itemOption',
  ITEM_OPTION_MODIFIER = 'itemOptionModifier',
  PICKER = 'picker',
  PICKER_ASPECT = 'pickerAspect',
  PICKER_OPTION = 'pickerOption',
  SECTION = 'section',
  OFFER_DISCOUNT = 'offerDiscount',
}

/** The verdict of every check whether something can be ordered. */
export enum ItemAvailabilityStatus {
  AVAILABLE = 'AVAILABLE',
  LIMITED_TIME_OFFER = 'LIMITED_TIME_OFFER',
  /** Added at checkout, not from the menu. */
  CART_EXTRA = 'CART_EXTRA',
  /** Sold, but not at this time of day. */
  OUT_OF_DAYPART = 'OUT_OF_DAYPART',
  OUT_OF_MENU = 'OUT_OF_MENU',
  /** In the menu, but the restaurant doesn't price or sell it now. */
  UNAVAILABLE = 'UNAVAILABLE',
  STORE_NOT_SELECTED = 'STORE_NOT_SELECTED',
  MAX_CART_QUANTITY_MET = 'MAX_CART_QUANTITY_MET',
}

/** How a combo lays out its slots: one after the other, or all at once. */
export enum ComboUIPattern {
  series = 'series',
  parallel = 'parallel',
}

/** How much of an allergen is in a product. */
export enum AllergenIncludes {
  FreeFrom = 0,
  CookedInSameEquipment = 1,
  MayContain = 2,
  Contains = 3,
}

/** The names of a priced order's discount lines. */
export enum DiscountTypes {
  ALL_DISCOUNTS = 'ALL_DISCOUNTS',
  REWARDS_DISCOUNTS = 'REWARDS_DISCOUNTS',
  COMBO_AND_OFFER_DISCOUNTS = 'COMBO_AND_OFFER_DISCOUNTS',
}

export enum OfferDiscountTypes {
  AMOUNT = 'amount',
  PERCENTAGE = 'percentage',
}

interface WithType {
  _type: string;
}

/** Of several kinds that the content service sends, the one that it calls by that name. */
type OfType<T extends WithType, Type extends MenuObjectTypes> = '__typename' extends keyof T
  ? Extract<T, { __typename?: Capitalize<`${Type}`> }>
  : T & { _type: `${Type}` };

export const isSection = <T extends WithType>(
  object: T,
): object is OfType<T, MenuObjectTypes.SECTION> => object._type === MenuObjectTypes.SECTION;

export const isItem = <T extends WithType>(object: T): object is OfType<T, MenuObjectTypes.ITEM> =>
  object._type === MenuObjectTypes.ITEM;

export const isCombo = <T extends WithType>(
  object: T,
): object is OfType<T, MenuObjectTypes.COMBO> => object._type === MenuObjectTypes.COMBO;

export const isPicker = <T extends WithType>(
  object: T,
): object is OfType<T, MenuObjectTypes.PICKER> => object._type === MenuObjectTypes.PICKER;

export const isItemOption = <T extends WithType>(
  object: T,
): object is OfType<T, MenuObjectTypes.ITEM_OPTION> => object._type === MenuObjectTypes.ITEM_OPTION;
