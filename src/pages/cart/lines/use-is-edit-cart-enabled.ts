import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

/** Whether a line may be changed: one with an incentive on it only with its own flag. */
export function useIsEditCartEnabled({ cartHasIncentive = false } = {}): boolean {
  const isIncentiveEditable = useFlag(LaunchDarklyFlag.ENABLE_OFFERS_EDIT_CART);
  return !cartHasIncentive || isIncentiveEditable;
}
