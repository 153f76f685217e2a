import type { ReactNode } from 'react';

import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

export const useIsLoyaltyEnabled = (): boolean => useFlag(LaunchDarklyFlag.ENABLE_LOYALTY);

export function useLoyaltyUser() {
  const loyaltyUser = useAppSelector(selectors.loyalty.selectUser);
  const loading = useAppSelector(selectors.loyalty.selectLoyaltyLoading);
  return { loyaltyUser, loading };
}

/** Loads the guest's points, offers and rewards. The loyalty programme is still to come. */
export function LoyaltyProvider({ children }: { children: ReactNode }) {
  return children;
}
