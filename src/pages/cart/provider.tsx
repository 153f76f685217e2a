import type { ReactNode } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { CartContext, CartLinesContext, type CartContextValue } from './context';
import { useAnnouncer } from './context-hooks/use-announcer';
import { useConfirmRemoveItem } from './context-hooks/use-confirm-remove-item';
import { useCartValue } from './use-cart-value';

/** Prices the cart for as long as one of its screens is open. */
export function CartProvider({ children }: { children: ReactNode }) {
  const formatMessage = useFormatMessage();
  const announcer = useAnnouncer();
  const { RemoveDialog, pendingLine, confirmRemoveItemFromCart } = useConfirmRemoveItem(
    announcer.announceA11yCartMessage,
  );
  const value = useMemoAll<CartContextValue>({
    ...useCartValue(),
    ...announcer,
    confirmRemoveItemFromCart,
  });
  const { isOrderPriceLoading, announceA11yCartMessage } = value;
  const ofLines = useMemoAll({
    isOrderPriceLoading,
    announceA11yCartMessage,
    confirmRemoveItemFromCart,
  });
  return (
    <CartContext.Provider value={value}>
      <CartLinesContext.Provider value={ofLines}>{children}</CartLinesContext.Provider>
      <RemoveDialog
        heading={formatMessage({ id: 'removeItem' })}
        body={formatMessage(
          { id: 'removeItemFromCart' },
          { item: pendingLine?.name ?? '', offerText: '' },
        )}
      />
    </CartContext.Provider>
  );
}
