import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

/** Where restaurants know a guest by the loyalty id, a code is needed only to redeem something. */
export function useStaticIdentifier() {
  const isStaticIdentifierEnabled = useFlag(LaunchDarklyFlag.ENABLE_STATIC_IN_STORE_IDENTIFICATION);
  const { loyaltyUserId } = useLoyaltyUserId();
  return {
    isStaticIdentifierEnabled,
    staticIdentifier: isStaticIdentifierEnabled ? loyaltyUserId : undefined,
  };
}
