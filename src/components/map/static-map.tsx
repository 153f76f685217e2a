import { useEffect } from 'react';

import type { MapPoint } from '@/platform/map/types';
import { Box } from '@/ruv/components/box';
import { useGeolocation } from '@/state/geolocation';

import { MarkerTypes } from './marker-types';
import { useMap, type UseMapOptions } from './use-map';

export interface StaticMapProps extends Pick<
  UseMapOptions,
  'initialZoomAndroid' | 'initialZoomIOS' | 'title'
> {
  position: MapPoint;
  markerType?: MarkerTypes;
  showUserMarker?: boolean;
  /** Lets the guest move the map. */
  enablePointerEvents?: boolean;
}

/** Where one restaurant is. Fills its parent. */
export function StaticMap({
  position: { lat, lng },
  markerType = MarkerTypes.StoreOpenSelected,
  showUserMarker = false,
  enablePointerEvents = false,
  ...options
}: StaticMapProps) {
  const { isPermissionGranted, userCoordinates } = useGeolocation();
  const { map, createMarker } = useMap({
    position: { lat, lng },
    isStatic: !enablePointerEvents,
    ...options,
  });

  useEffect(() => {
    createMarker({ id: 'store', type: markerType, location: { lat, lng } });
  }, [createMarker, markerType, lat, lng]);
  useEffect(() => {
    if (!showUserMarker || !isPermissionGranted || !userCoordinates) return;
    createMarker({ id: 'user', type: MarkerTypes.User, location: userCoordinates });
  }, [createMarker, showUserMarker, isPermissionGranted, userCoordinates]);

  return (
    <Box width="full" height="full" pointerEvents={enablePointerEvents ? 'auto' : 'none'}>
      {map}
    </Box>
  );
}
