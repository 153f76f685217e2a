import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { toaster } from '@/components/toaster';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { getHeadingForServiceMode, ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { getRestaurantLatestClosingTime } from '@/state/store/hours';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

const PICKUP_MODES = [
  ServiceMode.TAKEOUT,
  ServiceMode.DRIVE_THRU,
  ServiceMode.MOBILE_ORDER_DRIVE_THRU,
  ServiceMode.EAT_IN,
] as const;

/** A way of picking up the order at the chosen restaurant. */
interface Candidate {
  type: ServiceMode;
  heading: string;
  isSelected: boolean;
  /** The restaurant hands over orders that way now. */
  isAvailable: boolean;
  isServiceModeDisabledByFlag: boolean;
}

function useCandidates(): Candidate[] {
  const formatMessage = useFormatMessage();
  const isFastLaneOn = useFlag(LaunchDarklyFlag.ENABLE_FAST_LANE_DRIVE_THRU);
  const isMobileLaneOn = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE);
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const { isServiceModeAvailable, isServiceModeDisabled } = useStoreAvailabilityFns();
  return PICKUP_MODES.map((type) => ({
    type,
    heading:
      getHeadingForServiceMode(formatMessage, isFastLaneOn, isMobileLaneOn, type)?.heading ?? '',
    isSelected: type === serviceMode,
    isAvailable: isServiceModeAvailable(store, type),
    isServiceModeDisabledByFlag: isServiceModeDisabled(store, type),
  }));
}

/**
 * An order that can't be picked up any more in the chosen way goes on in the way that is open
 * longest. The checkout, which may lie over the cart, has its own say on that.
 */
export function usePickupServiceModeFallback() {
  const formatMessage = useFormatMessage();
  const isOnTop = usePathname() === routes.cart;
  const { serviceMode, isDelivery, selectServiceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const candidates = useCandidates();
  const selectedServiceModeConfig = candidates.find(({ isSelected }) => isSelected);

  const getNextAvailableServiceMode = useStableCallback((): Candidate | false => {
    if (!serviceMode) return false;
    const excludeServiceModes = candidates
      .filter((one) => one.isServiceModeDisabledByFlag || !one.isAvailable)
      .map(({ type }) => type);
    const latest = getRestaurantLatestClosingTime({
      store,
      serviceModes: 'pickup',
      include24HourServiceModes: true,
      storeLocalTime: store.localTime,
      excludeServiceModes,
    })?.serviceMode;
    const next = candidates.find(
      ({ type, isSelected }) =>
        type === latest && !isSelected && !excludeServiceModes.includes(type),
    );
    if (!next) {
      logger.info({
        message: 'No next available service mode found, returning false',
        activeServiceMode: serviceMode,
        latestServiceMode: latest,
        hasLatestServiceMode: Boolean(latest),
        excludeServiceModes,
        serviceModes: candidates,
      });
      return false;
    }
    logger.info({
      message: 'Found next available service mode',
      currentServiceMode: serviceMode,
      nextServiceMode: next.type,
      nextServiceModeHeading: next.heading,
      reason: 'Latest closing time service mode',
    });
    return next;
  });

  const selectNextAvailableServiceMode = useStableCallback((next?: Candidate): void => {
    if (!next) return;
    const unavailable = selectedServiceModeConfig?.heading ?? '';
    const toastMessage = formatMessage(
      { id: 'serviceModeSwitchedAutomatically' },
      { unavailable, selected: next.heading },
    );
    selectServiceMode(next.type);
    toaster.informative(toastMessage);
    logger.info({
      message: 'Service mode selection completed',
      selectedServiceMode: next.type,
      toastMessage,
    });
  });

  const isStuck = isOnTop && !isDelivery && !selectedServiceModeConfig?.isAvailable;
  useEffect(() => {
    if (isStuck) selectNextAvailableServiceMode(getNextAvailableServiceMode() || undefined);
  }, [isStuck, serviceMode, store, getNextAvailableServiceMode, selectNextAvailableServiceMode]);

  return { selectedServiceModeConfig, getNextAvailableServiceMode, selectNextAvailableServiceMode };
}
