import { useEffect } from 'react';

import type { MapPoint } from '@/platform/map/types';
import { Box } from '@/ruv/components/box';
import { useGeolocation } from '@/state/geolocation';
import { useDeepMemo } from '@/utils/hooks/use-deep-memo';

import { MarkerTypes, type MarkerRequest } from './marker-types';
import { useMap } from './use-map';

const NO_MARKERS: readonly MarkerRequest[] = [];

export interface StoreLocationMapProps {
  storeLocation: MapPoint;
  /** Shown with the restaurant, for example where its order goes. */
  markers?: readonly MarkerRequest[];
  /** What the map shows, for screen readers. */
  title?: string;
  showUserMarker?: boolean;
  /** A picture that can't be moved. */
  isStaticMap?: boolean;
}

/** A restaurant, what belongs to its order, and the guest, all in sight. Fills its parent. */
export function StoreLocationMap({
  storeLocation,
  markers = NO_MARKERS,
  title,
  showUserMarker = false,
  isStaticMap = false,
}: StoreLocationMapProps) {
  const { isPermissionGranted, userCoordinates } = useGeolocation();
  const { map, createMarkerList, fitAndCenterFromCoords } = useMap({
    position: storeLocation,
    title,
    isStatic: isStaticMap,
  });

  const { lat, lng } = storeLocation;
  const guest = showUserMarker && isPermissionGranted ? userCoordinates : null;
  const shown = useDeepMemo<readonly MarkerRequest[]>([
    { id: 'store', type: MarkerTypes.StoreOpenSelected, location: { lat, lng } },
    ...markers,
    ...(guest ? [{ id: 'user', type: MarkerTypes.User, location: guest }] : []),
  ]);
  useEffect(() => {
    createMarkerList(shown);
    if (shown.length > 1) void fitAndCenterFromCoords(shown.map(({ location }) => location));
  }, [shown, createMarkerList, fitAndCenterFromCoords]);

  return (
    <Box width="full" height="full" pointerEvents={isStaticMap ? 'none' : 'auto'}>
      {map}
    </Box>
  );
}
