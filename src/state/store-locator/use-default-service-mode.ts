import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import type { Store } from '@/state/store/record';

/** Ways of picking up an order, the most convenient first. */
export const serviceModeList = [
  ServiceMode.MOBILE_ORDER_DRIVE_THRU,
  ServiceMode.DRIVE_THRU,
  ServiceMode.TAKEOUT,
  ServiceMode.EAT_IN,
] as const;

/** Gives the service mode with which a restaurant is chosen when the guest named none. */
export function useDefaultServiceMode(): (store: Store) => ServiceMode {
  const preferredMode = useFlag(LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE);
  const { getStoreServiceModeStatuses } = useStoreAvailabilityFns();
  return (store) => {
    const available: ServiceMode[] = getStoreServiceModeStatuses(store)
      .filter((status) => status.available && !status.featureFlagDisabled)
      .map(({ serviceMode }) => serviceMode);
    return (
      available.find((mode) => mode === preferredMode) ??
      serviceModeList.find((mode) => available.includes(mode)) ??
      serviceModeList[0]
    );
  };
}
