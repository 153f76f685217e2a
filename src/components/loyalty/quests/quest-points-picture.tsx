import Svg, { Circle, Path, Text } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $dodBrown, $flamingOrange, $mayoEggWhite } = primitive.zu;

const DOTS = Array.from({ length: 8 }, (_, at) => {
  const angle = (at / 8) * 2 * Math.PI;
  return { x: 32 + 27 * Math.cos(angle), y: 32 + 27 * Math.sin(angle) };
});

/** The points that a challenge brings, as a medal. */
export const QuestPointsPicture = ({ bonusPoints }: { bonusPoints: number }) => (
  <Svg width={64} height={64} viewBox="0 0 64 64" aria-hidden>
    <Path
      d="M32 1c6 0 9 3 14 5s9 5 11 10 5 9 5 16-2 11-5 16-6 9-11 11-8 4-14 4-10-2-15-4-9-6-11-11-4-9-4-16 1-11 4-16 6-8 11-10S26 1 32 1Z"
      fill={$flamingOrange}
    />
    {DOTS.map(({ x, y }) => (
      <Circle key={`${x},${y}`} cx={x} cy={y} r={1.2} fill={$mayoEggWhite} />
    ))}
    <Circle cx={32} cy={32} r={22} fill="none" stroke={$mayoEggWhite} strokeWidth={1} />
    <Circle cx={32} cy={32} r={20} fill={$mayoEggWhite} />
    <Path d="M17 24l7 5 8-10 8 10 7-5-4 17H21Z" fill={$flamingOrange} />
    <Text
      x={32}
      y={39}
      textAnchor="middle"
      fontSize={11}
      fontFamily={primitive.fontFamily.$headers}
      fill={$dodBrown}
    >
      {bonusPoints}
    </Text>
  </Svg>
);
