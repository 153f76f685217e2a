import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const { $dodBrown, $fieryRed, $mayoEggWhite, $meltyYellow } = primitive.zu;

const Drawing = ({ size = 24, ...svg }: SvgProps & { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden {...svg} />
);

interface IconProps {
  color?: string;
}

export const Cake = ({ color = $dodBrown }: IconProps) => (
  <Drawing fill={color}>
    <Path d="M12 1.500c1.300 1.400 1.700 2.200 1.700 2.900a1.700 1.700 0 0 1-3.400 0c0-.700.400-1.500 1.700-2.900ZM11.200 7h1.600v3h-1.600Z" />
    <Path d="M5.500 10.500h13A2.500 2.500 0 0 1 21 13v1.600c-1.200 1.400-2.600 1.400-3.800.200-1.600 1.500-3.600 1.500-5.200 0-1.600 1.500-3.600 1.500-5.200 0-1.200 1.200-2.600 1.200-3.800-.200V13a2.500 2.500 0 0 1 2.500-2.500ZM3 17c1.300.700 2.700.600 3.900-.200 1.600 1 3.500 1 5.100 0 1.600 1 3.500 1 5.100 0 1.200.800 2.600.900 3.900.200v4.500H3Z" />
  </Drawing>
);

export const Bell = ({ color = $dodBrown }: IconProps) => (
  <Drawing fill={color}>
    <Path d="M12 2a1.500 1.500 0 0 1 1.500 1.500v.700A6 6 0 0 1 18 10v5l2 2.500V19H4v-1.500L6 15v-5a6 6 0 0 1 4.500-5.800v-.700A1.500 1.500 0 0 1 12 2Zm-2.300 18.500h4.600a2.300 2.300 0 0 1-4.600 0Z" />
  </Drawing>
);

/** A card with a guest's name on it. */
export const SectionIcon = () => (
  <Drawing>
    <Rect x={1.5} y={4} width={21} height={16} rx={3} fill={$fieryRed} />
    <Circle cx={8} cy={10} r={2.6} fill={$mayoEggWhite} />
    <Path d="M3.800 17c0-3 1.800-4 4.200-4s4.200 1 4.200 4Z" fill={$mayoEggWhite} />
    <Path
      d="M14.500 9h5M14.500 12.500h5"
      stroke={$meltyYellow}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
  </Drawing>
);

export const Megaphone = () => (
  <Drawing size={84}>
    <Path d="M7.500 14.500 9 20.500a1.300 1.300 0 0 0 2.500-.600L10.400 15Z" fill={$mayoEggWhite} />
    <Path
      d="M3 9.500h5v5.500H3a1.500 1.500 0 0 1-1.500-1.500V11A1.500 1.500 0 0 1 3 9.500Z"
      fill={$fieryRed}
    />
    <Path d="M8 9.500 17 4v16.500l-9-5.500Z" fill={$meltyYellow} />
    <Path d="M17 9.500a3 3 0 0 1 0 5.500Z" fill={$mayoEggWhite} />
    <Path
      d="m20 7 2-1.500M20.500 12.200H23M20 17.500l2 1.500"
      stroke={$mayoEggWhite}
      strokeWidth={1.3}
      strokeLinecap="round"
    />
  </Drawing>
);
