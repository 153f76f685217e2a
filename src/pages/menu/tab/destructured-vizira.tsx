import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $crunchyGreen, $dodBrown, $fieryRed, $lightMustard, $mayoEggWhite } = primitive.zu;
const BUN = '#E9A54E';
const SEEDS = [
  [92, 34, -30],
  [118, 22, -10],
  [148, 20, 8],
  [174, 30, 26],
  [132, 40, 0],
  [158, 44, 14],
] as const;

/** A burger taken apart, each layer floating above the next. */
export const DestructuredViziraSvg = () => (
  <Svg width="100%" height={220} viewBox="0 0 264 220" aria-hidden>
    <Path d="M62 62c0-34 30-54 70-54s70 20 70 54c0 5-4 8-9 8H71c-5 0-9-3-9-8Z" fill={BUN} />
    <G fill={$mayoEggWhite}>
      {SEEDS.map(([x, y, turn]) => (
        <Ellipse key={x} cx={x} cy={y} rx={5} ry={3} transform={`rotate(${turn} ${x} ${y})`} />
      ))}
    </G>
    <Path
      d="M58 88c10-8 20 6 30-1s20 7 30 0 20 7 30 0 20 7 30 0 18 4 28 1c2 8-4 12-12 11H70c-9 1-15-3-12-11Z"
      fill={$crunchyGreen}
    />
    <G fill={$fieryRed}>
      <Rect x={74} y={110} width={54} height={10} rx={5} />
      <Rect x={136} y={110} width={54} height={10} rx={5} />
    </G>
    <Path d="M62 132h140l-34 12-14 10-16-10Z" fill={$lightMustard} />
    <Rect x={60} y={160} width={144} height={18} rx={9} fill={$dodBrown} />
    <Path d="M64 190h136c0 14-8 22-22 22H86c-14 0-22-8-22-22Z" fill={BUN} />
  </Svg>
);
