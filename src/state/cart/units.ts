import { randomUUID } from '@/platform/random';

import type { CartEntry } from './cart-entry';

/**
 * One line for each unit. The first keeps the id, so that the line's reward and its offer still
 * find it.
 */
export function createCartEntriesFromQuantity(entry: CartEntry): CartEntry[] {
  const { quantity, price } = entry;
  const unit = { ...entry, quantity: 1 };
  if (price !== undefined) unit.price = Math.round(price / quantity);
  return Array.from({ length: quantity }, (_, at) => {
    const id = at === 0 ? entry.cartId : randomUUID();
    return { ...unit, cartId: id, lineId: id };
  });
}
