import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $dodBrown, $fieryRed, $mayoEggWhite, $meltyYellow } = primitive.zu;

/** A cup that fell over, and what was in it: the picture of every error page. */
export function Icon() {
  return (
    <Svg width={172} height={192} viewBox="0 0 172 192" aria-hidden>
      <Defs>
        <LinearGradient id="spill-soda" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#8A4A2C" />
          <Stop offset="1" stopColor={$dodBrown} />
        </LinearGradient>
      </Defs>
      <Ellipse cx={88} cy={164} rx={80} ry={16} fill={$dodBrown} opacity={0.12} />
      <Path
        d="M18 150c-10-12 4-24 20-23 4-12 24-16 36-8 18-8 44-5 50 6 16-3 34 4 32 17-2 16-26 20-44 18-14 8-40 8-52 1-16 4-34 1-42-11Z"
        fill="url(#spill-soda)"
      />
      <Path
        d="M34 139c8-6 18-6 26-4M104 148c10 2 22 0 30-5"
        stroke="#C98A66"
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
      <G transform="rotate(-14 104 96)">
        <Path d="M50 66 136 56c6 12 6 62 0 74l-86-10c-8-10-8-44 0-54Z" fill={$fieryRed} />
        <Path
          d="M72 63.5 92 61c4 12 4 50 0 64l-20-2.400c4-12 4-47 0-59.100Z"
          fill={$mayoEggWhite}
        />
        <Path
          d="M108 59.2 124 57.400c5 12 5 58 0 71l-16-1.800c5-14 5-54 0-67.400Z"
          fill={$mayoEggWhite}
        />
        <Ellipse cx={49} cy={93} rx={11} ry={32} fill={$mayoEggWhite} />
        <Ellipse cx={49} cy={93} rx={7} ry={26} fill="url(#spill-soda)" />
        <Path
          d="M47 92C30 84 18 74 10 58l-9-3"
          stroke={$meltyYellow}
          strokeWidth={6}
          fill="none"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={100} cy={93} r={13} fill={$meltyYellow} />
        <Path
          d="M94 92.500v-4M106 92.500v-4M94 100c3-4 9-4 12 0"
          stroke={$dodBrown}
          strokeWidth={2.6}
          fill="none"
          strokeLinecap="round"
        />
      </G>
      <G fill="#E9F3F6" stroke="#BCD3DA" strokeWidth={1.5}>
        <Path d="m34 150 14-5 6 11-13 6Z" />
        <Path d="m120 138 13 1-1 12-13-1Z" />
      </G>
      <G fill={$dodBrown}>
        <Circle cx={14} cy={120} r={4} />
        <Circle cx={24} cy={108} r={2.6} />
        <Circle cx={158} cy={126} r={3.4} />
      </G>
    </Svg>
  );
}
