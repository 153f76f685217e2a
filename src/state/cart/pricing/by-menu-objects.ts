import { checkIsBogoOfferItem } from '@/state/loyalty/discounts';
import type { useMenuPricingContext } from '@/state/menu/pricing/context';

import { CartEntryType, type CartEntry } from '../cart-entry';
import { mapChanged, repriceModifiers, withPrice } from './with-price';

type MenuPricing = Pick<
  ReturnType<typeof useMenuPricingContext>,
  'pricingFunction' | 'priceForItemInComboSlotSelection' | 'priceForItemOptionModifier'
>;

/** By the content-fetched menu, which gives new prices only to what has one already. */
export function repriceByMenuObjects(
  { pricingFunction, priceForItemInComboSlotSelection, priceForItemOptionModifier }: MenuPricing,
  entries: CartEntry[],
): CartEntry[] {
  const priceOfItem = (item: CartEntry, parent?: CartEntry, combo?: CartEntry) => {
    if (!parent) return pricingFunction({ item, quantity: item.quantity });
    // A meal's price covers its main item, an offer's what it brings.
    const isCovered = parent.type !== CartEntryType.comboSlot;
    if (isCovered || typeof item.price !== 'number') return undefined;
    return item.enableUpsellPricing
      ? priceForItemInComboSlotSelection({ combo, comboSlot: parent, selectedItem: item })
      : 0;
  };
  const reprice = (entry: CartEntry, parent?: CartEntry, combo?: CartEntry): CartEntry => {
    if (entry.type === CartEntryType.item) {
      const modifiers = repriceModifiers(entry, (itemOption, modifier) =>
        priceForItemOptionModifier({ item: entry, itemOption, modifier }),
      );
      return withPrice(entry, priceOfItem(entry, parent, combo), modifiers);
    }
    // The gateway builds lines without prices.
    const hasPrice = !parent || typeof entry.price === 'number';
    const isCombo = entry.type === CartEntryType.combo;
    const isBogoOffer = checkIsBogoOfferItem(entry);
    const price =
      hasPrice && (isCombo || isBogoOffer)
        ? pricingFunction({ item: entry, quantity: entry.quantity, isBogoOffer })
        : entry.price;
    const enclosing = isCombo ? entry : combo;
    const children = mapChanged(entry.children, (child) => reprice(child, entry, enclosing));
    return withPrice(entry, price, children);
  };
  return mapChanged(entries, (entry) => reprice(entry));
}
