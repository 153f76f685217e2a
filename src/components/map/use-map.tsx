import { useCallback, useEffect, useRef, useState, type ReactElement } from 'react';

import { MapView } from '@/platform/map';
import type { MapPoint, MapViewHandle } from '@/platform/map/types';
import { CoordinateTypes, useGeolocation } from '@/state/geolocation';
import { useLocale } from '@/state/intl';
import { DEFAULT_MAP_ZOOM } from '@/state/store/record';
import { deepEqual } from '@/utils/equality';
import { isValidPosition } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { defaultLatDelta, defaultLongDelta, getStartPosition } from './map-constants';
import { MapMarker } from './map-marker';
import { deriveMarkerIcon, getMarkerAnchor } from './marker-icons';
import {
  checkSingleUseMarker,
  MarkerTypes,
  type MarkerInput,
  type MarkerRequest,
} from './marker-types';
import { useMapReadySignal } from './use-map-ready-signal';

const CLOSE_UP = { latitudeDelta: 0.09128, longitudeDelta: 0.1086 };
const COUNTRY = { latitudeDelta: defaultLatDelta, longitudeDelta: defaultLongDelta };
const EDGE_PADDING = 50;

type Listener = () => void;

export interface UseMapOptions {
  /** Where the map looks; without it, the whole country. */
  position?: MapPoint | null;
  initialZoomAndroid?: number;
  initialZoomIOS?: number;
  /** What the map shows, for screen readers. */
  title?: string;
  /** A picture that can't be moved. */
  isStatic?: boolean;
  eventListeners?: { dragend?: Listener | readonly Listener[] };
}

export interface EmbeddedMap {
  map: ReactElement;
  /** Adds a marker, or changes the one with that id. */
  createMarker: (request: MarkerRequest) => string;
  /** These, and no others. */
  createMarkerList: (requests: readonly MarkerRequest[]) => void;
  /** Only the guest stays. */
  clearMarkers: () => void;
  fitAndCenterFromCoords: (points: readonly MapPoint[]) => Promise<void>;
  panTo: (point: MapPoint) => Promise<void>;
  updateMarkerPosition: (id: string, location: MapPoint) => void;
  center: MapPoint;
  zoom: number;
}

const isKnown = (point?: MapPoint | null): point is MapPoint => Boolean(point?.lat && point.lng);

export function generateMarker({ id, type, location, onPress }: MarkerRequest): MarkerInput {
  return {
    id,
    type,
    location,
    onPress,
    icon: deriveMarkerIcon(type),
    preventMarkerPress: checkSingleUseMarker(type),
    visible: type !== MarkerTypes.UserManual,
  };
}

/** A small map within another screen, and its markers. */
export function useMap({
  position,
  initialZoomAndroid = DEFAULT_MAP_ZOOM,
  title,
  isStatic,
  eventListeners,
}: UseMapOptions): EmbeddedMap {
  const { region } = useLocale();
  const { activeCoordinates, coordinatesType } = useGeolocation();
  const handle = useRef<MapViewHandle>(null);
  const { whenReady, onReady } = useMapReadySignal();
  const [startCenter] = useState<MapPoint>(() =>
    isKnown(position) ? position : getStartPosition(region),
  );
  const [center, setCenter] = useState(startCenter);
  const [zoom, setZoom] = useState(() =>
    isKnown(position) ? getStartPosition(region).zoom : DEFAULT_MAP_ZOOM,
  );
  const [markers, setMarkers] = useState<readonly MarkerInput[]>([]);
  const [selectedId, setSelectedId] = useState('');

  const lat = position?.lat;
  const lng = position?.lng;
  useEffect(() => {
    if (!lat || !lng) return;
    handle.current?.setCamera({
      center: { lat, lng },
      zoom: DEFAULT_MAP_ZOOM,
      altitude: DEFAULT_MAP_ZOOM,
    });
  }, [lat, lng]);

  const createMarker = useCallback((request: MarkerRequest) => {
    if (!isValidPosition(request.location)) return request.id;
    const made = generateMarker(request);
    setMarkers((held) => {
      const before = held.find(({ id }) => id === made.id);
      if (!before) return [...held, made];
      const { type, location, icon, visible } = made;
      // Repeating a request must not draw the map again.
      if (before.type === type && deepEqual(before.location, location)) return held;
      return held.map((marker) =>
        marker === before ? { ...before, type, location, icon, visible } : marker,
      );
    });
    return request.id;
  }, []);

  const createMarkerList = useCallback((requests: readonly MarkerRequest[]) => {
    setMarkers([...new Map(requests.map((each) => [each.id, generateMarker(each)])).values()]);
    const selected = requests.findLast(({ isSelected }) => isSelected);
    if (selected) setSelectedId(selected.id);
  }, []);

  const clearMarkers = useStableCallback(() => {
    setMarkers((held) => held.filter(({ id }) => id === 'user'));
    if (!activeCoordinates) return;
    const isFromDevice = coordinatesType === CoordinateTypes.USER;
    createMarker({
      id: 'user',
      location: activeCoordinates,
      type: isFromDevice ? MarkerTypes.User : MarkerTypes.UserManual,
    });
  });

  const updateMarkerPosition = useCallback(
    (id: string, location: MapPoint) =>
      setMarkers((held) =>
        held.some((marker) => marker.id === id)
          ? held.map((marker) => (marker.id === id ? { ...marker, location } : marker))
          : held,
      ),
    [],
  );

  /** Nothing when the map is gone by now. */
  const readCamera = async () => handle.current?.getCamera().catch(() => undefined);

  const fitAndCenterFromCoords = useStableCallback(async (points: readonly MapPoint[]) => {
    await whenReady;
    if (points.length > 0) handle.current?.fitToPoints(points, EDGE_PADDING);
  });

  const panTo = useStableCallback(async (point: MapPoint) => {
    await whenReady;
    if (!isValidPosition(point) || !handle.current) return;
    handle.current.animateCamera({ center: point, altitude: DEFAULT_MAP_ZOOM });
    const { altitude = 0 } = (await readCamera()) ?? {};
    const isWholeCountry = deepEqual(point, getStartPosition(region));
    if (altitude >= initialZoomAndroid || isWholeCountry) return;
    handle.current?.setCamera({ center: point, altitude: initialZoomAndroid });
    setZoom(initialZoomAndroid);
  });

  const recordCamera = async () => {
    await whenReady;
    const camera = await readCamera();
    if (!camera) return;
    setCenter(camera.center);
    if (camera.zoom) setZoom(camera.zoom);
  };

  const tellListeners = () => {
    const listeners = eventListeners?.dragend;
    [listeners ?? []].flat().forEach((listener) => listener());
  };

  const map = (
    <MapView
      ref={handle}
      label={title}
      isStatic={isStatic}
      initialRegion={{ center: startCenter, ...(isKnown(position) ? CLOSE_UP : COUNTRY) }}
      onReady={onReady}
      onMoveEnd={() => void recordCamera()}
      onPan={tellListeners}
    >
      {markers
        .filter(({ visible }) => visible)
        .map(({ id, type, icon, location, onPress, preventMarkerPress }) => (
          <MapMarker
            key={id}
            markerKey={id}
            icon={icon}
            anchor={getMarkerAnchor(type)}
            location={location}
            onMarkerPress={onPress}
            preventMarkerPress={preventMarkerPress}
            selectedMarkerIndex={selectedId}
            setSelectedMarkerIndex={setSelectedId}
          />
        ))}
    </MapView>
  );

  return {
    map,
    createMarker,
    createMarkerList,
    clearMarkers,
    fitAndCenterFromCoords,
    panTo,
    updateMarkerPosition,
    center,
    zoom,
  };
}
