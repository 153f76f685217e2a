import { useEffect } from 'react';

import { onAppStateChange } from '@/platform/app-state';
import { useGeolocation } from '@/state/geolocation';
import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';
import { useRoute } from '@/utils/routing/use-route';

import { CustomEventNames, EventTypes, FALSE, TRUE } from './event-names';
import { logEvent } from './log-event';

/** Reports each return to the app, and finds out where the guest is by now. */
export function useAppStateChange(): void {
  const { pathname } = useRoute();
  const numberOfItemsInCart = useNumberOfItemsInCart();
  const { isPermissionGranted, loadCurrentPosition } = useGeolocation();

  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state !== 'active') return;
        logEvent(CustomEventNames.APP_FOREGROUND, EventTypes.Other, {
          path: pathname,
          hasItemsInTheCart: numberOfItemsInCart > 0 ? TRUE : FALSE,
        });
        if (isPermissionGranted) loadCurrentPosition();
      }),
    [pathname, numberOfItemsInCart, isPermissionGranted, loadCurrentPosition],
  );
}
