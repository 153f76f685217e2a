import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import type { ServiceMode } from '@/state/service-mode/modes';

import {
  DAY_PART_SELECTIONS,
  getMenuItemDayParts,
  isAvailableForActiveDayParts,
} from '../day-parts';
import { isCombo, isPicker, ItemAvailabilityStatus } from '../menu-object-types';
import {
  computeCompositeModifierPlu,
  concatenateSizePlu,
  getQuantityBasedPlu,
  getVendorConfig,
  type RawPluPrices,
} from '../plu';
import {
  getPosVendorFromStore,
  PluTypes,
  type VendorConfig,
  type WithVendorConfigs,
} from '../pos-vendors';
import type { MenuCombo, MenuComboSlot, MenuData, MenuItem, MenuItemOption } from './menu-data';

/**
 * A restaurant sells what its till can ring up: what has a code for that make of till, and a price
 * for the code. Without a map of prices only the code counts.
 */

type Maybe<T> = T | null | undefined;
type Prices = Maybe<RawPluPrices>;
type Vendor = Maybe<string>;
interface Quantity {
  quantity?: number | null;
}

export function pluIsAvailable(plu: Maybe<string>, prices: Prices): boolean {
  const price = plu ? prices?.[plu] : undefined;
  return !Number.isNaN(typeof price === 'number' ? price : Number.parseFloat(price ?? ''));
}

export function vendorConfigIsAvailable(
  config: Maybe<VendorConfig>,
  prices: Prices,
  { quantity }: Quantity = {},
): boolean {
  switch (config?.pluType) {
    case PluTypes.IGNORE:
      return true;
    case PluTypes.CONSTANT:
      return pluIsAvailable(config.constantPlu, prices);
    case PluTypes.MULTI_CONSTANT:
      return (config.multiConstantPlus ?? []).every((entry) => pluIsAvailable(entry?.plu, prices));
    case PluTypes.PARENT_CHILD:
      return (
        pluIsAvailable(config.parentChildPlu?.plu, prices) &&
        pluIsAvailable(config.parentChildPlu?.childPlu, prices)
      );
    case PluTypes.QUANTITY:
      return pluIsAvailable(getQuantityBasedPlu(config.quantityBasedPlu, quantity), prices);
    case PluTypes.SIZE_BASED:
      return pluIsAvailable(concatenateSizePlu(config.sizeBasedPlu), prices);
    default:
      return false;
  }
}

export function itemIsAvailable(
  object: Maybe<WithVendorConfigs>,
  vendor: Vendor,
  prices?: Prices,
  options?: Quantity,
): boolean {
  const config = getVendorConfig(object, vendor);
  return config !== null && (!prices || vendorConfigIsAvailable(config, prices, options));
}

export const comboSlotOptionIsAvailable = itemIsAvailable;

/** Enough can be chosen in the slot. */
export function comboSlotIsAvailable(slot: MenuComboSlot, vendor: Vendor, prices: Prices): boolean {
  if (!itemIsAvailable(slot, vendor, prices)) return false;
  const minAmount = slot.minAmount ?? 0;
  let most = 0;
  for (const option of slot.options ?? []) {
    const quantity = minAmount || 1;
    if (!comboSlotOptionIsAvailable(option?.option, vendor, prices, { quantity })) continue;
    // Nothing says how many of it a guest can have.
    if (typeof option?.maxAmount !== 'number') return true;
    most += option.maxAmount;
  }
  return most >= minAmount;
}

export const comboIsAvailable = (combo: MenuCombo, vendor: Vendor, prices: Prices): boolean =>
  itemIsAvailable(combo, vendor, prices) &&
  (!combo.mainItem || itemIsAvailable(combo.mainItem, vendor, prices)) &&
  Boolean(combo.options?.every((slot) => slot && comboSlotIsAvailable(slot, vendor, prices)));

interface ModifierOnItem {
  item: Maybe<WithVendorConfigs>;
  itemOptionModifier: WithVendorConfigs & { default?: boolean | null };
  vendor: Vendor;
  prices: Prices;
}

export function itemOptionModifierPluIsAvailable({
  item,
  itemOptionModifier: modifier,
  vendor,
  prices,
}: ModifierOnItem): boolean {
  if (getVendorConfig(modifier, vendor)?.pluType === PluTypes.IGNORE) return true;
  const plu = computeCompositeModifierPlu({ item, modifier, vendor });
  return pluIsAvailable(plu, prices) || itemIsAvailable(modifier, vendor, prices);
}

/** What comes with the item isn't rung up, unless the option says so. */
export const itemOptionModifierIsAvailable = (
  input: ModifierOnItem & { itemOption: Pick<MenuItemOption, 'injectDefaultSelection'> },
): boolean =>
  (!input.itemOption.injectDefaultSelection && Boolean(input.itemOptionModifier.default)) ||
  itemOptionModifierPluIsAvailable(input);

export const itemOptionIsAvailable = ({
  itemOption,
  ...input
}: Omit<ModifierOnItem, 'itemOptionModifier'> & {
  item: MenuItem;
  itemOption: MenuItemOption;
}): boolean =>
  Boolean(
    itemOption.options?.some(
      (itemOptionModifier) =>
        itemOptionModifier &&
        itemOptionModifierIsAvailable({ ...input, itemOption, itemOptionModifier }),
    ),
  );

const PRODUCT_TYPES: readonly CartEntryType[] = [
  CartEntryType.combo,
  CartEntryType.item,
  CartEntryType.offerCombo,
  CartEntryType.offerItem,
];
const GROUP_TYPES: readonly CartEntryType[] = [CartEntryType.comboSlot, CartEntryType.itemOption];

/** A modifier is rung up with the item that it is on, also within a meal. */
export function cartEntryIsAvailable(
  entry: CartEntry,
  vendor: Vendor,
  prices: Prices,
  item?: CartEntry,
): boolean {
  const isModifier = entry.type === CartEntryType.itemOptionModifier;
  const isAvailable =
    GROUP_TYPES.includes(entry.type) ||
    (PRODUCT_TYPES.includes(entry.type) && itemIsAvailable(entry, vendor, prices)) ||
    (isModifier &&
      Boolean(item && vendor) &&
      itemOptionModifierPluIsAvailable({ item, itemOptionModifier: entry, vendor, prices }));
  const enclosing = entry.type === CartEntryType.item ? entry : item;
  return (
    isAvailable &&
    (entry.children ?? []).every((child) => cartEntryIsAvailable(child, vendor, prices, enclosing))
  );
}

export function getUnavailableCartEntries(
  entries: readonly CartEntry[],
  store: Parameters<typeof getPosVendorFromStore>[0],
  prices: Prices,
  serviceMode?: ServiceMode | null,
): CartEntry[] {
  const vendor = getPosVendorFromStore(store, serviceMode);
  return entries.filter((entry) => !cartEntryIsAvailable(entry, vendor, prices));
}

const { VIZIRAS_FOR_BREAKFAST } = DAY_PART_SELECTIONS;

/** The one verdict on an object of the older menu. */
export function getAvailabilityStatus({
  data,
  activeDayParts = [],
  isExtra,
  prices,
  vendor,
  storeHasVizirasForBreakfast,
  isReward,
}: {
  data: Maybe<MenuData>;
  activeDayParts?: readonly { key: string }[];
  /** It is offered beside the cart. */
  isExtra?: boolean;
  prices: Prices;
  vendor: Vendor;
  storeHasVizirasForBreakfast?: boolean | null;
  isReward?: boolean;
}): ItemAvailabilityStatus {
  const { AVAILABLE, UNAVAILABLE, OUT_OF_DAYPART } = ItemAvailabilityStatus;
  if (!data) return ItemAvailabilityStatus.OUT_OF_MENU;
  if (isExtra) return ItemAvailabilityStatus.CART_EXTRA;
  const isForBreakfast =
    activeDayParts.some(({ key }) => key === VIZIRAS_FOR_BREAKFAST) &&
    getMenuItemDayParts(data).includes(VIZIRAS_FOR_BREAKFAST.toLowerCase());
  if (isForBreakfast && !storeHasVizirasForBreakfast) return OUT_OF_DAYPART;
  if (
    activeDayParts.length > 0 &&
    !isAvailableForActiveDayParts({ activeDayParts, menuData: data })
  ) {
    return OUT_OF_DAYPART;
  }
  if (!prices || !vendor) return ItemAvailabilityStatus.STORE_NOT_SELECTED;
  if (isPicker(data)) return data.options?.length ? AVAILABLE : UNAVAILABLE;
  const isSold = isCombo(data)
    ? isReward || comboIsAvailable(data, vendor, prices)
    : itemIsAvailable('vendorConfigs' in data ? data : null, vendor, prices);
  return isSold ? AVAILABLE : UNAVAILABLE;
}
