import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

/** Whether the waiting lines are the cart, instead of being built into one. */
export function useIsMinimalCartShown(): boolean {
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_MINIMAL_CART_UI);
  const isUnified = useEnableUnifiedMenu();
  return isOn && isUnified;
}
