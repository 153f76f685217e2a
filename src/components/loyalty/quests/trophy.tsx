import Svg, { Path, type SvgProps } from 'react-native-svg';

import { addWithConfig } from '@/ruv/kit/component';
import { primitive } from '@/ruv/themes/zu/primitives';

/** A cup with two handles, on its foot. */
const CUP =
  'M4.500 1.500h7v1.300h2.700c0 3.200-1.300 5.200-3.400 5.700-.5.900-1.200 1.500-2 1.800v1.900h2.300v2.300H4.900v-2.300h2.300v-1.900c-.8-.3-1.500-.9-2-1.800C3.100 8 1.800 6 1.800 2.800h2.700Zm0 2.600H3.200c.2 1.200.6 2.100 1.300 2.600Zm7 0v2.600c.7-.5 1.100-1.400 1.300-2.600Z';

function TrophyIcon({ width = 16, height = 16, fill = primitive.zu.$dodBrown, ...svg }: SvgProps) {
  return (
    <Svg viewBox="0 0 16 16" width={width} height={height} aria-hidden {...svg}>
      <Path d={CUP} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}

export const Trophy = addWithConfig(TrophyIcon);
