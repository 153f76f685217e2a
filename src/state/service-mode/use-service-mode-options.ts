/*
 * Turns a restaurant into the list of cards from which a guest picks a service mode. The flags and
 * the held mode are read once per render, and the returned function does the work per restaurant:
 * it first settles on one drive-thru lane, then drops the other lanes, then describes each mode
 * that is left.
 */
import { useCallback } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { Store } from '@/state/store/record';

import { serviceModeImages } from './images';
import {
  getHeadingForServiceMode,
  getPreferredDriveThruServiceMode,
  getServiceModeDescriptionTextId,
  isDriveThru,
  isMobileOrderDriveThru,
  SERVICE_MODE_ORDER,
  type ServiceMode,
} from './modes';
import { isInStoreList } from './statuses';
import { useStoreAvailabilityFns } from './use-store-availability-fns';

export interface ServiceModeOption {
  icon: string;
  heading: string;
  name: ServiceMode;
  image: number;
  description: string;
  isSelected: boolean;
  isAvailable: boolean;
}

/** Three cards: take-out, the one drive-thru lane that is open, and dine-in. */
export function useServiceModeOptions(
  heldMode: ServiceMode | null,
): (store: Store) => ServiceModeOption[] {
  const formatMessage = useFormatMessage();
  const { isServiceModeAvailable } = useStoreAvailabilityFns();
  const mobileOrderDriveThruStores = useFlag(LaunchDarklyFlag.MOBILE_ORDER_DRIVE_THRU_STORES);
  const isFastLaneOn = useFlag(LaunchDarklyFlag.ENABLE_FAST_LANE_DRIVE_THRU);
  const isMobileOrderLaneOn = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE);

  return useCallback(
    (store) => {
      // The lane depends on the restaurant, through the store list and its availability, so it is
      // worked out inside the callback.
      const lane = getPreferredDriveThruServiceMode(
        isInStoreList(mobileOrderDriveThruStores, store),
        isServiceModeAvailable,
        store,
      );
      // A mode stays if it is the chosen lane or no drive-thru at all. Filtering the fixed order
      // keeps the cards in the same sequence for every restaurant.
      return SERVICE_MODE_ORDER.filter(
        (mode) => mode === lane || !(isDriveThru(mode) || isMobileOrderDriveThru(mode)),
      ).map((mode) => {
        const descriptionId = getServiceModeDescriptionTextId(mode);
        // The empty icon and heading come before the spread so that they fill in only for what it
        // lacks; the fields after it win over it.
        return {
          icon: '',
          heading: '',
          ...getHeadingForServiceMode(formatMessage, isFastLaneOn, isMobileOrderLaneOn, mode),
          name: mode,
          image: serviceModeImages[mode],
          description: descriptionId && formatMessage({ id: descriptionId }),
          isSelected: mode === heldMode,
          isAvailable: isServiceModeAvailable(store, mode),
        };
      });
    },
    [
      formatMessage,
      heldMode,
      isFastLaneOn,
      isMobileOrderLaneOn,
      isServiceModeAvailable,
      mobileOrderDriveThruStores,
    ],
  );
}
