import { CartEntryType } from '@/state/cart/cart-entry';

const OFFER_TYPES: Partial<Record<CartEntryType, CartEntryType>> = {
  [CartEntryType.combo]: CartEntryType.offerCombo,
  [CartEntryType.offerCombo]: CartEntryType.offerCombo,
  [CartEntryType.offerDiscount]: CartEntryType.offerDiscount,
};

/** What a line becomes when an offer is on it. */
export const mapEntryTypeToOfferType = (type: CartEntryType): CartEntryType =>
  OFFER_TYPES[type] ?? CartEntryType.offerItem;
