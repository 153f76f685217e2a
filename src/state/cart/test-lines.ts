import type { CartEntry } from './cart-entry';

/** For tests: a line with one of a product, whose id also names all else. */
export const lineOf = (_id: string, more: Partial<CartEntry> = {}): CartEntry => ({
  _id,
  cartId: _id,
  type: 'Item',
  name: _id,
  quantity: 1,
  children: [],
  ...more,
});
