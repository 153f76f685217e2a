import { useRef } from 'react';

import {
  defaultLatDelta,
  defaultLongDelta,
  getStartPosition,
} from '@/components/map/map-constants';
import { getMarkerAnchor } from '@/components/map/marker-icons';
import { getMarkerZIndex, MarkerTypes, type MarkerInput } from '@/components/map/marker-types';
import { useMapReadySignal } from '@/components/map/use-map-ready-signal';
import { MapPin, MapView } from '@/platform/map';
import type { MapPoint, MapViewHandle } from '@/platform/map/types';
import { useLocale } from '@/state/intl';
import { defaultFocusZoom } from '@/state/store/record';
import { isValidPosition } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

const paddingZoom = 80;
const FOCUS_MS = 100;

export interface MapCenter extends MapPoint {
  zoom?: number;
}

/** A marker whose look or level changes is another one: its drawing is taken only once. */
function createMarker(marker: MarkerInput) {
  const { id, type, icon, label, location, isSelected, visible, onPress } = marker;
  if (!visible || !location) return null;
  const zIndex = getMarkerZIndex(type, isSelected);
  const isGuest = type === MarkerTypes.User || type === MarkerTypes.UserManual;
  return (
    <MapPin
      key={`${id}-${type}-${zIndex}`}
      location={location}
      label={label}
      anchor={getMarkerAnchor(type)}
      zIndex={zIndex}
      onPress={isGuest ? undefined : onPress}
    >
      {icon}
    </MapPin>
  );
}

/** The finder's map: its markers, and the ways to move it. */
export function useMap({
  markers,
  label,
  onPan,
}: {
  markers: readonly MarkerInput[];
  label?: string;
  onPan: () => void;
}) {
  const { region } = useLocale();
  const handle = useRef<MapViewHandle>(null);
  const { whenReady, onReady } = useMapReadySignal();

  const focusToPoint = useStableCallback(async (point: MapPoint) => {
    await whenReady;
    if (!isValidPosition(point)) return;
    const camera = { center: point, zoom: defaultFocusZoom, altitude: defaultFocusZoom };
    handle.current?.animateCamera(camera, FOCUS_MS);
  });

  const focusToPoints = useStableCallback(async (points: readonly MapPoint[]) => {
    await whenReady;
    const valid = points.filter(isValidPosition);
    if (valid.length > 0) handle.current?.fitToPoints(valid, paddingZoom);
  });

  /** Nothing when the map can't tell. */
  const getCurrentCenter = useStableCallback(async (): Promise<MapCenter | undefined> => {
    await whenReady;
    const camera = await handle.current?.getCamera().catch(() => undefined);
    return camera && { ...camera.center, zoom: camera.zoom };
  });

  const mapComponent = (
    <MapView
      ref={handle}
      label={label}
      initialRegion={{
        center: getStartPosition(region),
        latitudeDelta: defaultLatDelta,
        longitudeDelta: defaultLongDelta,
      }}
      onReady={onReady}
      onPan={onPan}
    >
      {markers.map(createMarker)}
    </MapView>
  );
  return { mapComponent, focusToPoint, focusToPoints, getCurrentCenter };
}
