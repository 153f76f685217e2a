/*
 * Builds a MenuPricing from the restaurant's entities, each looked up by id with the function
 * passed in. A product's price is its entity's default plus the chosen modifiers, and for a combo
 * also what the slots' items cost within it, times the quantity. An entity, option or override
 * that isn't found adds 0, so sums come out even before the data is there; `isSettled` is handed
 * through so that callers can tell the difference.
 */
import type { OptionsFragment, PricingAndAvailabilityFragment } from '@/generated/graphql-gateway';

import type { MenuObject } from '../documents/menu-data';
import { isCombo, isPicker } from '../menu-object-types';
import type { ComboSlotSelections, ModifierSelection } from '../selections';
import type { MenuPricing } from './context';

/** What things cost by what the gateway says of each at the restaurant, in cents. */

type Maybe<T> = T | null | undefined;
type PricedEntity = PricingAndAvailabilityFragment & OptionsFragment;
type GetStoreMenuEntity = (id: string) => Maybe<PricedEntity>;

/** Products are known by their `_id`, options and modifiers by their `_key`. */
export function getMenuEntityKey(record: Maybe<object>): string {
  const { _id, _key } = (record ?? {}) as { _id?: string; _key?: string | null };
  return _id ?? _key ?? '';
}

export function computeModifiersPrice({
  storeMenuOptions,
  modifierSelections,
}: {
  storeMenuOptions: PricedEntity['options'];
  modifierSelections: readonly { _key?: string | null; modifier: object }[];
}): number {
  // Two matches are needed, first the option group by the selection's key, then the modifier
  // within it; if either is missing the choice adds 0. A modifier's quantity isn't counted.
  return modifierSelections.reduce((sum, selection) => {
    const group = storeMenuOptions?.find(({ id }) => id === getMenuEntityKey(selection));
    const key = getMenuEntityKey(selection.modifier);
    return sum + (group?.options?.find(({ id }) => id === key)?.price ?? 0);
  }, 0);
}

export function computeComboSlotsPrice({
  combo,
  comboSlotSelections,
  modifierSelections,
  getStoreMenuEntity,
  priceForItemInComboSlotSelection,
}: {
  combo: Extract<MenuObject, { __typename?: 'Combo' }>;
  comboSlotSelections: ComboSlotSelections;
  modifierSelections: readonly ModifierSelection[];
  getStoreMenuEntity: GetStoreMenuEntity;
  priceForItemInComboSlotSelection: MenuPricing['priceForItemInComboSlotSelection'];
}): number {
  let total = 0;
  for (const [slotId, { selections }] of Object.entries(comboSlotSelections)) {
    const ofSlot = modifierSelections.filter(({ comboSlotId }) => comboSlotId === slotId);
    for (const { option } of selections) {
      const item = option.option;
      if (!item) continue;
      // A picker adds no price of its own, though modifiers of its options can still count below.
      if (!isPicker(item)) total += priceForItemInComboSlotSelection({ combo, selectedItem: item });
      if (item.options?.length) {
        const storeMenuOptions = getStoreMenuEntity(item._id)?.options;
        total += computeModifiersPrice({ storeMenuOptions, modifierSelections: ofSlot });
      }
    }
  }
  return total;
}

export function createStoreMenuPricing(
  getStoreMenuEntity: GetStoreMenuEntity,
  isSettled: boolean,
): MenuPricing {
  const priceForItemInComboSlotSelection: MenuPricing['priceForItemInComboSlotSelection'] = ({
    combo,
    selectedItem,
  }) => {
    if (!combo || !selectedItem) return 0;
    const overrides = getStoreMenuEntity(getMenuEntityKey(selectedItem))?.price?.overrides;
    // The first override whose key contains the combo's key is the price inside it: `a/meal` at
    // 150 fits the combo `meal`. Without one the item adds 0, not its default price.
    return overrides?.find(({ key }) => key.includes(getMenuEntityKey(combo)))?.price ?? 0;
  };

  const pricingFunction: MenuPricing['pricingFunction'] = ({
    item,
    quantity = 1,
    modifierSelections = [],
    comboSlotSelections = {},
  }) => {
    const entity = getStoreMenuEntity(getMenuEntityKey(item));
    const combo = item && '_type' in item && isCombo(item) ? item : undefined;
    // A combo takes its base price from its own entity, but its modifiers belong to the main item,
    // so the options are read from that item's entity.
    const { options } = (combo ? getStoreMenuEntity(combo.mainItem?._id ?? '') : entity) ?? {};
    const price =
      (Number(entity?.price?.default) || 0) +
      computeModifiersPrice({ storeMenuOptions: options, modifierSelections });
    const slotsPrice = combo
      ? computeComboSlotsPrice({
          combo,
          comboSlotSelections,
          modifierSelections,
          getStoreMenuEntity,
          priceForItemInComboSlotSelection,
        })
      : 0;
    // Both sums are for one product until here. Only an undefined quantity becomes 1, so 0 gives
    // 0.
    return (price + slotsPrice) * quantity;
  };

  return {
    allPricingDependenciesAreSettled: isSettled,
    pricingFunction,
    priceForItemInComboSlotSelection,
    priceForComboSlotSelection: ({ combo, selectedOption }) => {
      const selectedItem = selectedOption?.option;
      return selectedItem && !isPicker(selectedItem)
        ? priceForItemInComboSlotSelection({ combo, selectedItem })
        : 0;
    },
    priceForItemOptionModifier: ({ item, itemOption, modifier }) => {
      const itemKey = getMenuEntityKey(item);
      const _key = getMenuEntityKey(itemOption);
      if (!itemKey || !_key || !modifier || (item && '_type' in item && isCombo(item))) return 0;
      // The single modifier is wrapped as a selection so that it takes the same lookup as a whole
      // list.
      return computeModifiersPrice({
        storeMenuOptions: getStoreMenuEntity(itemKey)?.options,
        modifierSelections: [{ _key, modifier }],
      });
    },
  };
}
