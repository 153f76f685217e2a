import type { ComponentProps, ReactElement } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

import { MARKER_DRAWINGS, type MarkerDrawing } from './marker-drawings';
import { MarkerTypes } from './marker-types';

type DrawingProps = ComponentProps<typeof Svg>;

const SHADOW = { filter: 'drop-shadow(1.2px 1.2px 1.5px rgba(73, 73, 73, 0.16))' };

function Drawing({ drawing, ...props }: DrawingProps & { drawing: MarkerDrawing }) {
  const { width, height, shapes, hasShadow } = drawing;
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
      role="img"
      style={hasShadow ? SHADOW : undefined}
      {...props}
    >
      {shapes.map((shape, at) => {
        if ('circle' in shape) {
          const [cx, cy, r] = shape.circle;
          return <Circle key={at} cx={cx} cy={cy} r={r} fill={shape.fill} />;
        }
        const [x, y, scale] = shape.place ?? [0, 0, 1];
        return (
          <Path
            key={at}
            d={shape.path}
            fill={shape.fill}
            transform={`translate(${x} ${y}) scale(${scale})`}
          />
        );
      })}
    </Svg>
  );
}

const drawingOf = (type: MarkerTypes, label: string) =>
  function MarkerIcon(props: DrawingProps) {
    return <Drawing accessibilityLabel={label} {...props} drawing={MARKER_DRAWINGS[type]} />;
  };

export const UserMarker = drawingOf(MarkerTypes.User, 'User location marker');
export const DriverMarker = drawingOf(MarkerTypes.Driver, 'Driver marker');
export const DestinationMarker = drawingOf(MarkerTypes.Destination, 'Destination marker');
export const DeliveryWorkMarker = drawingOf(MarkerTypes.DeliveryWork, 'Delivery work marker');
export const DeliveryLocationMarker = drawingOf(
  MarkerTypes.DeliveryLocation,
  'Delivery location marker',
);

export interface StoreMarkerProps {
  status: MarkerTypes;
  accessibilityLabel?: string;
  testID?: string;
}

const availability = (status: MarkerTypes) =>
  status.includes('NotAvailable') ? 'unavailable' : 'available';

export function StoreMarker({ status, accessibilityLabel, testID }: StoreMarkerProps) {
  const selected = status.includes('Selected') ? 'Selected ' : '';
  return (
    <Drawing
      drawing={MARKER_DRAWINGS[status]}
      accessibilityLabel={accessibilityLabel ?? `${selected}store marker - ${availability(status)}`}
      testID={testID}
    />
  );
}

/** A favourite restaurant; it looks open unless its status says otherwise. */
export function StoreMarkerFavorite({ status, ...props }: StoreMarkerProps & DrawingProps) {
  const type = status === MarkerTypes.StoreFavNotAvailable ? status : MarkerTypes.StoreFav;
  return (
    <Drawing
      accessibilityLabel={`Favorite store marker - ${availability(type)}`}
      {...props}
      drawing={MARKER_DRAWINGS[type]}
    />
  );
}

/** One drawing for each kind, shared by all its markers. */
const ICONS: Record<MarkerTypes, ReactElement> = {
  [MarkerTypes.User]: <UserMarker />,
  [MarkerTypes.UserManual]: <UserMarker />,
  [MarkerTypes.Driver]: <DriverMarker />,
  [MarkerTypes.Destination]: <DestinationMarker />,
  [MarkerTypes.DeliveryWork]: <DeliveryWorkMarker />,
  [MarkerTypes.DeliveryLocation]: <DeliveryLocationMarker />,
  [MarkerTypes.StoreOpen]: <StoreMarker status={MarkerTypes.StoreOpen} />,
  [MarkerTypes.StoreOpenSelected]: <StoreMarker status={MarkerTypes.StoreOpenSelected} />,
  [MarkerTypes.StoreNotAvailable]: <StoreMarker status={MarkerTypes.StoreNotAvailable} />,
  [MarkerTypes.StoreNotAvailableSelected]: (
    <StoreMarker status={MarkerTypes.StoreNotAvailableSelected} />
  ),
  [MarkerTypes.StoreFav]: <StoreMarkerFavorite status={MarkerTypes.StoreFav} />,
  [MarkerTypes.StoreFavNotAvailable]: (
    <StoreMarkerFavorite status={MarkerTypes.StoreFavNotAvailable} />
  ),
};

export function deriveMarkerIcon(type: MarkerTypes): ReactElement {
  const icon = ICONS[type];
  if (!icon) throw new Error(`Unsupported type: ${String(type)}`);
  return icon;
}

/** Where in its drawing a marker points, as shares of the drawing's size. */
export function getMarkerAnchor(type: MarkerTypes): { x: number; y: number } {
  const { tip, width, height } = MARKER_DRAWINGS[type];
  return { x: tip[0] / width, y: tip[1] / height };
}
