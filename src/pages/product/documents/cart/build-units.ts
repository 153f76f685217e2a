import { randomUUID } from '@/platform/random';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { TransformedCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';

/** Lines of the cart for one unit of the product: itself, and what was chosen beyond its slots. */
export interface Unit {
  mainEntry?: CartEntry;
  upsellEntries: CartEntry[];
}

/** The first unit is the line that is changed, if there is one; the others are new. */
export const buildUnits = (quantity: number, buildOne: () => TransformedCartItem): Unit[] =>
  Array.from({ length: quantity }, (_, at) => {
    const { mainEntry, upsellEntries } = buildOne();
    if (at === 0 || !mainEntry) return { mainEntry, upsellEntries };
    const cartId = randomUUID();
    return { mainEntry: { ...mainEntry, cartId, lineId: cartId }, upsellEntries };
  });
