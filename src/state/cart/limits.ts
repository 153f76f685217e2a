import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';

import type { CartEntry } from './cart-entry';

/** The most units of one product in the cart, whatever its own limit. */
export const MAX_CART_QUANTITY = 9;
export const MIN_CART_QUANTITY = 1;
/** The most units of an add-on that sets no maximum of its own. */
export const MAX_ADD_ON_QUANTITY = 6;

interface Limited {
  _id?: string | null;
  menuObjectSettings?: { limitPerOrder?: number | null } | null;
}
type MaybeLimited = Limited | null | undefined;

export const getMenuObjectLimitPerOrder = (menuObject: MaybeLimited): number | undefined =>
  menuObject?.menuObjectSettings?.limitPerOrder ?? undefined;

/** Units ordered for themselves; what is in a meal doesn't count. */
export function getMenuObjectQuantityInCart(
  cartEntries: readonly Pick<CartEntry, '_id' | 'quantity'>[] | null | undefined,
  id: string | null | undefined,
): number {
  if (!id) return 0;
  return (cartEntries ?? []).reduce(
    (sum, entry) => (entry._id === id ? sum + entry.quantity : sum),
    0,
  );
}

export function getMenuObjectMaxCartQuantity(menuObject: MaybeLimited): number {
  const limit = getMenuObjectLimitPerOrder(menuObject);
  return limit && limit >= 1 ? Math.min(Math.floor(limit), MAX_CART_QUANTITY) : MAX_CART_QUANTITY;
}

/** Whether `quantityToAdd` more units of a product fit into the cart. */
export function getMenuObjectCartQuantity({
  menuObject,
  quantityToAdd = 1,
  cartEntries,
  cartIdEditing,
  unifiedMenuEntry,
}: {
  menuObject?: MaybeLimited;
  quantityToAdd?: number;
  cartEntries?: readonly Pick<CartEntry, '_id' | 'quantity' | 'cartId'>[] | null;
  /** The line that is being changed doesn't stand in its own way. */
  cartIdEditing?: string | null;
  unifiedMenuEntry?: Pick<MenuEntryDto, 'id' | 'quantity'> | null;
}): { availableCartQuantity: number; maxCartQuantity: number; maxCartQuantityMet: boolean } {
  const unifiedMax = unifiedMenuEntry?.quantity?.max;
  const id = unifiedMax ? unifiedMenuEntry.id : menuObject?._id;
  if (!id) {
    return {
      availableCartQuantity: MAX_CART_QUANTITY,
      maxCartQuantity: MAX_CART_QUANTITY,
      maxCartQuantityMet: false,
    };
  }
  const others = cartEntries?.filter(({ cartId }) => cartId !== cartIdEditing);
  const maxCartQuantity = unifiedMax || getMenuObjectMaxCartQuantity(menuObject);
  const availableCartQuantity = maxCartQuantity - getMenuObjectQuantityInCart(others, id);
  return {
    availableCartQuantity,
    maxCartQuantity,
    maxCartQuantityMet: quantityToAdd > availableCartQuantity,
  };
}
