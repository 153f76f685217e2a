import { useEffect } from 'react';

import { runAfterInteractions } from '@/platform/interactions';
import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';
import { noop } from '@/utils/noop';
import { animatedSplashScreenHiddenDeferred } from '@/utils/splash-screen';

async function loadOrderingScreens(): Promise<void> {
  await import('@/pages/cart');
  await import('@/pages/checkout');
}

/** Who has something in the cart will open it: then it opens at once. The first screen comes first. */
export function useOrderingPreload(): void {
  const hasItems = useNumberOfItemsInCart() > 0;
  useEffect(() => {
    if (!hasItems) return;
    void animatedSplashScreenHiddenDeferred.promise.then(() =>
      runAfterInteractions(() => void loadOrderingScreens().catch(noop)),
    );
  }, [hasItems]);
}
