import { useEffect, useEffectEvent, useState } from 'react';

import { toaster } from '@/components/toaster';
import { logButtonClick } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { OrderInjectionFlowVariations } from '@/state/launchdarkly/flag-variations';
import { useServiceModeContext } from '@/state/service-mode';
import { getHeadingForServiceMode, type ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { hapticSelection } from '@/utils/haptics';

/** How the guest fetches the order, and what else the restaurant offers now. */
export function useServiceModeWidget() {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const { serviceMode, isDelivery, selectServiceMode, getServiceModeOptions } =
    useServiceModeContext();
  const { isStoreAvailableForPickup } = useStoreAvailabilityFns();
  const isFastLaneOn = useFlag(LaunchDarklyFlag.ENABLE_FAST_LANE_DRIVE_THRU);
  const isMobileOrderLaneOn = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE);
  const flow = useFlag(LaunchDarklyFlag.ORDER_INJECTION_FLOW);
  const [isServiceModeSelectorOpen, setIsServiceModeSelectorOpen] = useState(false);

  const serviceModeOptions = getServiceModeOptions(store).filter(({ isAvailable }) => isAvailable);
  const selectedServiceMode = serviceModeOptions.find(({ isSelected }) => isSelected);

  const [firstOption] = serviceModeOptions;
  const replacement = isDelivery || selectedServiceMode ? undefined : firstOption?.name;
  const switchTo = useEffectEvent((name: ServiceMode) => {
    const selected = firstOption?.heading ?? '';
    const unavailable = getHeadingForServiceMode(
      formatMessage,
      isFastLaneOn,
      isMobileOrderLaneOn,
      serviceMode,
    )?.heading;
    selectServiceMode(name);
    toaster.informative(
      unavailable
        ? formatMessage({ id: 'serviceModeSwitchedAutomatically' }, { unavailable, selected })
        : formatMessage({ id: 'serviceModeChosenAutomatically' }, { selected }),
    );
  });
  useEffect(() => {
    if (replacement) switchTo(replacement);
  }, [replacement]);

  const handleOpenServiceModeSelector = () => {
    logButtonClick(
      { attributes: { component: 'button', name: 'Service Mode widget' } },
      { logDuplicateClickEvent: true },
    );
    setIsServiceModeSelectorOpen(true);
  };
  const handleSelectServiceMode = (name: ServiceMode) => {
    hapticSelection();
    selectServiceMode(name);
    logEvent(CustomEventNames.BUTTON_CLICK_PICKUP, EventTypes.Other);
    setIsServiceModeSelectorOpen(false);
  };

  return {
    serviceModeOptions,
    selectedServiceMode,
    handleOpenServiceModeSelector,
    handleSelectServiceMode,
    isServiceModeSelectorOpen,
    setIsServiceModeSelectorOpen,
    /** The guest may say when the kitchen is to begin. */
    isOrderTimedFire: flow === OrderInjectionFlowVariations.TIMED_FIRE,
    isDisabled: !isDelivery && !isStoreAvailableForPickup(store),
  };
}
