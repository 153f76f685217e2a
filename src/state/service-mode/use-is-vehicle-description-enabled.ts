import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useServiceModeContext } from '.';

/** Whether the restaurant has to know the car that an order is handed to. */
export function useIsVehicleDescriptionEnabled(): boolean {
  const { isDriveThru, isMobileOrderForDriveThru } = useServiceModeContext();
  const hasOwnLane = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE);
  return isMobileOrderForDriveThru || (isDriveThru && hasOwnLane);
}
