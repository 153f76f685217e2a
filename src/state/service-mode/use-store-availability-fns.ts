/*
 * Translates feature flags and configuration into the input of the availability rules, and
 * memoizes the resulting functions. Callers list these functions among their own dependencies, so
 * their identity has to stay the same while the flags do.
 */
import { useMemo } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getConfigValue } from '@/utils/environment';

import { ServiceMode } from './modes';
import { createStoreAvailabilityFns, type StoreAvailabilityFns } from './statuses';

/**
 * Without a restaurants entry or a list in it, the result is an empty list, not undefined.
 */
const getValidMobileOrderingEnvs = () =>
  getConfigValue({ key: 'restaurants', defaultValue: undefined })?.validMobileOrderingEnvs ?? [];

/** The availability rules with today's switches. The functions change only when a switch does. */
export function useStoreAvailabilityFns(): StoreAvailabilityFns {
  const isDeliveryOn = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY);
  // Three of the flags turn a mode off, so they are negated below: a false flag here leaves
  // drive-thru switched on.
  const isDriveThruOff = useFlag(LaunchDarklyFlag.DISABLE_DRIVE_THRU);
  const isDineInOff = useFlag(LaunchDarklyFlag.DISABLE_DINE_IN);
  const isTakeOutOff = useFlag(LaunchDarklyFlag.DISABLE_TAKE_OUT);
  const isMobileLaneOn = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU);
  const mobileOrderDriveThruStores = useFlag(LaunchDarklyFlag.MOBILE_ORDER_DRIVE_THRU_STORES);
  // The configured environments are read when the memo runs, and are no dependency of it.
  return useMemo(
    () =>
      createStoreAvailabilityFns({
        switches: {
          [ServiceMode.DELIVERY]: isDeliveryOn,
          [ServiceMode.DRIVE_THRU]: !isDriveThruOff,
          [ServiceMode.EAT_IN]: !isDineInOff,
          [ServiceMode.MOBILE_ORDER_DRIVE_THRU]: isMobileLaneOn,
          [ServiceMode.TAKEOUT]: !isTakeOutOff,
        },
        mobileOrderDriveThruStores,
        validMobileOrderingEnvs: getValidMobileOrderingEnvs(),
      }),
    [
      isDeliveryOn,
      isDriveThruOff,
      isDineInOff,
      isTakeOutOff,
      isMobileLaneOn,
      mobileOrderDriveThruStores,
    ],
  );
}
