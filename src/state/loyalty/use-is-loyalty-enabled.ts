import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

export const useIsLoyaltyEnabled = (): boolean => useFlag(LaunchDarklyFlag.ENABLE_LOYALTY);
