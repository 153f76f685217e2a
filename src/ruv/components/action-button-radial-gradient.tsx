import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import type { RadialGradientConfig } from '../ui-bridge';

/** Lies under a button's label; the id keeps several on one screen apart. */
export function ActionButtonRadialGradient({ config }: { config: RadialGradientConfig }) {
  const id = `primary-takeover-gradient-${useId().replace(/\W/g, '')}`;
  const { x = 0.5, y = 0.5 } = config.center ?? {};
  const radiusX = config.radius?.x ?? 1;
  const radiusY = config.radius?.y ?? radiusX;
  return (
    // On a phone, 100% of what it lies on would leave out the padding.
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <Svg width="100%" height="100%">
        <Defs>
          <RadialGradient id={id} cx={x} cy={y} fx={x} fy={y} rx={radiusX} ry={radiusY}>
            {config.stops.map(({ color, offset, opacity = 1 }) => (
              <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
            ))}
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
