/*
 * Builds a MenuPricing from a till's price map and vendor key. createPluPricing ties the helpers
 * above it to that till, whose values stand in when a call gives none of its own. A product's
 * price is its base from pricingFunctionNoSelections plus either the modifiers of an item or the
 * modifiers and slots of a combo; the two selection helpers each return 0 for the other kind, so
 * both can be added without a check. Lines of the cart take the base price alone, or the joint
 * price of an offer that brings a product twice.
 */
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { logger } from '@/utils/logger';

import { assignInclusionComboSlotSelections } from '../documents/combo-slot-partition';
import type { MenuCombo, MenuComboSlot, MenuItem, MenuObject } from '../documents/menu-data';
import { getItemOptions, ModifierComponentStyle } from '../documents/modifiers';
import { isCombo, isItem, isPicker } from '../menu-object-types';
import {
  bestPlusForQuantity,
  computeCompositeModifierPlu,
  computeUpsellModifierPlu,
  concatenateSizePlu,
  getConstantPlu,
  getParentChildPlu,
  getVendorConfig,
  type PluPrices,
} from '../plu';
import { PluTypes, type WithVendorConfigs } from '../pos-vendors';
import type { ComboSlotSelection, ComboSlotSelections, ModifierSelection } from '../selections';
import type { MenuPricing } from './context';
import { getDefaultComboSlotOption } from './default-combo-slot-option';
import {
  priceForItemOptionModifierBooleanOrStepper,
  priceForItemOptionModifierSelection,
} from './modifier-prices';

/** What things cost by the codes under which the restaurant's till rings them up, in cents. */

type Maybe<T> = T | null | undefined;
type Prices = Maybe<PluPrices>;
type Vendor = Maybe<string>;
type Priced = Maybe<MenuObject | CartEntry>;

const isCartEntry = (object: object): object is CartEntry => 'cartId' in object;

export const isCartEntryWithTypeCombo = ({ type }: Pick<CartEntry, 'type'>): boolean =>
  type === CartEntryType.combo;
export const isCartEntryCombo = () => isCartEntryWithTypeCombo;

const getConfig = (object: Priced, vendor: Vendor) =>
  getVendorConfig(object && 'vendorConfigs' in object ? object : null, vendor);

/**
 * The item whose code can change a combo's price. A menu combo names it, while a combo line of the
 * cart gives its first child of type item; anything else has none.
 */
function getMainItem(object: Priced): Maybe<WithVendorConfigs> {
  if (!object) return null;
  if (!isCartEntry(object)) return isCombo(object) ? object.mainItem : null;
  return isCartEntryWithTypeCombo(object)
    ? object.children.find(({ type }) => type === CartEntryType.item)
    : null;
}

/** Some things have a price of their own together with another. */
function findPrice(prices: Prices, plu: Maybe<string>, otherPlu: Maybe<string>): number {
  // The pair's price wins when there is one, even 0; otherwise the first code is priced alone.
  // With 900 at 900 and 900-55 at 850, a main item coded 55 gives 850, and one without a listed
  // pair gives 900.
  if (!prices || !plu) return 0;
  return (otherPlu ? prices[`${plu}-${otherPlu}`] : undefined) ?? (prices[plu] || 0);
}

/** A product as it comes. */
export function pricingFunctionNoSelections(
  object: Priced,
  prices: Prices,
  vendor: Vendor,
  quantity?: number,
): number {
  const config = getConfig(object, vendor);
  const count = quantity || 1;
  const mainItemPlu = getConstantPlu(getVendorConfig(getMainItem(object), vendor));
  switch (config?.pluType) {
    case PluTypes.QUANTITY:
      // The packs already cover the whole count, so it isn't multiplied in again: 3 with packs of
      // 1 at 100 and 2 at 180 come to 180 + 100 = 280.
      return bestPlusForQuantity(config.quantityBasedPlu, prices, count).reduce(
        (sum, { plu }) => sum + findPrice(prices, plu, null),
        0,
      );
    case PluTypes.MULTI_CONSTANT:
      return (config.multiConstantPlus ?? []).reduce(
        (sum, entry) => sum + findPrice(prices, entry?.plu, mainItemPlu) * count,
        0,
      );
    case PluTypes.CONSTANT:
      return findPrice(prices, config.constantPlu, mainItemPlu) * count;
    case PluTypes.SIZE_BASED:
      return findPrice(prices, concatenateSizePlu(config.sizeBasedPlu), mainItemPlu) * count;
    case PluTypes.PARENT_CHILD: {
      const { plu, childPlu } = config.parentChildPlu ?? {};
      // Both lookups fall back to the parent's own price when their pair has none. With 31 at 60
      // and no 31-4 listed, the sum is 60 + 60 = 120.
      return (findPrice(prices, plu, mainItemPlu) + findPrice(prices, plu, childPlu)) * count;
    }
    // No configuration for this vendor, `ignore` and unknown types end here.
    default:
      return 0;
  }
}

const priceComboSlotUpsellModifier = ({
  modifier,
  prices,
  vendor,
}: {
  modifier: Maybe<WithVendorConfigs>;
  prices: PluPrices;
  vendor: Vendor;
}): number => findPrice(prices, computeUpsellModifierPlu({ modifier, vendor }), null);

/** What the till charges for an item within that meal; nothing when it has no such price. */
export function priceComboSlotComposite({
  combo,
  selectedItem,
  prices,
  vendor,
}: {
  combo: Maybe<MenuCombo | CartEntry>;
  selectedItem: Maybe<MenuItem | CartEntry>;
  prices: Prices;
  vendor: Vendor;
}): number | undefined {
  const plu = computeCompositeModifierPlu({ item: combo, modifier: selectedItem, vendor });
  const price = plu ? prices?.[plu] : undefined;
  // Undefined means that no such price is listed, which lets the caller fall back to the
  // difference from the default; a listed 0 is an answer and is kept.
  return prices && price !== undefined
    ? price + priceComboSlotUpsellModifier({ modifier: selectedItem, prices, vendor })
    : undefined;
}

/** How much more an item costs than what is usually in the slot. */
export const priceComboSlotDelta = (
  defaultOption: Maybe<Pick<ComboSlotSelection['option'], 'option'>>,
  selectedItem: Priced,
  prices: Prices,
  vendor: Vendor,
): number =>
  Math.max(
    0,
    pricingFunctionNoSelections(selectedItem, prices, vendor) -
      pricingFunctionNoSelections(defaultOption?.option, prices, vendor),
  );

export const isOptionInComboSlot = (
  comboSlot: Pick<MenuComboSlot, 'options'>,
  { _key }: Pick<ComboSlotSelection['option'], '_key'>,
): boolean => Boolean(_key && comboSlot.options?.some((option) => option?._key === _key));

export function priceForItemModifierSelections({
  item,
  quantity,
  modifierSelections,
  prices,
  priceForItemOptionModifier,
}: {
  item: Maybe<MenuObject>;
  quantity: number;
  modifierSelections: readonly ModifierSelection[];
  prices?: Prices;
  priceForItemOptionModifier: MenuPricing['priceForItemOptionModifier'];
}): number {
  if (!item || !isItem(item)) return 0;
  const options = getItemOptions(item);
  const sum = modifierSelections.reduce((total, { _key, modifier }) => {
    const itemOption = options.find((option) => option._key === _key);
    // A choice whose option the item doesn't have is logged and adds nothing, which leaves the
    // rest of the sum intact.
    if (!itemOption) {
      const message = 'No ItemOption found for modifier';
      logger.warn({ itemId: item._id, message, modifier });
      return total;
    }
    return total + priceForItemOptionModifier({ item, itemOption, modifier, prices });
  }, 0);
  return sum * quantity;
}

export function priceForComboSelections({
  combo,
  quantity,
  modifierSelections,
  comboSlotSelections,
  prices,
  vendor,
  priceForItemOptionModifier,
  priceForComboSlotSelection,
}: {
  combo: Maybe<MenuObject>;
  quantity: number;
  modifierSelections: readonly ModifierSelection[];
  comboSlotSelections: ComboSlotSelections;
  prices: Prices;
  vendor: Vendor;
} & Pick<MenuPricing, 'priceForItemOptionModifier' | 'priceForComboSlotSelection'>): number {
  if (!combo || !isCombo(combo)) return 0;
  // Priced for a single item, since units and the combo's quantity are multiplied in further down;
  // passing a quantity here would count it twice.
  const priceOfModifiers = (item: Maybe<MenuObject>, chosen: readonly ModifierSelection[]) =>
    priceForItemModifierSelections({
      item,
      quantity: 1,
      modifierSelections: chosen,
      prices,
      priceForItemOptionModifier,
    });

  const priceOfSlot = (comboSlot: MenuComboSlot): number => {
    const { selections } = comboSlotSelections[comboSlot._id] ?? {};
    // Separates what fits within the slot's maximum from what goes beyond it. With a maximum of 2,
    // two fries and one salad leave the salad excluded, so it costs its full 350 rather than the
    // 150 it has over fries.
    return assignInclusionComboSlotSelections(selections, comboSlot.maxAmount).reduce(
      (sum, { option, quantity: units, excludedAmount }) => {
        const item = option.option;
        // When the same item was chosen more than once in a slot, the first selection's option
        // sets the surcharge.
        const first = selections?.find((selection) => selection.option.option?._id === item?._id);
        const slotPrice = excludedAmount
          ? pricingFunctionNoSelections(item, prices, vendor, excludedAmount)
          : priceForComboSlotSelection({
              combo,
              comboSlot,
              selectedOption: first?.option,
              prices,
              vendor,
            });
        // Two items of one slot may offer the same options.
        const chosen = modifierSelections.filter(
          ({ comboSlotId, itemId }) => comboSlotId === comboSlot._id && itemId === item?._id,
        );
        // The slot price is added once per entry, as an excluded amount is already counted in it,
        // while modifiers are priced for one unit and multiplied here. Two salads at 150 more,
        // each with bacon at 70, add 150 + 2 * 70 = 290.
        return sum + slotPrice + priceOfModifiers(item, chosen) * units;
      },
      0,
    );
  };

  // Modifiers without a slot id belong to the main item.
  const ofMainItem = modifierSelections.filter(({ comboSlotId }) => !comboSlotId);
  const slots = combo.options?.filter((slot) => slot !== null) ?? [];
  return (
    slots.reduce(
      (sum, slot) => sum + priceOfSlot(slot),
      combo.mainItem ? priceOfModifiers(combo.mainItem, ofMainItem) : 0,
    ) * quantity
  );
}

/** An offer that brings the same product twice has one price for both. */
function priceOfBogoOffer(offer: CartEntry, prices: Prices, vendor: string): number {
  const own = getVendorConfig(offer, vendor);
  const inner = getVendorConfig(offer.children[1]?.children[0], vendor);
  // The offer's own constant code comes before that of the product inside its second child. Once
  // either code exists it decides alone: without a listed price the result is 0, and the parent
  // and child codes aren't tried.
  const constantPlu = own?.constantPlu || inner?.constantPlu;
  if (constantPlu) return prices?.[constantPlu] ?? 0;
  return (
    findPrice(prices, inner?.parentChildPlu?.plu, null) +
    findPrice(prices, getParentChildPlu(inner), null)
  );
}

export function createPluPricing(till: { prices: Prices; vendor: Vendor }): MenuPricing {
  // A composite price, even 0, replaces the comparison with the slot's default. Without one, salad
  // at 350 where fries at 200 are the default costs 150. The till's values fill in only what is
  // undefined; prices given as null stay null and the result is 0.
  const priceForItemInComboSlotSelection: MenuPricing['priceForItemInComboSlotSelection'] = ({
    combo,
    comboSlot,
    selectedItem,
    prices = till.prices,
    vendor = till.vendor,
  }) =>
    (combo && priceComboSlotComposite({ combo, selectedItem, prices, vendor })) ??
    priceComboSlotDelta(getDefaultComboSlotOption(comboSlot), selectedItem, prices, vendor);

  const priceForComboSlotSelection: MenuPricing['priceForComboSlotSelection'] = ({
    combo,
    comboSlot,
    selectedOption,
    prices,
    vendor,
  }) => {
    const selectedItem = selectedOption?.option;
    if (!comboSlot || !selectedItem || isPicker(selectedItem)) return 0;
    // A surcharge needs both the option's own flag and its presence in this slot; otherwise the
    // item adds 0.
    if (!selectedOption.enableUpsellPricing || !isOptionInComboSlot(comboSlot, selectedOption)) {
      return 0;
    }
    return priceForItemInComboSlotSelection({ combo, comboSlot, selectedItem, prices, vendor });
  };

  const priceForItemOptionModifier: MenuPricing['priceForItemOptionModifier'] = ({
    item,
    itemOption,
    modifier,
    prices = till.prices,
  }) => {
    // Menu combos add nothing here, as their modifiers are priced on the main item and the slots'
    // items; combo lines of the cart do pass.
    if (!item || !itemOption || !modifier || (!isCartEntry(item) && isCombo(item))) return 0;
    // A line of the cart holds what was chosen, not what there was to choose from.
    const option = isCartEntry(itemOption) ? {} : itemOption;
    const style = 'componentStyle' in option ? option.componentStyle : undefined;
    // Without a style, as with a line of the cart, the selection rule applies.
    const price =
      style && style !== ModifierComponentStyle.Selector
        ? priceForItemOptionModifierBooleanOrStepper
        : priceForItemOptionModifierSelection;
    return price({ item, itemOption: option, modifier, prices, vendor: till.vendor });
  };

  const pricingFunction: MenuPricing['pricingFunction'] = ({
    item,
    quantity: wanted,
    modifierSelections = [],
    comboSlotSelections = {},
    prices = till.prices,
    vendor = till.vendor,
    isBogoOffer = false,
  }) => {
    if (!item) return 0;
    const quantity = wanted || 1;
    // Selections passed along with a line of the cart are ignored, and the joint price of a
    // doubled product isn't multiplied by the quantity.
    if (isCartEntry(item)) {
      return isBogoOffer && vendor
        ? priceOfBogoOffer(item, prices, vendor)
        : pricingFunctionNoSelections(item, prices, vendor, quantity);
    }
    const choices = { quantity, modifierSelections, prices, priceForItemOptionModifier };
    return (
      pricingFunctionNoSelections(item, prices, vendor, quantity) +
      priceForItemModifierSelections({ item, ...choices }) +
      priceForComboSelections({
        combo: item,
        ...choices,
        comboSlotSelections,
        vendor,
        priceForComboSlotSelection,
      })
    );
  };

  return {
    allPricingDependenciesAreSettled: Boolean(till.prices && till.vendor),
    pricingFunction,
    priceForItemInComboSlotSelection,
    priceForComboSlotSelection,
    priceForItemOptionModifier,
  };
}
