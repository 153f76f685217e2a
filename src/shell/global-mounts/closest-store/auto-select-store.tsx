import { useEffect, useEffectEvent } from 'react';

import { toaster } from '@/components/toaster';
import { useAuthFlow } from '@/state/auth/use-auth-flow';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreContext } from '@/state/store';
import { useAutoSelectStore } from '@/state/store/use-auto-select-store';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** Chooses the nearest restaurant for a guest who has chosen none, and says so. */
export function AutoSelectStore() {
  const formatMessage = useFormatMessage();
  const { isPermissionGranted } = useGeolocation();
  const { noStoreSelected, isSelectingStore } = useStoreContext();
  const { activeRouteIsSignIn, hasSignedOut } = useAuthFlow();
  const isDeliveryOnly = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_ONLY);
  const { restaurantToConfirm, confirmRestaurant } = useAutoSelectStore();

  // A choice of the guest's own that is under way goes before ours.
  const isFree = noStoreSelected && !isSelectingStore && !isDeliveryOnly;
  const isDue =
    isFree &&
    isPermissionGranted &&
    !activeRouteIsSignIn &&
    !hasSignedOut &&
    Boolean(restaurantToConfirm?.physicalAddress?.address1);

  const select = useEffectEvent(() => {
    confirmRestaurant(true);
    WebLocalStorage.setItem(StorageKeys.SKIP_AUTO_SELECT_PROMPT, true);
    toaster.informative(formatMessage({ id: 'closestStoreSelected' }));
  });
  useEffect(() => {
    if (isDue) select();
  }, [isDue]);
  return null;
}
