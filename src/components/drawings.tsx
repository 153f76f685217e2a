import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $crunchyGreen, $dodBrown, $fieryRed, $mayoEggWhite, $meltyYellow } = primitive.zu;
const BUN = '#E9A54E';

/** Drawings for places where there is nothing else to show. */
const Drawing = ({ children }: { children: ReactNode }) => (
  <Svg width={96} height={96} viewBox="0 0 96 96" aria-hidden>
    {children}
  </Svg>
);

const fries = (
  <G fill={$meltyYellow} stroke={BUN} strokeWidth={1.5}>
    <Rect x={26} y={16} width={8} height={44} rx={2} transform="rotate(-8 30 60)" />
    <Rect x={37} y={10} width={8} height={50} rx={2} transform="rotate(-3 41 60)" />
    <Rect x={49} y={12} width={8} height={50} rx={2} transform="rotate(3 53 60)" />
    <Rect x={60} y={18} width={8} height={44} rx={2} transform="rotate(9 64 60)" />
  </G>
);
const carton = (
  <Path d="M22 42c14 8 38 8 52 0l-6 42c-.5 3-2 4-5 4H33c-3 0-4.500-1-5-4Z" fill={$fieryRed} />
);

export const FriesSvg = () => (
  <Drawing>
    {fries}
    {carton}
  </Drawing>
);

/** The same fries, without good news. */
export const SadSvg = () => (
  <Drawing>
    {fries}
    {carton}
    <G fill={$mayoEggWhite}>
      <Circle cx={40} cy={62} r={3} />
      <Circle cx={56} cy={62} r={3} />
    </G>
    <Path
      d="M40 76c4-6 12-6 16 0"
      stroke={$mayoEggWhite}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
  </Drawing>
);

/** A cup that fell over. */
export const SpillSvg = () => (
  <Drawing>
    <Path
      d="M6 76c0-10 14-14 26-12 14-6 40-4 48 4 8 8-2 16-16 14-16 6-58 8-58-6Z"
      fill={$dodBrown}
    />
    <G transform="rotate(-14 54 46)">
      <Path d="M26 32 76 26c4 8 4 34 0 42l-50-6c-5-7-5-24 0-30Z" fill={$fieryRed} />
      <Ellipse cx={25} cy={47} rx={7} ry={17} fill={$mayoEggWhite} />
    </G>
  </Drawing>
);

/** A burger in a hand. */
export const ViziraInHandSvg = () => (
  <Drawing>
    <Path d="M16 78c8-16 56-16 64 0v14H16Z" fill="#F3C7A0" />
    <Path d="M20 44c0-17 12-24 28-24s28 7 28 24Z" fill={BUN} />
    <Path d="M16 46c8-5 12 4 20 0s12 4 20 0 14 3 24 0v6H16Z" fill={$crunchyGreen} />
    <Rect x={18} y={52} width={60} height={10} rx={5} fill={$dodBrown} />
    <Path d="M20 62h56c0 8-4 12-11 12H31c-7 0-11-4-11-12Z" fill={BUN} />
    <Path
      d="M22 70c-4 6-4 14 0 20M34 74c-2 5-2 11 0 16M74 70c4 6 4 14 0 20M62 74c2 5 2 11 0 16"
      stroke="#DDA57A"
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
  </Drawing>
);
