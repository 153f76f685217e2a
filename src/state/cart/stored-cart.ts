import {
  hasFields,
  isListOf,
  isNumber,
  isRecord,
  isText,
  orNone,
  readStored,
  StorageKeys,
  type ShapeCheck,
} from '@/utils/local-storage';

import type { CartEntry, MinimalCartEntry, MinimalCartPart } from './cart-entry';
import type { MenuSelection } from './minimal/menu-selections';

const isEntry: ShapeCheck<CartEntry> = hasFields<CartEntry>({
  cartId: isText,
  _id: isText,
  type: isText,
  name: isText,
  quantity: isNumber,
  children: (value) => isListOf(isEntry)(value),
  sanityId: orNone(isText),
  price: orNone(isNumber),
  url: orNone(isText),
  image: orNone(isRecord),
  vendorConfigs: orNone(isRecord),
  offerVendorConfigs: orNone(isRecord),
  pickerSelections: orNone(isRecord),
  mainItem: orNone(isRecord),
  defaultComboSlotOption: orNone(isRecord),
});

const isSelection: ShapeCheck<MenuSelection> = hasFields<MenuSelection>({
  id: isText,
  quantity: isNumber,
  menuSelections: orNone((value) => isListOf(isSelection)(value)),
  price: orNone(isRecord),
});

const isPart: ShapeCheck<MinimalCartPart> = hasFields<MinimalCartPart>({
  id: isText,
  type: isText,
  name: isText,
  quantity: isNumber,
  url: isText,
  children: (value) => isListOf(isPart)(value),
  menuSelections: orNone(isListOf(isSelection)),
  image: orNone(isRecord),
  price: orNone(isRecord),
});

const isWaitingEntry = (value: unknown): value is MinimalCartEntry =>
  isPart(value) && isText(value.cartId);

/** The cart of the last run, as far as this version of the app can read it. */
export const readStoredCart = () => ({
  cartEntries: readStored(StorageKeys.CART, isListOf(isEntry), []),
  minimalCartEntries: readStored(StorageKeys.MINIMAL_CART, isListOf(isWaitingEntry), []),
});
