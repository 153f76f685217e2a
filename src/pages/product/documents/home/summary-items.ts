import type { FormatMessage } from '@/state/intl/format-message';
import type { MenuItem, MenuItemOption, MenuModifier } from '@/state/menu/documents/menu-data';
import { getItemOptions, getModifiers } from '@/state/menu/documents/modifiers';
import { isCombo } from '@/state/menu/menu-utils';
import type { MenuPricing } from '@/state/menu/pricing/context';
import { ModifierType } from '@/state/menu/unified/modifiers';

import type { SlotRow } from '../../frame/product-rows';
import type { Configuration } from '../configuration';
import { FallbackImageSvg } from '../fallback-image';
import { getModifierType, isChoiceOption } from '../item-options';
import { isCustomizable, type SlotModifiers } from '../selections';

/** What was chosen in an option, in words. */
function computeModifierSelectionLabel(
  option: MenuItemOption,
  modifier: MenuModifier,
  quantity: number,
  formatMessage: FormatMessage,
): string {
  const optionName = option.name?.locale ?? '';
  const { prefix, multiplier = 0 } = modifier.modifierMultiplier ?? {};
  switch (getModifierType(option)) {
    case ModifierType.SINGLE_CHOICE:
      return modifier.name?.locale ?? '';
    case ModifierType.MULTIPLE_CHOICE:
      return `${quantity > 1 ? `${quantity} ` : ''}${modifier.name?.locale ?? ''}`;
    case ModifierType.NUMERIC:
      return `${multiplier} ${optionName}`;
    case ModifierType.CHECKBOX:
      if (!multiplier) return formatMessage({ id: 'noModifier' }, { name: optionName });
  }
  return `${prefix?.locale ?? ''} ${optionName}`.trim();
}

/** What differs from how the item comes, and what was chosen from a list. */
function getProductPropsSelections(
  item: MenuItem,
  modifiers: SlotModifiers,
  pricing: MenuPricing,
  formatMessage: FormatMessage,
) {
  return getItemOptions(item).flatMap((itemOption) => {
    const quantities = modifiers[itemOption._key ?? ''] ?? {};
    const isFromList = isChoiceOption(itemOption);
    return getModifiers(itemOption).flatMap((modifier) => {
      const quantity = quantities[modifier._key ?? ''] ?? 0;
      if (quantity <= 0 || (!isFromList && modifier.default)) return [];
      const chosen = { ...modifier, quantity };
      return {
        name: computeModifierSelectionLabel(itemOption, modifier, quantity, formatMessage),
        multiplier: modifier.modifierMultiplier?.multiplier ?? 0,
        price: pricing.priceForItemOptionModifier({ item, itemOption, modifier: chosen }),
      };
    });
  });
}

const stringify = (image: object | null | undefined) => (image ? JSON.stringify(image) : undefined);

/** The parts of the product, with what was chosen in each and what that costs. */
export function transformUserSelectionsToSummaryItems(
  { selectedProduct, userSelections }: Configuration,
  pricing: MenuPricing,
  formatMessage: FormatMessage,
): SlotRow[] {
  const combo = isCombo(selectedProduct) ? selectedProduct : null;
  const rows = Object.entries(userSelections.comboSlot).map(([slotKey, slot]): SlotRow => {
    const { comboSlot, selectedItem: item } = slot;
    if (!item) {
      const picture = comboSlot?.options?.[0]?.option?.image ?? selectedProduct.image;
      const name = comboSlot?.name?.locale ?? '';
      return { slotKey, isCustomizable: false, name, image: stringify(picture) };
    }
    const modifiers = userSelections.modifiers[slotKey] ?? {};
    const selections = getProductPropsSelections(item, modifiers, pricing, formatMessage);
    const selectedOption = comboSlot?.options?.find((choice) => choice?.option?._id === item._id);
    return {
      slotKey,
      isCustomizable: isCustomizable(slot),
      name: item.name?.locale ?? '',
      image: stringify(item.image),
      selections,
      price: selections.reduce(
        (sum, { price }) => sum + price,
        pricing.priceForComboSlotSelection({ combo, comboSlot, selectedOption }),
      ),
    };
  });
  const fallbackImage = rows.some(({ image }) => image) ? FallbackImageSvg : undefined;
  return rows.map((row) => ({ ...row, fallbackImage }));
}
