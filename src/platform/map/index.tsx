import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';

import { getApiKey } from '@/platform/build-settings';

import { fitPoints } from './projection';
import type { MapPinProps, MapPoint, MapViewProps } from './types';

const toLatLng = ({ lat, lng }: MapPoint) => ({ latitude: lat, longitude: lng });

export function MapView({
  ref,
  label,
  isStatic = false,
  initialRegion: { center, ...spans },
  onReady,
  onMoveEnd,
  onPan,
  children,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const size = useRef({ width: 0, height: 0 });

  useImperativeHandle(ref, () => ({
    getCamera: async () => {
      if (!map.current) throw new Error('The map is gone');
      const camera = await map.current.getCamera();
      const { latitude, longitude } = camera.center;
      return {
        center: { lat: latitude, lng: longitude },
        zoom: camera.zoom,
        altitude: camera.altitude,
      };
    },
    setCamera: (camera) => map.current?.setCamera({ ...camera, center: toLatLng(camera.center) }),
    animateCamera: (camera, duration) =>
      map.current?.animateCamera({ ...camera, center: toLatLng(camera.center) }, { duration }),
    // The map service's own fit ends the app when the edges leave no room for the points, and goes as
    // near as it can to places that lie side by side.
    fitToPoints: (points, edgePadding) => {
      const fitted = fitPoints(points, size.current, edgePadding);
      if (fitted) map.current?.animateCamera({ ...fitted, center: toLatLng(fitted.center) });
    },
  }));

  // The map service ends an app that shows a map without a key.
  if (!getApiKey('googleMaps')) return null;

  return (
    <NativeMap
      ref={map}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      scrollEnabled={!isStatic}
      zoomEnabled={!isStatic}
      initialRegion={{ ...toLatLng(center), ...spans }}
      userInterfaceStyle="light"
      showsCompass={false}
      showsScale={false}
      showsIndoors={false}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      showsMyLocationButton={false}
      showsPointsOfInterests={false}
      loadingEnabled={false}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
      }}
      onMapReady={onReady}
      onRegionChangeComplete={onMoveEnd}
      onPanDrag={onPan}
    >
      {children}
    </NativeMap>
  );
}

export function MapPin({ location, label, children, ...marker }: MapPinProps) {
  return (
    <Marker
      {...marker}
      accessibilityLabel={label}
      coordinate={toLatLng(location)}
      tracksViewChanges={false}
    >
      {children}
    </Marker>
  );
}
