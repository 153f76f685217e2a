import { checkIsBogoOfferItem } from '@/state/loyalty/discounts';
import type { useMenuPricingContext } from '@/state/menu/pricing/context';

import { CartEntryType, type CartEntry } from '../cart-entry';
import { mapChanged, repriceModifiers, withPrice } from './with-price';

type MenuPricing = Pick<
  ReturnType<typeof useMenuPricingContext>,
  'pricingFunction' | 'priceForItemInComboSlotSelection' | 'priceForItemOptionModifier'
>;

/** By the content-fetched menu. What is in a line costs only what it adds to the line's price. */
export function repriceByMenuObjects(
  { pricingFunction, priceForItemInComboSlotSelection, priceForItemOptionModifier }: MenuPricing,
  entries: CartEntry[],
): CartEntry[] {
  const priceWithin = (parent: CartEntry, item: CartEntry, combo?: CartEntry) => {
    // A meal's price covers its main item, an offer's what it brings.
    if (parent.type !== CartEntryType.comboSlot) return undefined;
    return item.enableUpsellPricing
      ? priceForItemInComboSlotSelection({ combo, comboSlot: parent, selectedItem: item })
      : 0;
  };
  const reprice = (entry: CartEntry, parent?: CartEntry, combo?: CartEntry): CartEntry => {
    const { quantity } = entry;
    if (entry.type === CartEntryType.item) {
      const price = parent
        ? priceWithin(parent, entry, combo)
        : pricingFunction({ item: entry, quantity });
      const modifiers = repriceModifiers(entry, (itemOption, modifier) =>
        priceForItemOptionModifier({ item: entry, itemOption, modifier }),
      );
      return withPrice(entry, price, modifiers);
    }
    const isCombo = entry.type === CartEntryType.combo;
    const isBogoOffer = checkIsBogoOfferItem(entry);
    const price =
      !parent && (isCombo || isBogoOffer)
        ? pricingFunction({ item: entry, quantity, isBogoOffer })
        : entry.price;
    const enclosing = isCombo ? entry : combo;
    const children = mapChanged(entry.children, (child) => reprice(child, entry, enclosing));
    return withPrice(entry, price, children);
  };
  return mapChanged(entries, (entry) => reprice(entry));
}
