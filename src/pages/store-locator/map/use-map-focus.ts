import { useImperativeHandle, type ReactElement, type Ref } from 'react';

import type { MapPoint } from '@/platform/map/types';
import { CoordinateTypes } from '@/state/geolocation';
import { StoreLocatorAction, type StoreSummary } from '@/state/store-locator/stores-state';
import type { Coordinates } from '@/utils/geolocation/device';

import type { MapFocusRequest, MapHandle } from '../map-handle';

type MaybeStore = StoreSummary | null | undefined;
type MaybePoint = MapPoint | null | undefined;

/** Which of the guest's places a reason is about. */
const PLACE_OF: Record<StoreLocatorAction, CoordinateTypes> = {
  [StoreLocatorAction.isInitial]: CoordinateTypes.USER,
  [StoreLocatorAction.isReset]: CoordinateTypes.USER,
  [StoreLocatorAction.isUserSelection]: CoordinateTypes.USER,
  [StoreLocatorAction.isManualSearch]: CoordinateTypes.MANUAL,
  [StoreLocatorAction.isSearching]: CoordinateTypes.SEARCH_THIS_AREA,
};

export const getValidPoint = (store: MaybeStore): MapPoint | undefined =>
  store?.latitude && store.longitude ? { lat: store.latitude, lng: store.longitude } : undefined;

export interface FocusSurroundings {
  activeStore: MaybeStore;
  restaurantFocused: MaybeStore;
  closestStore: MaybeStore;
  userCoordinates: Coordinates | null;
  getCoordinatesByPriority: (first?: CoordinateTypes) => Coordinates | null;
}

/** The places that should be in sight: the restaurant, where it was looked for, and the guest. */
export function getPointsInFocus(
  { focusReason, restaurant, coordinates }: MapFocusRequest,
  {
    activeStore,
    restaurantFocused,
    closestStore,
    userCoordinates,
    getCoordinatesByPriority,
  }: FocusSurroundings,
): MapPoint[] {
  const isInitial = focusReason === StoreLocatorAction.isInitial;
  const candidate = restaurant ?? closestStore ?? activeStore ?? restaurantFocused;
  const points: MaybePoint[] = [
    getValidPoint(isInitial ? (activeStore ?? candidate) : candidate),
    coordinates ?? getCoordinatesByPriority(PLACE_OF[focusReason]),
    userCoordinates ??
      getValidPoint(restaurant ?? activeStore ?? restaurantFocused ?? closestStore),
  ];
  const seen = new Set<number>();
  return points.filter((point): point is MapPoint => {
    if (!point?.lat || !point.lng || seen.has(point.lat)) return false;
    seen.add(point.lat);
    return true;
  });
}

/** Gives the finder a handle with which it moves its map. */
export function useMapFocus(
  handle: Ref<MapHandle>,
  {
    mapComponent,
    focusToPoint,
    focusToPoints,
    ...surroundings
  }: FocusSurroundings & {
    mapComponent: ReactElement | null;
    focusToPoint: (point: MapPoint) => Promise<void>;
    focusToPoints: (points: readonly MapPoint[]) => Promise<void>;
  },
) {
  const focus = (request: MapFocusRequest) => {
    if (!mapComponent || !request.focusReason) return;
    const points = getPointsInFocus(request, surroundings);
    const [only] = points;
    if (points.length > 1) void focusToPoints(points);
    else if (only) void focusToPoint(only);
  };
  useImperativeHandle(handle, () => ({ focus, mapIsReady: Boolean(mapComponent) }));
  return { focus };
}
