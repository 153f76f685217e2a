import {
  isAvailable,
  isMobileOrderingAvailable,
  StorePermissions,
  type Store,
} from '@/state/store/record';
import { toInstant } from '@/utils/restaurant/time';

import { isDelivery, SERVICE_MODES, ServiceMode, type OfferedServiceMode } from './modes';

/** One way of getting an order at one restaurant, at one moment. */
export interface ServiceModeStatus {
  serviceMode: OfferedServiceMode;
  /** The restaurant offers it at all. */
  capable: boolean;
  open: boolean;
  /** Capable and open. */
  available: boolean;
  /** Switched off everywhere. */
  featureFlagDisabled: boolean;
}

export type ServiceModeSwitches = Record<OfferedServiceMode, boolean>;

const CAPABILITY = {
  [ServiceMode.DELIVERY]: 'hasDelivery',
  [ServiceMode.DRIVE_THRU]: 'hasDriveThru',
  [ServiceMode.EAT_IN]: 'hasDineIn',
  [ServiceMode.MOBILE_ORDER_DRIVE_THRU]: 'hasMobileOrderDriveThru',
  [ServiceMode.TAKEOUT]: 'hasTakeOut',
} as const;

export const findServiceModeHours = (store: Store, mode: ServiceMode) =>
  store.serviceModeHours?.find((entry) => entry?.serviceMode === mode) ?? undefined;

/** The opening belongs to the window, the closing doesn't. */
export const isWithinWindow = (
  window: { open?: string | null; close?: string | null } | null | undefined,
  now: number,
): boolean => toInstant(window?.open) <= now && now < toInstant(window?.close);

export function buildServiceModeStatusesForStore(
  store: Store | null | undefined,
  time: string | null | undefined,
  switches: ServiceModeSwitches,
): ServiceModeStatus[] {
  const now = toInstant(time);
  return SERVICE_MODES.map((serviceMode) => {
    const isKnown = Boolean(store && time);
    const capable = isKnown && store?.[CAPABILITY[serviceMode]] === true;
    const open = isKnown && isWithinWindow(findServiceModeHours(store as Store, serviceMode), now);
    return {
      serviceMode,
      capable,
      open,
      available: capable && open,
      featureFlagDisabled: !switches[serviceMode],
    };
  });
}

export interface AvailabilitySettings {
  switches: ServiceModeSwitches;
  /** Numbers of the restaurants with a lane for orders from the app, separated by commas. */
  mobileOrderDriveThruStores: string;
  /** Of which statuses a restaurant takes orders from this build. */
  validMobileOrderingEnvs: readonly string[];
}

export const isInStoreList = (list: string | null | undefined, store: Store): boolean =>
  Boolean(store.number) && (list ?? '').split(',').includes(store.number as string);

type Time = string | null;

/** Everything that a screen may ask of a restaurant's readiness. Nothing is kept between calls. */
export function createStoreAvailabilityFns({
  switches,
  mobileOrderDriveThruStores,
  validMobileOrderingEnvs,
}: AvailabilitySettings) {
  const getStoreServiceModeStatuses = (
    store: Store,
    time: Time = store?.localTime ?? null,
  ): ServiceModeStatus[] => {
    const statuses = buildServiceModeStatusesForStore(store, time, switches);
    const byMode = Object.fromEntries(
      statuses.map((status) => [status.serviceMode, status]),
    ) as Record<OfferedServiceMode, ServiceModeStatus>;
    const mobileLane = byMode[ServiceMode.MOBILE_ORDER_DRIVE_THRU];
    const isMobileLaneOn =
      switches[ServiceMode.MOBILE_ORDER_DRIVE_THRU] &&
      isInStoreList(mobileOrderDriveThruStores, store);
    if (!isMobileLaneOn) {
      Object.assign(mobileLane, { capable: false, available: false, featureFlagDisabled: true });
    }
    // One lane at a time.
    if (mobileLane.available) byMode[ServiceMode.DRIVE_THRU].available = false;
    // What is taken out is handed over in the dining room.
    const takeOut = byMode[ServiceMode.TAKEOUT];
    takeOut.open = byMode[ServiceMode.EAT_IN].open;
    takeOut.available = takeOut.capable && takeOut.open;
    return statuses;
  };

  const getStatus = (store: Store, mode: ServiceMode, time?: Time) =>
    getStoreServiceModeStatuses(store, time).find(({ serviceMode }) => serviceMode === mode);
  const getPickupStatuses = (store: Store, time?: Time) =>
    getStoreServiceModeStatuses(store, time).filter(({ serviceMode }) => !isDelivery(serviceMode));
  const takesOrders = (store: Store) =>
    isAvailable(store) && isMobileOrderingAvailable(store, validMobileOrderingEnvs);

  const isOpenByServiceMode = (store: Store, mode: ServiceMode, time?: Time): boolean =>
    getStatus(store, mode, time)?.open ?? false;
  const isOpenForDelivery = (store: Store, time?: Time): boolean =>
    isOpenByServiceMode(store, ServiceMode.DELIVERY, time);
  const isServiceModeDisabled = (store: Store, mode: ServiceMode, time?: Time): boolean =>
    getStatus(store, mode, time)?.featureFlagDisabled ?? false;
  const isServiceModeAvailable = (store: Store, mode: ServiceMode, time?: Time): boolean => {
    const status = getStatus(store, mode, time);
    return status ? status.available && !status.featureFlagDisabled : false;
  };
  const isStoreAvailableForPickup = (store: Store, time?: Time): boolean => {
    const statuses = getPickupStatuses(store, time);
    return (
      takesOrders(store) &&
      statuses.some(({ open }) => open) &&
      statuses.some(({ featureFlagDisabled }) => !featureFlagDisabled)
    );
  };
  const isStoreAvailableForDelivery = (store: Store, time?: Time): boolean =>
    takesOrders(store) &&
    isOpenForDelivery(store, time) &&
    !isServiceModeDisabled(store, ServiceMode.DELIVERY, time);

  return {
    getStoreServiceModeStatuses,
    isOpenForDelivery,
    isOpenForPickup: (store: Store, time?: Time): boolean =>
      getPickupStatuses(store, time).some(({ open }) => open),
    isOpenByServiceMode,
    isMobileOrderingAvailable: (store: Store): boolean =>
      isMobileOrderingAvailable(store, validMobileOrderingEnvs),
    getPickupAvailableServiceModes: (store: Store, time?: Time): OfferedServiceMode[] =>
      getPickupStatuses(store, time)
        .filter(({ available, featureFlagDisabled }) => available && !featureFlagDisabled)
        .map(({ serviceMode }) => serviceMode),
    getPickupOpenServiceModes: (store: Store, time?: Time): OfferedServiceMode[] =>
      getPickupStatuses(store, time)
        .filter(({ open }) => open)
        .map(({ serviceMode }) => serviceMode),
    isServiceModeCapable: (store: Store, mode: ServiceMode, time?: Time): boolean => {
      const status = getStatus(store, mode, time);
      return status ? status.capable && !status.featureFlagDisabled : false;
    },
    isServiceModeAvailable,
    isStoreAvailable: (store: Store, mode?: ServiceMode | null, time?: Time): boolean => {
      // Before the guest has said how to get the order, the delivery hours decide.
      if (!mode) return takesOrders(store) && isOpenForDelivery(store, time);
      if (isDelivery(mode)) return isStoreAvailableForDelivery(store, time);
      return isStoreAvailableForPickup(store, time) && isServiceModeAvailable(store, mode, time);
    },
    isServiceModeDisabled,
    isStoreAvailableForPickup,
    isPOSAvailable: isAvailable,
    isStoreAvailableForDelivery,
  };
}

export type StoreAvailabilityFns = ReturnType<typeof createStoreAvailabilityFns>;

/** Whether an order can be placed at the restaurant, and if not, why. */
export const curriedGetStoreStatusV1 =
  ({
    store,
    serviceModeStatuses,
    selectedServiceMode,
  }: {
    store: Store | null | undefined;
    serviceModeStatuses: readonly ServiceModeStatus[];
    selectedServiceMode: ServiceMode | null | undefined;
  }) =>
  (serviceMode = selectedServiceMode): StorePermissions => {
    if (!store || !serviceMode) return StorePermissions.NO_STORE_SELECTED;
    if (!('hasMobileOrdering' in store)) return StorePermissions.OPEN_AND_UNAVAILABLE;
    const status = serviceModeStatuses.find((entry) => entry.serviceMode === serviceMode);
    return status?.available && !status.featureFlagDisabled
      ? StorePermissions.OPEN_AND_AVAILABLE
      : StorePermissions.CLOSED;
  };
