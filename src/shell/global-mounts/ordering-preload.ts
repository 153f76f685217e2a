import { useEffect } from 'react';

import { runAfterInteractions } from '@/platform/interactions';
import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';
import { noop } from '@/utils/noop';

/** Who has something in the cart will open it: then it opens at once. */
export function useOrderingPreload(): void {
  const hasItems = useNumberOfItemsInCart() > 0;
  useEffect(() => {
    if (!hasItems) return;
    runAfterInteractions(() => {
      import('@/pages/cart').then(() => import('@/pages/checkout')).catch(noop);
    });
  }, [hasItems]);
}
