import type { CartEntry, MinimalCartEntry } from '@/state/cart/cart-entry';
import { MAX_CART_QUANTITY } from '@/state/cart/limits';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';

/** How many more units of a product the order takes. */
export function getUnitsLeft(
  product: MenuEntryDto,
  {
    cartEntries,
    waitingEntries,
    cartIdEditing,
  }: {
    cartEntries: readonly Pick<CartEntry, '_id' | 'cartId' | 'quantity'>[];
    /** A change that waits has the `cartId` of the line that it will replace. */
    waitingEntries: readonly Pick<MinimalCartEntry, 'id' | 'cartId' | 'quantity'>[];
    /** The line that is being changed doesn't stand in its own way. */
    cartIdEditing?: string;
  },
): number {
  const lines = new Map<string, { id: string; quantity: number }>();
  for (const { cartId, _id, quantity } of cartEntries) lines.set(cartId, { id: _id, quantity });
  for (const { cartId, id, quantity } of waitingEntries) lines.set(cartId, { id, quantity });
  if (cartIdEditing) lines.delete(cartIdEditing);
  const inCart = [...lines.values()].reduce(
    (sum, { id, quantity }) => (id === product.id ? sum + quantity : sum),
    0,
  );
  return (product.quantity?.max ?? MAX_CART_QUANTITY) - inCart;
}
