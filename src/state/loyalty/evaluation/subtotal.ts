import { CartEntryType } from '@/state/cart/cart-entry';
import { DiscountTypes } from '@/state/menu/menu-object-types';

type Maybe<T> = T | null | undefined;

interface PricedOrder {
  cart?: Maybe<{
    subTotalCents?: number | null;
    cartEntries?: Maybe<readonly Maybe<{ type?: string | null }>[]>;
    discounts?: Maybe<readonly Maybe<{ name?: string | null; value?: number | null }>[]>;
  }>;
}

/** What the cart costs without the offer on the whole order, in cents: the offer's own minimum. */
export function getServerOrderSubtotalBeforeOfferDiscounts(
  serverOrder: Maybe<PricedOrder>,
): number {
  const { subTotalCents, cartEntries, discounts } = serverOrder?.cart ?? {};
  const hasDiscountOffer = cartEntries?.some(
    (entry) => entry?.type === CartEntryType.offerDiscount,
  );
  const offerDiscounts = (discounts ?? []).filter(
    (discount) => hasDiscountOffer && discount?.name === DiscountTypes.COMBO_AND_OFFER_DISCOUNTS,
  );
  return offerDiscounts.reduce((sum, discount) => sum + (discount?.value ?? 0), subTotalCents ?? 0);
}
