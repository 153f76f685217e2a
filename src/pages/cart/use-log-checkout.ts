import { useEffect, useRef } from 'react';

import { logCheckoutEvent } from '@/state/amplitude/commerce';
import { selectors, useAppSelector } from '@/state/global-state';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';

/** Reports what is in the cart; each product by itself only when the cart was empty before. */
export function useLogCheckout(): void {
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { serviceMode } = useServiceModeContext();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const countBefore = useRef(0);
  useEffect(() => {
    if (isStoreOpenAndAvailable && serviceMode && cartEntries.length > 0) {
      const shouldLogIndividualProducts = countBefore.current === 0;
      logCheckoutEvent({ serviceMode, cartEntries, shouldLogIndividualProducts });
    }
    countBefore.current = cartEntries.length;
  }, [cartEntries, isStoreOpenAndAvailable, serviceMode]);
}
