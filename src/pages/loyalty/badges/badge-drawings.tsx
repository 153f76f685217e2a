import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $dodBrown, $fieryRed, $mayoEggWhite, $meltyYellow } = primitive.zu;
const STAR =
  'm48 20 6.500 13.500 14.800 2-10.800 10.300 2.700 14.700L48 53.400l-13.200 7.100 2.700-14.700-10.800-10.300 14.800-2Z';

interface MedalProps extends SvgProps {
  isEarned?: boolean;
}

/** A medal on its ribbon; grey until it is earned. */
export const BadgeMedal = ({ isEarned = true, ...svg }: MedalProps) => (
  <Svg width={24} height={24} viewBox="0 0 96 96" {...svg}>
    <Path
      d="m30 58-12 30 15-5 8 12 11-30Zm36 0 12 30-15-5-8 12-11-30Z"
      fill={isEarned ? $fieryRed : '#B8ADA6'}
    />
    <Circle cx={48} cy={42} r={36} fill={isEarned ? $meltyYellow : '#D9D2CC'} />
    <Circle
      cx={48}
      cy={42}
      r={29}
      fill="none"
      stroke={isEarned ? $dodBrown : '#A3978F'}
      strokeWidth={2}
    />
    <Path d={STAR} fill={isEarned ? $dodBrown : '#A3978F'} />
  </Svg>
);

/** Three medals side by side. */
export const AboutBadgesLogo = () => (
  <Svg width={113} height={75} viewBox="0 0 113 75" aria-hidden>
    {[0, 74].map((x) => (
      <G key={x} transform={`translate(${x} 22)`}>
        <Circle cx={19.5} cy={20} r={18} fill={$fieryRed} />
        <Circle cx={19.5} cy={20} r={13} fill="none" stroke={$mayoEggWhite} strokeWidth={1.5} />
        <Path
          d="m19.500 11 2.700 5.500 6 .900-4.400 4.200 1 6-5.300-2.800-5.400 2.800 1-6-4.300-4.200 6-.900Z"
          fill={$mayoEggWhite}
        />
      </G>
    ))}
    <G transform="translate(20.500 0) scale(.75)">
      <Path d="m30 58-12 30 15-5 8 12 11-30Zm36 0 12 30-15-5-8 12-11-30Z" fill={$fieryRed} />
      <Circle cx={48} cy={42} r={36} fill={$meltyYellow} />
      <Path d={STAR} fill={$dodBrown} />
    </G>
  </Svg>
);
