import { useIsMinimalCartShown } from '@/state/cart/use-is-minimal-cart-shown';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';

import { Cart } from './cart';
import { CartScreen } from './cart-screen';

export function CartPage() {
  useRumPageView('cart', 'Cart');
  return useIsMinimalCartShown() ? <CartScreen /> : <Cart />;
}
