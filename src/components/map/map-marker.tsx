import type { ReactElement } from 'react';

import { MapPin } from '@/platform/map';
import type { MapPinProps, MapPoint } from '@/platform/map/types';
import { isIOS } from '@/utils/environment';

export interface MapMarkerProps extends Pick<MapPinProps, 'anchor'> {
  icon: ReactElement | null;
  location: MapPoint;
  markerKey: string;
  onMarkerPress?: () => void;
  preventMarkerPress?: boolean;
  /** The key of the marker that was pressed last. */
  selectedMarkerIndex: string;
  setSelectedMarkerIndex: (markerKey: string) => void;
}

export function MapMarker({
  icon,
  anchor,
  location,
  markerKey,
  onMarkerPress,
  preventMarkerPress,
  selectedMarkerIndex,
  setSelectedMarkerIndex,
}: MapMarkerProps) {
  const isSelected = selectedMarkerIndex === markerKey;
  const zIndex = isSelected && isIOS() ? Styles.zIndex.max : 0;
  // A marker that does nothing is no button either.
  const press =
    preventMarkerPress || !onMarkerPress
      ? undefined
      : () => {
          setSelectedMarkerIndex(markerKey);
          onMarkerPress();
        };
  return (
    <MapPin
      key={`${markerKey}-${zIndex}-${isSelected}`}
      location={location}
      anchor={anchor}
      zIndex={zIndex}
      opacity={icon ? 1 : 0}
      onPress={press}
    >
      {icon}
    </MapPin>
  );
}
