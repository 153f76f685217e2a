import { toaster } from '@/components/toaster';
import type { CartEntry } from '@/state/cart/cart-entry';
import { readCartEntries } from '@/state/cart/operations/lines';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useFormatMessage } from '@/state/intl/format-message';

import { getUserModifications } from '../configuration';
import { useProductWizardContext } from '../context';

/** Puts lines into the cart, each in its own place if it has one, and says so once. */
export function usePlaceEntries() {
  const formatMessage = useFormatMessage();
  const wizard = useProductWizardContext();
  const { addItemToCart, updateCartEntry } = useCartOperations();

  return (entries: readonly CartEntry[]): void => {
    const known = new Set(readCartEntries().map(({ cartId }) => cartId));
    const isNew = ({ cartId }: CartEntry) => !known.has(cartId);
    const added = entries.filter(isNew);
    const updated = entries.filter((entry) => !isNew(entry));
    const { pickerAspects, comboSlot, modifiers } = getUserModifications(wizard.menuObject, wizard);
    const selectionAttrs = {
      itemModified: modifiers,
      comboSlotSelection: comboSlot,
      pickerAspectSelection: pickerAspects,
    };
    const [first, ...others] = added;
    for (const entry of added) addItemToCart(entry, selectionAttrs, others.length === 0);
    if (first && others.length > 0) {
      const text = formatMessage(
        { id: 'addToCartMultipleSuccess' },
        { itemName: first.name, quantity: others.length },
      );
      toaster.addToCartToast(text, first.image);
    }
    // One word is enough when all that happens is that there are more of the same.
    const isToldAlready = updated.every(({ _id }) => added.some((entry) => entry._id === _id));
    for (const entry of updated) updateCartEntry(entry, entry.cartId, isToldAlready);
  };
}
