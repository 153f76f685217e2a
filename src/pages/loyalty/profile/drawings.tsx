import Svg, { Path, Rect } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $crunchyGreen, $dodBrown } = primitive.zu;
const BUN = '#E9A54E';

export const Burger = () => (
  <Svg width={36} height={36} viewBox="0 0 36 36" aria-hidden>
    <Path d="M4 15C4 8 10 5 18 5s14 3 14 10Z" fill={BUN} />
    <Path d="M3 16c3-2 5 2 8 0s5 2 8 0 5 2 8 0 4 1 6 0v3H3Z" fill={$crunchyGreen} />
    <Rect x={4} y={19} width={28} height={5} rx={2.5} fill={$dodBrown} />
    <Path d="M5 25h26c0 4-2 6-5 6H10c-3 0-5-2-5-6Z" fill={BUN} />
  </Svg>
);

/** An arrow that leaves its frame. */
export const OpenLink = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16" aria-hidden>
    <Path
      d="M6 3H3v10h10v-3M9 2.500h4.500V7M13 3 7.500 8.500"
      fill="none"
      stroke={$dodBrown}
      strokeWidth={1.5}
      strokeLinecap="round"
    />
  </Svg>
);
