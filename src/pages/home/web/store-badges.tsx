import Svg, { Path, Rect, Text, type SvgProps } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

interface Props extends Pick<SvgProps, 'width'> {
  alt: string;
}

const badge = (name: string, sign: string) =>
  function StoreBadge({ width, alt }: Props) {
    return (
      <Svg width={width} viewBox="0 0 135 40" role="img" aria-label={alt}>
        <Rect width={135} height={40} rx={6} fill={primitive.$black} />
        <Path d={sign} fill={primitive.$white} />
        <Text
          x={38}
          y={25}
          fontSize={14}
          fontFamily={primitive.fontFamily.$bold}
          fill={primitive.$white}
        >
          {name}
        </Text>
      </Svg>
    );
  };

/** Where the app is to be had: an arrow into a tray, and one that plays. */
export const AppStoreBadge = badge('App Store', 'M18 9h4v10h5l-7 8-7-8h5ZM11 29h18v3H11Z');
export const GooglePlayBadge = badge('Google Play', 'M12 9l18 11-18 11Z');
