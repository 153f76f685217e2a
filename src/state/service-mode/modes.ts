import { ServiceMode } from '@/generated/graphql-gateway/enums';
import type { FormatMessage, MessageId } from '@/state/intl/format-message';
import type { Store } from '@/state/store/record';

export { ServiceMode };

/** The ways in which a guest of the app can get an order; the gateway knows more. */
export const SERVICE_MODES = [
  ServiceMode.DELIVERY,
  ServiceMode.DRIVE_THRU,
  ServiceMode.EAT_IN,
  ServiceMode.MOBILE_ORDER_DRIVE_THRU,
  ServiceMode.TAKEOUT,
] as const;
export type OfferedServiceMode = (typeof SERVICE_MODES)[number];

export const PICKUP_SERVICE_MODES: readonly ServiceMode[] = [
  ServiceMode.DRIVE_THRU,
  ServiceMode.EAT_IN,
  ServiceMode.MOBILE_ORDER_DRIVE_THRU,
  ServiceMode.TAKEOUT,
];
export const DELIVERY_SERVICE_MODES: readonly ServiceMode[] = [ServiceMode.DELIVERY];
export const SERVICE_MODE_ORDER = [
  ServiceMode.TAKEOUT,
  ServiceMode.DRIVE_THRU,
  ServiceMode.MOBILE_ORDER_DRIVE_THRU,
  ServiceMode.EAT_IN,
] as const;

export enum ServiceModeCategory {
  DELIVERY = 'DELIVERY',
  PICKUP = 'PICKUP',
}

type MaybeMode = ServiceMode | null | undefined;

export const isDelivery = (mode: MaybeMode): boolean => mode === ServiceMode.DELIVERY;
export const isDriveThru = (mode: MaybeMode): boolean => mode === ServiceMode.DRIVE_THRU;
export const isMobileOrderDriveThru = (mode: MaybeMode): boolean =>
  mode === ServiceMode.MOBILE_ORDER_DRIVE_THRU;
export const isPickup = (mode: MaybeMode): boolean =>
  Boolean(mode) && PICKUP_SERVICE_MODES.includes(mode as ServiceMode);

/** An icon, and the ids of the messages that name a mode in its several places. */
const TEXTS = {
  [ServiceMode.DELIVERY]: {
    icon: 'delivery',
    name: 'delivery',
    heading: 'delivery',
    description: '',
    at: 'deliverTo',
  },
  [ServiceMode.DRIVE_THRU]: {
    icon: 'driveThru',
    name: 'driveThru',
    heading: 'driveThru',
    description: 'serviceModeDetailsDriveThruDescriptionV2',
    at: 'driveThruAt',
  },
  [ServiceMode.EAT_IN]: {
    icon: 'restaurant',
    name: 'eatIn',
    heading: 'dineIn',
    description: 'serviceModeDetailsDineInDescriptionV2',
    at: 'dineInAt',
  },
  [ServiceMode.MOBILE_ORDER_DRIVE_THRU]: {
    icon: 'mobileOrderDriveThru',
    name: 'mobileOrderDriveThru',
    heading: 'mobileOrderDriveThru',
    description: 'serviceModeDetailsMobileOrderDriveThruDescriptionV2',
    at: 'mobileOrderDriveThruAt',
  },
  [ServiceMode.TAKEOUT]: {
    icon: 'store',
    name: 'takeOut',
    heading: 'takeOut',
    description: 'serviceModeDetailsPickupDescriptionV2',
    at: 'pickUpAt',
  },
} as const satisfies Record<
  OfferedServiceMode,
  Record<'name' | 'heading' | 'at', MessageId> & { icon: string; description: MessageId | '' }
>;

type ModeTexts = (typeof TEXTS)[OfferedServiceMode];

const textsOf = (mode: MaybeMode): ModeTexts | undefined =>
  (TEXTS as Partial<Record<string, ModeTexts>>)[mode ?? ''];

export function getLocalizedServiceMode(mode: MaybeMode, formatMessage: FormatMessage): string {
  const texts = textsOf(mode);
  return texts ? formatMessage({ id: texts.name }) : '';
}

export const getServiceModeIcon = (mode: MaybeMode): ModeTexts['icon'] | '' =>
  textsOf(mode)?.icon ?? '';

export const getServiceModeDescriptionTextId = (mode: MaybeMode): ModeTexts['description'] =>
  textsOf(mode)?.description ?? '';

export interface ServiceModeHeading {
  icon: string;
  heading: string;
}

export function getHeadingForServiceMode(
  formatMessage: FormatMessage,
  enableFastLane: boolean,
  enableMobileOrderLane: boolean,
  mode: MaybeMode,
): ServiceModeHeading | null {
  const texts = textsOf(mode);
  if (!texts) return null;
  let id: ModeTexts['heading'] | 'fastLaneDriveThru' | 'mobileOrderLane' = texts.heading;
  if (enableFastLane && mode === ServiceMode.TAKEOUT) id = 'fastLaneDriveThru';
  if (enableMobileOrderLane && mode === ServiceMode.DRIVE_THRU) id = 'mobileOrderLane';
  return { icon: texts.icon, heading: formatMessage({ id }) };
}

export function getTsmBarHeadingForServiceMode(
  formatMessage: FormatMessage,
  mode: MaybeMode,
): ServiceModeHeading | null {
  if (!mode) return null;
  return isPickup(mode)
    ? { icon: 'store', heading: formatMessage({ id: 'pickUp' }) }
    : { icon: 'delivery', heading: formatMessage({ id: 'delivery' }) };
}

export const determineServiceModeCategory = (mode: MaybeMode): ServiceModeCategory =>
  isDelivery(mode) ? ServiceModeCategory.DELIVERY : ServiceModeCategory.PICKUP;

export const getLocalizedServiceModeCategory = (
  mode: MaybeMode,
  formatMessage: FormatMessage,
): string => formatMessage({ id: isDelivery(mode) ? 'delivery' : 'pickUp' });

/** A restaurant offers one of the two lanes at a time. */
export const getPreferredDriveThruServiceMode = (
  isInMobileOrderList: boolean,
  isServiceModeAvailable: (store: Store, mode: ServiceMode) => boolean,
  store: Store,
): typeof ServiceMode.MOBILE_ORDER_DRIVE_THRU | typeof ServiceMode.DRIVE_THRU =>
  isInMobileOrderList && isServiceModeAvailable(store, ServiceMode.MOBILE_ORDER_DRIVE_THRU)
    ? ServiceMode.MOBILE_ORDER_DRIVE_THRU
    : ServiceMode.DRIVE_THRU;

/** Says how and where the guest gets the order. */
export function getAddressMessage({
  store,
  noStoreSelected,
  isStoreOpenAndUnavailable,
  serviceMode,
  userAddress,
  formatMessage,
}: {
  store: Store;
  noStoreSelected: boolean;
  isStoreOpenAndUnavailable: boolean;
  serviceMode: MaybeMode;
  userAddress?: string | null;
  formatMessage: FormatMessage;
}): string {
  const storeAddress = store.physicalAddress?.address1 ?? '';
  if (isStoreOpenAndUnavailable) {
    return formatMessage({ id: 'yourSelectedRestaurantIs' }, { storeAddress });
  }
  if (noStoreSelected) return formatMessage({ id: 'howWouldYouLikeToReceiveThisOrder' });
  const address = isDelivery(serviceMode) ? (userAddress ?? '').split(',')[0] : storeAddress;
  return `${formatMessage({ id: textsOf(serviceMode)?.at ?? 'orderingFrom' })} ${address}`;
}

export const getOrderingDisabledStoreSelectionMessage = ({
  store,
  formatMessage,
  isStoreOpenAndAvailable,
}: {
  store: Store;
  formatMessage: FormatMessage;
  isStoreOpenAndAvailable: boolean;
}): string =>
  isStoreOpenAndAvailable
    ? formatMessage(
        { id: 'yourSelectedRestaurantIs' },
        { storeAddress: store.physicalAddress?.address1 ?? '' },
      )
    : formatMessage({ id: 'selectRestaurantToViewOffers' });
