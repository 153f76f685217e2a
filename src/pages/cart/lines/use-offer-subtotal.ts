import { useCart } from '@/state/cart/use-cart';
import { getServerOrderSubtotalBeforeOfferDiscounts } from '@/state/loyalty/evaluation/subtotal';

import { useCartContext } from '../context';

/** By what the loyalty engine judges whether an offer's minimum is reached, in cents. */
export function useOfferSubtotal(): number {
  const { serverOrder } = useCartContext();
  const { isCartTotalNegative } = useCart().calculateCartTotalWithDiscount();
  return isCartTotalNegative ? 0 : getServerOrderSubtotalBeforeOfferDiscounts(serverOrder);
}
