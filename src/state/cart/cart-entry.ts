/** One line of the cart, a tree: a combo holds its slots, a slot its item. */
export interface CartEntry {
  _id?: string;
  cartId: string;
  sanityId?: string | null;
  lineId?: string;
  type: string;
  name?: string;
  /** Integer cents for the line. */
  price?: number;
  quantity: number;
  isDonation?: boolean;
  isExtra?: boolean;
  isUpsell?: boolean;
  productNumber?: string | null;
  productHierarchy?: Partial<Record<'L1' | 'L2' | 'L3' | 'L4' | 'L5', string>> | null;
  children: CartEntry[];
}

/** The compact line of the unified menu's cart. */
export interface MinimalCartEntry {
  id: string;
  quantity: number;
  menuSelections: unknown[];
}
