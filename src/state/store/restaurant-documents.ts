import { DeliveryStoreStatus } from '@/generated/graphql-gateway/enums';
import { groqQuery } from '@/remote/content/groq-query';

import type { Store } from './record';

export enum StoreStatus {
  OPEN = 'deliveryStoreOpen',
  CLOSED = 'deliveryStoresClosed',
  NO_DELIVERY = 'noDeliveryStores',
}

export const DeliveryStoreStatusToStoreStatusMap = {
  [DeliveryStoreStatus.CLOSED]: StoreStatus.CLOSED,
  [DeliveryStoreStatus.NO_DELIVERY]: StoreStatus.NO_DELIVERY,
  [DeliveryStoreStatus.OPEN]: StoreStatus.OPEN,
} as const;

const FIELDS = [
  '_id',
  'accessInstructions',
  'isNonTraditional',
  'chaseMerchantId',
  'deliveryHours',
  'diningRoomHours',
  'drinkStationType',
  'driveThruHours',
  'driveThruLaneType',
  'email',
  'fastestServiceMode',
  'franchiseGroupId',
  'franchiseGroupName',
  'frontCounterClosed',
  'hasBreakfast',
  'hasVizirasForBreakfast',
  'hasDineIn',
  'hasDelivery',
  'hasDriveThru',
  'hasMobileOrderDriveThru',
  'hasMobileOrdering',
  'hasParking',
  'hasPlayground',
  'hasTakeOut',
  'hasWifi',
  'hasLoyalty',
  'isDarkKitchen',
  'isHalal',
  'isOrderEtaEnabled',
  'latitude',
  'longitude',
  'mobileOrderingStatus',
  'mobileOrderDriveThruHours',
  'name',
  'number',
  'orderEtaValue',
  'parkingType',
  'phoneNumber',
  'physicalAddress',
  'playgroundType',
  'pos',
  'posRestaurantId',
  'status',
  'restaurantImage{..., asset->}',
  'vatNumber',
].join(', ');

/** The restaurants' own documents in the content service. */
export const getRestaurantsByStoreNumber = (
  groqEndpoint: string,
  { storeNumber }: { storeNumber: string },
): Promise<Store[]> =>
  groqQuery<Store[]>(
    groqEndpoint,
    `*[ _type == 'restaurant' && number == $storeNumber ] { ${FIELDS} }`,
    { storeNumber },
  );
