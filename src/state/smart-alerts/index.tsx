/*
 * Provides two alerts through one context: one for the chosen restaurant and one for the order on
 * screen. Consumers push in what the provider cannot know, namely the restaurant's time and the
 * order's store and service mode; each setter changes state, and the next render works the alerts
 * out again. Until a time is pushed in, the first alert stays null, and until a pickup order with
 * a store is set, so does the second.
 */
import { useState, type ReactNode } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { routes } from '@/utils/routing/routes';

import { findServiceModeWarning } from './alerts';
import { usePickupWindow } from './use-pickup-window';

export interface SmartAlert {
  message: string;
  /** Where the guest can do something about it. */
  linkUrl?: string;
}

export interface SmartAlertsContextValue {
  /** About the chosen restaurant and the way in which the guest gets the order. */
  tsmSmartAlert: SmartAlert | null;
  /** About the restaurant of the order on screen. */
  orderSmartAlert: SmartAlert | null;
  setServerOrderServiceMode: (serviceMode: ServiceMode | null) => void;
  setServerOrderStoreId: (storeNumber: string | null) => void;
  /** Told about once a minute: the time at the chosen restaurant. */
  setCurrentStoreDate: (date: string | null | undefined) => void;
}

export const [SmartAlertsContext, useSmartAlertsContext] =
  createStrictContext<SmartAlertsContextValue>('SmartAlertsContext');

/**
 * The flag decides only whether a warning is looked for. The hooks run in any case, because React
 * needs the same hooks in the same order on each render.
 */
function useServiceModeAlert(storeDate: string | null): SmartAlert | null {
  const formatMessage = useFormatMessage();
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_SMART_ALERTS);
  const { store } = useStoreContext();
  const { serviceMode, isDelivery } = useServiceModeContext();
  const { activeDayParts } = useMenuDayPartsContext();
  const warning = isOn
    ? findServiceModeWarning({ store, serviceMode, storeDate, activeDayParts })
    : null;
  // Built even without a warning, since this is a hook too; the message is then empty and the last
  // line returns null instead. Only warnings that carry minutes pass them to the text.
  const alert = useMemoAll({
    message: warning
      ? 'minutes' in warning
        ? formatMessage({ id: warning.id }, { minutes: warning.minutes })
        : formatMessage({ id: warning.id })
      : '',
    linkUrl: isDelivery ? routes.deliveryAddress : routes.storeLocator,
  });
  return warning && alert;
}

function useSmartAlert(): SmartAlertsContextValue {
  const formatMessage = useFormatMessage();
  const [storeDate, setStoreDate] = useState<string | null>(null);
  const [serviceMode, setServerOrderServiceMode] = useState<ServiceMode | null>(null);
  const [storeId, setServerOrderStoreId] = useState<string | null>(null);
  // The initializer runs once, so this setter keeps its identity and can stand in a consumer's
  // dependency list. It turns undefined into null.
  const [setCurrentStoreDate] = useState(
    () => (date: string | null | undefined) => setStoreDate(date ?? null),
  );
  // Either null or a number from 1 to 30, never 0, so testing it for truth below is enough. This
  // alert does not depend on the smart alerts flag.
  const minutes = usePickupWindow({ storeId, serviceMode });
  const pickupWindow = useMemoAll({
    message: minutes ? formatMessage({ id: 'pickupWindow' }, { minutes }) : '',
  });
  return useMemoAll({
    tsmSmartAlert: useServiceModeAlert(storeDate),
    orderSmartAlert: minutes ? pickupWindow : null,
    setServerOrderServiceMode,
    setServerOrderStoreId,
    setCurrentStoreDate,
  });
}

/** Tells a guest when time is running out: for breakfast, for an order, or to pick one up. */
export const SmartAlertsProvider = ({ children }: { children: ReactNode }) => (
  <SmartAlertsContext.Provider value={useSmartAlert()}>{children}</SmartAlertsContext.Provider>
);
