import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import type { CartEntry } from '@/state/cart/cart-entry';
import { readCartEntries } from '@/state/cart/operations/lines';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useFormatMessage } from '@/state/intl/format-message';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Asks before a line leaves the cart. */
export function useConfirmRemoveItem(announce: (text: string) => void) {
  const formatMessage = useFormatMessage();
  const { removeFromCart } = useCartOperations();
  const [RemoveDialog, openRemoveDialog, pendingLine] = useDialogModal<CartEntry>({
    showCancel: true,
    modalAppearanceEventMessage: 'Confirmation: Remove item from cart',
    onConfirm: (entry) => {
      if (!entry) return;
      announce(formatMessage({ id: 'removeFromCartSuccess' }, { itemName: entry.name }));
      removeFromCart(entry);
    },
  });

  const confirmRemoveItemFromCart = useStableCallback((cartId: string): void => {
    const entry = readCartEntries().find((line) => line.cartId === cartId);
    if (entry) openRemoveDialog(entry);
  });
  return { RemoveDialog, pendingLine, confirmRemoveItemFromCart };
}
