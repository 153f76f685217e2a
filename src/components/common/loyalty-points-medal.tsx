import Svg, { Circle, G, Path, Text } from 'react-native-svg';

import { addWithConfig } from '@/ruv/kit/component';
import { primitive } from '@/ruv/themes/zu/primitives';

const GOLD = '#FFAA00';
const BROWN = '#502314';
const CENTRE = { x: 37.5, y: 31 };

const dots = Array.from({ length: 24 }, (_, at) => {
  const angle = (at / 24) * 2 * Math.PI;
  return { x: CENTRE.x + 26.5 * Math.cos(angle), y: CENTRE.y + 26.5 * Math.sin(angle) };
});

/** Points won, as a medal. */
function Medal({ points, size = 160 }: { points: number | string; size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="7 1 61 60">
      <Circle cx={CENTRE.x} cy={CENTRE.y} r={29.5} fill={GOLD} />
      <G fill={BROWN}>
        {dots.map(({ x, y }) => (
          <Circle key={`${x},${y}`} cx={x} cy={y} r={0.9} />
        ))}
      </G>
      <Circle cx={CENTRE.x} cy={CENTRE.y} r={23.5} fill="none" stroke={BROWN} strokeWidth={1} />
      <Circle cx={CENTRE.x} cy={CENTRE.y} r={21.5} fill={BROWN} />
      <Path d="M20 23l9 6.500L37.500 15 46 29.500 55 23l-4.500 21h-26Z" fill={GOLD} />
      <Text
        x={37}
        y={39.5}
        textAnchor="middle"
        fontSize={13}
        fontFamily={primitive.fontFamily.$headers}
        fill={primitive.zu.$dodBrown}
      >
        {points}
      </Text>
    </Svg>
  );
}

export const LoyaltyPointsMedal = addWithConfig(Medal);
