import { usePathname } from 'expo-router';

import { NOT_IN_MY_CODE_SCREEN_POLLING_INTERVAL_MS } from '@/state/in-restaurant-redemption/use-short-code-poll-status';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

/** In milliseconds; 0 stops the polls. A page above My Code has them go on more slowly. */
export function usePollingInterval(): number {
  const interval = useFlag(LaunchDarklyFlag.LOYALTY_IN_RESTAURANT_STATUS_POLL_INTERVAL_MS);
  const isOnMyCode = usePathname() === routes.myCode;
  return isOnMyCode ? Number(interval) || 0 : NOT_IN_MY_CODE_SCREEN_POLLING_INTERVAL_MS;
}
