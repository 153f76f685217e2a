import type { GetRestaurantQuery, GetRestaurantsQuery } from '@/generated/graphql-gateway/types';
import { OrderingStatus } from '@/generated/graphql-gateway/enums';
import { deepEqual } from '@/utils/equality';

export { DEFAULT_STORE_TIMEZONE } from '@/utils/restaurant/time';

export type RestaurantNode = NonNullable<
  NonNullable<GetRestaurantsQuery['restaurants']>['nodes']
>[number];
export type LiveRestaurant = NonNullable<GetRestaurantQuery['restaurant']>;

/**
 * A restaurant as the whole app holds it. The gateway's searches give it as it is; its own document
 * and its live record are laid over each other. Without an `_id` it stands for no restaurant.
 */
export type Store = {
  [Field in Exclude<keyof RestaurantNode, '__typename'>]?: RestaurantNode[Field] | null;
} & {
  /** The till is online, as the live record says. */
  available?: boolean | null;
  amenities?: readonly unknown[] | null;
};

export type ServiceModeHours = NonNullable<NonNullable<Store['serviceModeHours']>[number]>;

export const initialStoreState = {
  _id: null,
  isNonTraditional: false,
  accessInstructions: '',
  chaseMerchantId: '',
  deliveryHours: null,
  diningRoomHours: null,
  distanceInMiles: null,
  drinkStationType: null,
  driveThruHours: null,
  mobileOrderDriveThruHours: null,
  driveThruLaneType: null,
  email: null,
  environment: null,
  fastestServiceMode: null,
  franchiseGroupId: null,
  franchiseGroupName: null,
  frontCounterClosed: null,
  hasBreakfast: null,
  hasVizirasForBreakfast: null,
  hasDelivery: null,
  hasDineIn: null,
  hasDriveThru: null,
  hasMobileOrderDriveThru: null,
  hasMobileOrdering: null,
  hasParking: null,
  hasPlayground: null,
  hasTakeOut: null,
  hasWifi: null,
  hasLoyalty: null,
  isDarkKitchen: null,
  isHalal: null,
  isOrderEtaEnabled: false,
  latitude: null,
  longitude: null,
  mobileOrderingStatus: null,
  name: null,
  number: null,
  orderEtaValue: null,
  parkingType: null,
  phoneNumber: null,
  physicalAddress: {},
  playgroundType: null,
  pos: null,
  posRestaurantId: null,
  restaurantImage: null,
  status: null,
  amenities: [],
  vatNumber: null,
  available: false,
  isAvailable: false,
  isFavorite: false,
  isRecent: false,
  localTime: null,
  serviceModeHours: null,
  dayPartHours: null,
  isOneMenu: false,
} satisfies Store as Store;

export const DEFAULT_SEARCH_RADIUS_IN_METERS = 8000;
export const DEFAULT_MAP_ZOOM = 12;
export const defaultFocusZoom = 14;
/** Whether the locator says that another restaurant may change the order. */
export const DISABLE_STORE_CHANGE_DIALOG = false;
/** The message of the error with which ordering ends at a restaurant that takes no orders. */
export const STORE_UNAVAILABLE = 'STORE_UNAVAILABLE';
export const LOG_MESSAGE_STORE_CHANGE_ERROR = 'Store error while selecting store';

export enum StorePermissions {
  OPEN_AND_AVAILABLE = 'openAndAvailable',
  OPEN_AND_UNAVAILABLE = 'openAndUnavailable',
  CLOSED = 'closed',
  NO_STORE_SELECTED = 'noStoreSelected',
}

/** Why a restaurant can't be chosen. */
export enum StoreClosedReason {
  NO_STORE_SELECTED = 'no_store_selected',
  POS_UNAVAILABLE = 'pos_unavailable',
  MOBILE_ORDERING_DISABLED = 'mobile_ordering_disabled',
  DELIVERY_HOURS_CLOSED = 'delivery_hours_closed',
  PICKUP_HOURS_CLOSED = 'pickup_hours_closed',
  DELIVERY_FEATURE_FLAG_DISABLED = 'delivery_feature_flag_disabled',
  PICKUP_FEATURE_FLAG_DISABLED = 'pickup_feature_flag_disabled',
  SERVICE_MODE_UNAVAILABLE = 'service_mode_unavailable',
  HAS_MOBILE_ORDERING_UNAVAILABLE = 'has_mobile_ordering_unavailable',
}

/** The live record knows the hours, the time and the till; all else is the document's. */
export function mergeRestaurantData({
  tovarRestaurant: live,
  sanityStore: { isAvailable: _wasAvailable, ...sanityStore },
}: {
  tovarRestaurant: Partial<LiveRestaurant>;
  sanityStore: Store;
}): Store {
  return {
    ...sanityStore,
    available: live.available,
    deliveryHours: live.deliveryHours ?? sanityStore.deliveryHours ?? null,
    diningRoomHours: live.diningRoomHours ?? sanityStore.diningRoomHours ?? null,
    driveThruHours: live.driveThruHours ?? sanityStore.driveThruHours ?? null,
    mobileOrderDriveThruHours:
      live.mobileOrderDriveThruHours ?? sanityStore.mobileOrderDriveThruHours ?? null,
    timezone: live.timezone,
    localTime: live.localTime,
    serviceModeHours: live.serviceModeHours,
    dayPartHours: live.dayPartHours,
    isOneMenu: live.isOneMenu,
  };
}

/** The restaurant's till is online. */
export const isAvailable = (store: Pick<Store, 'isAvailable' | 'available'>): boolean =>
  store.isAvailable ?? store.available ?? true;

/** The restaurant takes orders from this build of the app. */
export function isMobileOrderingAvailable(
  store: Pick<Store, 'hasMobileOrdering' | 'mobileOrderingStatus'>,
  validStatuses: readonly string[] = [],
): boolean {
  const status = store.mobileOrderingStatus;
  if (!store.hasMobileOrdering || !status) return false;
  if (status === OrderingStatus.ALPHA || status === OrderingStatus.BETA) return false;
  return validStatuses.includes(status);
}

/** Whether choosing the one in place of the other changes anything. */
export function isSameStoreAndServiceMode(
  currentStore: Store,
  newStore: Store,
  newServiceMode: string | null | undefined,
  currentServiceMode: string | null | undefined,
): boolean {
  if (newServiceMode !== currentServiceMode) return false;
  // Two restaurants may share an address, and one is told of it by two services in two forms.
  if (currentStore.number && newStore.number) return currentStore.number === newStore.number;
  return deepEqual(currentStore.physicalAddress, newStore.physicalAddress);
}

/** The restaurant of the last run; without a service mode the guest starts afresh. */
export const initStore = (
  stored: { store?: Store },
  serviceMode: string | null | undefined,
): Store | null => (serviceMode && stored.store) || null;
