import type { ReactElement } from 'react';

import type { MapPoint } from '@/platform/map/types';

export enum MarkerTypes {
  User = 'user',
  /** A guest's position that the device did not give. */
  UserManual = 'userManual',
  Driver = 'driver',
  Destination = 'destination',
  DeliveryWork = 'deliveryWork',
  DeliveryLocation = 'deliveryLocation',
  StoreOpen = 'storeOpen',
  StoreOpenSelected = 'storeOpenSelected',
  StoreNotAvailable = 'storeNotAvailable',
  StoreNotAvailableSelected = 'storeNotAvailableSelected',
  StoreFav = 'storeFav',
  StoreFavNotAvailable = 'storeFavNotAvailable',
}

/** What a screen asks a map to show. */
export interface MarkerRequest {
  /** Unique within its map. */
  id: string;
  type: MarkerTypes;
  location: MapPoint;
  onPress?: () => void;
  isSelected?: boolean;
}

/** One marker as a map draws it. */
export interface MarkerInput extends MarkerRequest {
  icon: ReactElement;
  /** What a screen reader calls it, where there are many of a kind. */
  label?: string;
  /** Stands out in the store locator. */
  isFocused?: boolean;
  visible: boolean;
  preventMarkerPress: boolean;
}

/** The guest lies over everything, restaurants that stand out over the others. */
export function getMarkerZIndex(type: MarkerTypes, isSelected?: boolean): number {
  if (type === MarkerTypes.User || type === MarkerTypes.UserManual) return 2;
  const isLarge =
    type === MarkerTypes.StoreOpenSelected || type === MarkerTypes.StoreNotAvailableSelected;
  return isLarge || isSelected ? 1 : 0;
}

const SINGLE_USE_MARKERS: readonly MarkerTypes[] = [
  MarkerTypes.User,
  MarkerTypes.UserManual,
  MarkerTypes.Driver,
  MarkerTypes.Destination,
];

/** A map shows one of these at most, and it takes no presses. */
export const checkSingleUseMarker = (type: MarkerTypes): boolean =>
  SINGLE_USE_MARKERS.includes(type);

export const getKeyForMarkerInput = (
  { type, location }: Pick<MarkerRequest, 'type' | 'location'>,
  isSingleUse: boolean,
): string => (isSingleUse ? type : `${location.lat}${location.lng}`);
