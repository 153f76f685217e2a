import { useEffect, useState, type ReactNode } from 'react';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent, updateUniversalAttributes } from '@/state/amplitude/log-event';
import { serializePickupMode, serializeServiceMode } from '@/state/amplitude/serializers';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/state/launchdarkly';
import { preloadedOrder } from '@/state/order/order-details';
import type { Store } from '@/state/store/record';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { addEventListener, EventName, removeEventListener } from '@/utils/performance/event-bus';
import { useOpenPageParams } from '@/utils/routing/use-route';

import { resetLastTimeStoreUpdated } from './last-store-update';
import { ServiceMode } from './modes';
import { useDeliverySurcharge } from './use-delivery-surcharge';
import { useServiceModeOptions, type ServiceModeOption } from './use-service-mode-options';

export type { ServiceModeOption };

interface ServiceModeContextValue {
  /** How the guest wants to get the order; null until it is said. */
  serviceMode: ServiceMode | null;
  selectServiceMode: (serviceMode: ServiceMode | null) => void;
  setDeliverySurchargeFee: (cents: number) => void;
  isDelivery: boolean;
  isTakeout: boolean;
  isEatIn: boolean;
  isMobileOrderForDriveThru: boolean;
  isDriveThru: boolean;
  /** The ways in which a restaurant hands over an order, as cards to choose from. */
  getServiceModeOptions: (store: Store) => ServiceModeOption[];
}

export const [ServiceModeContext, useServiceModeContext] =
  createStrictContext<ServiceModeContextValue>('ServiceModeContext');

/** Reads a mode's name as links write it, in capitals. */
const toServiceMode = (name: unknown): ServiceMode | null =>
  typeof name === 'string' && Object.hasOwn(ServiceMode, name)
    ? ServiceMode[name as keyof typeof ServiceMode]
    : null;

function getStoredServiceMode(): ServiceMode | null {
  const stored = WebLocalStorage.getItem<{ serviceMode?: unknown }>(StorageKeys.SERVICE_MODE);
  const mode = toServiceMode(stored?.serviceMode);
  // A delivery goes with its address, which its guest may have taken along.
  const hasNoAddress = !preloadedOrder().deliveryAddress?.addressLine1;
  return mode === ServiceMode.DELIVERY && hasNoAddress ? null : mode;
}

/** The held mode, which a link may set and a delivery-only time limits. */
function useHeldServiceMode() {
  const isDeliveryOnly = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_ONLY);
  const { 'service-mode': parameter } = useOpenPageParams<{ 'service-mode': string }>();
  const linkedMode = toServiceMode(parameter);
  const [serviceMode, setServiceMode] = useState(() => linkedMode ?? getStoredServiceMode());

  // A link's mode counts once: the guest may choose another one, and come back to the page that it
  // opened, whose address still names it.
  const [followedMode, setFollowedMode] = useState(linkedMode);
  if (linkedMode && linkedMode !== followedMode) {
    setFollowedMode(linkedMode);
    setServiceMode(linkedMode);
  }
  // The same link counts again when it is opened again.
  useEffect(() => {
    const forget = () => setFollowedMode(null);
    addEventListener(EventName.SERVICE_MODE_LINKED, forget);
    return () => removeEventListener(EventName.SERVICE_MODE_LINKED, forget);
  }, []);
  if (isDeliveryOnly && serviceMode && serviceMode !== ServiceMode.DELIVERY) setServiceMode(null);

  const chooseServiceMode = (mode: ServiceMode | null) => {
    // React may put off the forgetting until now, and would follow the link again over this choice.
    if (linkedMode) setFollowedMode(linkedMode);
    setServiceMode(mode);
  };
  return [serviceMode, chooseServiceMode] as const;
}

/** Holds how the guest gets the order, across restarts. */
export function ServiceModeProvider({ children }: { children: ReactNode }) {
  const { updateLDUser } = useLDContext();
  const [serviceMode, chooseServiceMode] = useHeldServiceMode();
  const setDeliverySurchargeFee = useDeliverySurcharge();
  const getServiceModeOptions = useServiceModeOptions(serviceMode);

  useEffect(() => {
    WebLocalStorage.setItem(StorageKeys.SERVICE_MODE, { serviceMode });
    updateUniversalAttributes({
      'Service Mode': serializeServiceMode(serviceMode),
      'Pickup Mode': serializePickupMode(serviceMode),
    });
    void updateLDUser({ serviceMode: serviceMode ?? '' });
  }, [serviceMode, updateLDUser]);

  const selectServiceMode = useStableCallback((mode: ServiceMode | null) => {
    chooseServiceMode(mode);
    logTOVAREvent({ name: CustomEventNames.SELECT_SERVICE_MODE, type: EventTypes.Other });
    resetLastTimeStoreUpdated();
  });

  const value = useMemoAll<ServiceModeContextValue>({
    serviceMode,
    selectServiceMode,
    setDeliverySurchargeFee,
    isDelivery: serviceMode === ServiceMode.DELIVERY,
    isTakeout: serviceMode === ServiceMode.TAKEOUT,
    isEatIn: serviceMode === ServiceMode.EAT_IN,
    isMobileOrderForDriveThru: serviceMode === ServiceMode.MOBILE_ORDER_DRIVE_THRU,
    isDriveThru: serviceMode === ServiceMode.DRIVE_THRU,
    getServiceModeOptions,
  });
  return <ServiceModeContext.Provider value={value}>{children}</ServiceModeContext.Provider>;
}
