/*
 * Works out what one chosen modifier adds to an item's price, by the codes of the till. The two
 * pricing rules at the end first decide whether the choice is free, then hand the rest to
 * priceForItemOptionModifierPlu, which multiplies the price of the code it finds by a count. No
 * state is kept between calls.
 */
import { isDefaultOrLess } from '../documents/modifiers';
import type { MenuItemOption, MenuModifier } from '../documents/menu-data';
import {
  computeCompositeModifierPlu,
  computeSimpleModifierPlu,
  getVendorConfig,
  reduceMultiConstantPluQuantity,
  type PluPrices,
} from '../plu';
import { PluTypes, type WithVendorConfigs } from '../pos-vendors';

type Maybe<T> = T | null | undefined;

/** Of the menu or of the cart. */
type PricedModifier = WithVendorConfigs &
  Pick<MenuModifier, 'default' | 'modifierMultiplier'> & { quantity?: number | null };

interface ModifierOnItem {
  item: Maybe<WithVendorConfigs>;
  modifier: PricedModifier;
  vendor: Maybe<string>;
  prices: Maybe<PluPrices>;
}

type ModifierOfOption = ModifierOnItem & {
  itemOption: Pick<MenuItemOption, 'options' | 'upsellModifier' | 'allowMultipleSelections'>;
};

/** The code to charge: of the modifier on this item if it has a price, else the modifier's own. */
export function computePluForItemOptionModifier({
  item,
  modifier,
  vendor,
  prices,
}: ModifierOnItem): string | null {
  // A price of 0 counts as a price, so a composite code listed at 0 wins and the modifier's own
  // code isn't tried.
  const hasPrice = (plu: string | null) => plu !== null && typeof prices?.[plu] === 'number';
  const composite = computeCompositeModifierPlu({ item, modifier, vendor });
  if (hasPrice(composite)) return composite;
  const own = computeSimpleModifierPlu({ modifier, vendor });
  return hasPrice(own) ? own : null;
}

export function priceForItemOptionModifierPlu(input: ModifierOnItem): number {
  const { modifier, vendor, prices } = input;
  const plu = computePluForItemOptionModifier(input);
  const config = getVendorConfig(modifier, vendor);
  if (!plu || !config) return 0;
  // With several codes the count comes from them and the modifier's own quantity is left out: ADD
  // 1 with a 1/2 gives 1.5, so 80 becomes 120.
  const count =
    config.pluType === PluTypes.MULTI_CONSTANT
      ? reduceMultiConstantPluQuantity(config.multiConstantPlus)
      : modifier.quantity || 1;
  return (prices?.[plu] ?? 0) * count;
}

/** Only more than what comes with the item costs anything. */
export const priceForItemOptionModifierBooleanOrStepper = (input: ModifierOfOption): number =>
  isDefaultOrLess(input.itemOption, input.modifier) && !input.itemOption.upsellModifier
    ? 0
    : priceForItemOptionModifierPlu(input);

export function priceForItemOptionModifierSelection(input: ModifierOfOption): number {
  const { itemOption, modifier } = input;
  // A default is free unless the option upsells; an option with multiple selections adds 0 here in
  // either case.
  const isIncluded = modifier.default && !itemOption.upsellModifier;
  return itemOption.allowMultipleSelections || isIncluded
    ? 0
    : priceForItemOptionModifierPlu(input);
}
