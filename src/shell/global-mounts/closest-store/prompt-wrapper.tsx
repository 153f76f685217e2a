import { AutoSelectClosestStorePrompt } from './prompt';
import { usePathname } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useAuthFlow } from '@/state/auth/use-auth-flow';
import { useGeolocation } from '@/state/geolocation';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useHasOrderNotification, useIsOrderInProgress } from '@/state/order/latest-order';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { isEligibleRoute, isTimestampExpired } from '@/state/store/closest-store-rules';
import { useUpdateOnAppStateChange } from '@/utils/hooks/use-update-on-app-state-change';

/** Whether the guest's last no still holds, as it was when the app last came or went. */
function useIsDismissalOver(): boolean {
  const minutes = useFlag(LaunchDarklyFlag.AUTO_SELECT_STORE_PROMPT_TIMEOUT);
  const [isOver, setIsOver] = useState(() => isTimestampExpired(minutes));
  useUpdateOnAppStateChange(useCallback(() => setIsOver(isTimestampExpired(minutes)), [minutes]));
  return isOver;
}

/** Lets a nearer restaurant be offered where the guest looks around, and nothing else is going on. */
export function AutoSelectClosestStorePromptWrapper() {
  const pathname = usePathname();
  const { store } = useStoreContext();
  const { isDelivery } = useServiceModeContext();
  const { isPermissionGranted, isPermissionDenied, setPermissionChecking, userCoordinates } =
    useGeolocation();
  const { isInAuthFlow } = useAuthFlow();
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_AUTO_SELECT_CLOSEST_STORE_PROMPT);
  const isDismissalOver = useIsDismissalOver();
  const isOrderInProgress = useIsOrderInProgress();
  const hasOrderNotification = useHasOrderNotification();

  const activeStoreId = store._id;
  const isWanted = isOn && !isDelivery && Boolean(activeStoreId) && isEligibleRoute(pathname);

  const askForLocation = useEffectEvent(() => {
    // A phone that has no position counts as denied: asked again, it would look for one without end.
    if (isWanted && !isPermissionGranted && !isPermissionDenied) setPermissionChecking();
  });
  useEffect(() => askForLocation(), [isWanted, isPermissionGranted, activeStoreId]);

  const isBusy = isInAuthFlow || isOrderInProgress || hasOrderNotification;
  if (!isWanted || isBusy || !isDismissalOver) return null;
  if (!isPermissionGranted || !userCoordinates) return null;
  return <AutoSelectClosestStorePrompt userCoordinates={userCoordinates} />;
}
