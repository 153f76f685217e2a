import { useEffect, useEffectEvent } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { resetLastTimeStoreUpdated } from '@/state/service-mode/last-store-update';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

const CHECK_INTERVAL_MS = 60_000;
const HOUR_MS = 3_600_000;

/**
 * After many hours the guest starts afresh: cart, restaurant and service mode are of another
 * day. While the app runs, each check renews the stamp.
 */
export function useResetStoreResetCartResetServiceModeTimeout(): void {
  const hours = Number(useFlag(LaunchDarklyFlag.RESET_CART_RESET_STORE_TIMEOUT) ?? 0);
  const { logCartStoreAndTimeout, clearCartStoreServiceModeTimeout } = useOrderContext();

  const check = useEffectEvent(() => {
    if (!hours) return;
    const stamp = WebLocalStorage.getItem<number>(StorageKeys.LAST_TIME_STORE_UPDATED);
    const elapsed = Date.now() - Number(stamp);
    // A time that can't be read is no reason to take the cart away.
    if (!stamp || !(elapsed >= hours * HOUR_MS)) {
      resetLastTimeStoreUpdated();
      return;
    }
    logCartStoreAndTimeout(hours, elapsed);
    clearCartStoreServiceModeTimeout();
  });

  useEffect(() => {
    check();
    const timer = setInterval(() => check(), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
}
