import { randomUUID } from '@/platform/random';
import type {
  MenuCombo,
  MenuComboSlot,
  MenuItem,
  MenuItemOption,
  MenuModifier,
  MenuPicker,
} from '@/state/menu/documents/menu-data';
import { makeItemOptionModifier, type ItemOptionModifier } from '@/state/menu/documents/modifiers';
import { PluTypes, PosVendors, type VendorConfigs } from '@/state/menu/pos-vendors';
import { getDefaultComboSlotOption } from '@/state/menu/pricing/default-combo-slot-option';
import type {
  ComboSlotSelection,
  ComboSlotSelections,
  ModifierSelection,
} from '@/state/menu/selections';
import {
  getFirstStringInLocaleBlockContent,
  type LocaleRawField,
} from '@/utils/intl/content-locale';
import { logger } from '@/utils/logger';

import { CartEntryType, type CartEntry } from './cart-entry';
import { sanitizeVendorConfigs } from './gateway-input';

type Modifier = MenuModifier & { quantity?: number };
/** An item option, or what was chosen in one. */
type ItemOption = Pick<MenuItemOption, '_key' | 'name'> & {
  options?: readonly (Modifier | null)[] | null;
};
interface Offer {
  _id: string;
  name?: LocaleRawField | null;
}
/** A menu object of the content service; its `_type` or `type` says which. */
type MenuObject = { _type?: string; type?: string } & (
  | MenuCombo
  | MenuComboSlot
  | Omit<MenuComboSlot, 'options'>
  | (MenuItem & { operationalItem?: { productNumber?: string | null } | null })
  | ItemOption
  | Modifier
  | Offer
  // Its product is what can be built.
  | MenuPicker
);

interface Options {
  /** Of the line that it is; a new one without it. */
  cartId?: string;
  quantity?: number;
  /** Integer cents. Building prices nothing by itself. */
  price?: number;
  /** Path of the product's page. */
  pathname?: string;
  modifierSelections?: readonly ModifierSelection[];
  comboSlotSelections?: ComboSlotSelections;
  /** For a combo's slot. */
  selections?: readonly ComboSlotSelection[];
  pickerSelections?: Record<string, string>;
  /** It comes from an earlier order. */
  reorder?: boolean;
  menuObjectSettings?: CartEntry['menuObjectSettings'];
  enableUpsellPricing?: boolean | null;
}

/** What all kinds of line have. */
function baseOf({ cartId, pathname = '', quantity }: Options) {
  const id = cartId || randomUUID();
  return {
    cartId: id,
    lineId: id,
    sanityId: '',
    url: pathname,
    quantity: quantity || 1,
    pickerSelections: {},
  };
}

/** What only products have: the rest is priced and reordered with them. */
const productOf = ({ price, reorder, pickerSelections = {} }: Options): Partial<CartEntry> => ({
  pickerSelections,
  ...(reorder ? { reorder } : undefined),
  ...(typeof price === 'number' && !Number.isNaN(price) ? { price } : undefined),
});

function getCartEntryForItemOptionModifier(modifier: Modifier, options: Options = {}): CartEntry {
  const { vendorConfigs, modifierMultiplier } = modifier;
  return {
    ...baseOf(options),
    _id: modifier._key ?? '',
    type: CartEntryType.itemOptionModifier,
    name: modifier.name?.locale ?? '',
    // A multiplier of 0 stands for "No onions".
    quantity: modifier.quantity || (modifierMultiplier?.multiplier ?? 1),
    price: 0,
    vendorConfigs: vendorConfigs ? (sanitizeVendorConfigs(vendorConfigs) as VendorConfigs) : {},
    modifierMultiplier,
    children: [],
  };
}

/** An option only groups its modifiers: no till rings it up. */
const IGNORED_BY_ALL: VendorConfigs = Object.fromEntries(
  Object.values(PosVendors).map((vendor) => [vendor, { pluType: PluTypes.IGNORE }]),
);

const getCartEntryForItemOption = (option: ItemOption, options: Options = {}): CartEntry => ({
  ...baseOf(options),
  _id: option._key ?? '',
  type: CartEntryType.itemOption,
  name: option.name?.locale ?? '',
  quantity: 1,
  vendorConfigs: IGNORED_BY_ALL,
  children: (option.options ?? [])
    .filter((modifier) => modifier !== null)
    .map((modifier) =>
      getCartEntryForItemOptionModifier(
        modifier.modifierMultiplier?.multiplier ? modifier : makeItemOptionModifier(modifier),
      ),
    ),
});

type ComposedOption = Omit<ModifierSelection, 'modifier'> & { options: ItemOptionModifier[] };

/** The chosen modifiers by the option that they belong to, in the order of choosing. */
export function composeItemOptionModifiers(
  selections: readonly ModifierSelection[],
): ComposedOption[] {
  const groups = new Map<string, ComposedOption>();
  for (const { modifier, ...option } of selections) {
    const key = option._key ?? '';
    const group = groups.get(key) ?? { ...option, options: [] };
    group.options.push(makeItemOptionModifier(modifier));
    groups.set(key, group);
  }
  return [...groups.values()];
}

/** What the till must hear of although the guest has chosen less than the option's minimum. */
function injectedDefaults(item: MenuItem, selections: readonly ModifierSelection[]): ItemOption[] {
  return (item.options ?? []).flatMap((option) => {
    const standard = option?.options?.find((modifier) => modifier?.default);
    if (!option?.injectDefaultSelection || !standard) return [];
    const chosen = selections
      .filter(({ _key }) => _key === option._key)
      .reduce((sum, { modifier }) => sum + modifier.quantity, 0);
    const missing = (option.minAmount ?? 0) - chosen;
    return missing > 0 ? { ...option, options: [{ ...standard, quantity: missing }] } : [];
  });
}

function getCartEntryForItem(
  item: MenuItem & { operationalItem?: { productNumber?: string | null } | null },
  options: Options = {},
): CartEntry {
  const selections = (options.modifierSelections ?? []).filter(({ itemId }) => itemId === item._id);
  const itemOptions = [
    ...composeItemOptionModifiers(selections),
    ...injectedDefaults(item, selections),
  ];
  return {
    ...baseOf(options),
    ...productOf(options),
    _id: item._id,
    type: CartEntryType.item,
    name: item.name?.locale ?? '',
    vendorConfigs: item.vendorConfigs,
    image: item.image,
    isDummyItem: item.isDummyItem,
    productHierarchy: item.productHierarchy,
    productNumber: item.operationalItem?.productNumber,
    menuObjectSettings: item.menuObjectSettings ?? options.menuObjectSettings,
    nutritionWithModifiers: item.nutritionWithModifiers,
    enableUpsellPricing: options.enableUpsellPricing,
    children: itemOptions.map((option) => getCartEntryForItemOption(option)),
  };
}

const getCartEntryForComboSlot = (
  slot: MenuComboSlot | Omit<MenuComboSlot, 'options'>,
  options: Options = {},
): CartEntry => ({
  ...baseOf(options),
  _id: slot._id,
  type: CartEntryType.comboSlot,
  name: slot.name?.locale ?? '',
  quantity: 1,
  vendorConfigs: slot.vendorConfigs,
  uiPattern: slot.uiPattern as CartEntry['uiPattern'],
  defaultComboSlotOption: getDefaultComboSlotOption(slot),
  children: (options.selections ?? []).flatMap(({ option, quantity }) =>
    option.option
      ? createCartEntry({
          item: option.option,
          quantity,
          price: 0,
          modifierSelections: options.modifierSelections,
          enableUpsellPricing: option.enableUpsellPricing,
        })
      : [],
  ),
});

function getCartEntryForCombo(combo: MenuCombo, options: Options = {}): CartEntry {
  const { modifierSelections = [], comboSlotSelections = {} } = options;
  const ofSlot = (id?: string) =>
    modifierSelections.filter(({ comboSlotId }) => (comboSlotId || undefined) === id);
  const slots = Object.values(comboSlotSelections).map(({ data, selections }) =>
    getCartEntryForComboSlot(combo.options?.find((slot) => slot?._id === data._id) ?? data, {
      selections,
      modifierSelections: ofSlot(data._id),
    }),
  );
  const mainItem =
    combo.mainItem && getCartEntryForItem(combo.mainItem, { modifierSelections: ofSlot() });
  return {
    ...baseOf(options),
    ...productOf(options),
    _id: combo._id,
    type: CartEntryType.combo,
    name: combo.name?.locale ?? '',
    vendorConfigs: combo.vendorConfigs,
    image: combo.image,
    mainItem: combo.mainItem,
    menuObjectSettings: combo.menuObjectSettings ?? options.menuObjectSettings,
    children: mainItem ? [mainItem, ...slots] : slots,
  };
}

const getCartEntryForOfferDiscount = (offer: Offer, options: Options = {}): CartEntry => ({
  ...baseOf(options),
  _id: offer._id,
  type: CartEntryType.offerDiscount,
  name: getFirstStringInLocaleBlockContent(offer.name),
  quantity: 1,
  vendorConfigs: {},
  children: [],
});

type Build = (item: never, options: Options) => CartEntry;

const BUILDERS: Readonly<Record<string, Build>> = {
  combo: getCartEntryForCombo,
  comboSlot: getCartEntryForComboSlot,
  item: getCartEntryForItem,
  itemOption: getCartEntryForItemOption,
  itemOptionModifier: getCartEntryForItemOptionModifier,
  offer: getCartEntryForOfferDiscount,
  systemwideOffer: getCartEntryForOfferDiscount,
  configOffer: getCartEntryForOfferDiscount,
};

/** The one place where a menu object of the content service and the guest's choices become a line. */
export function createCartEntry({ item, ...options }: Options & { item: MenuObject }): CartEntry {
  const type = item._type || item.type;
  const build = BUILDERS[type ?? ''];
  if (build) return build(item as never, options);
  const problem = type
    ? 'trying to derive a type from a non-defined type'
    : '_type or type is missing on item';
  logger.error({ message: `[createCartEntry] ${problem}`, item, options });
  throw new Error(problem);
}
