import Svg, { Path, type SvgProps } from 'react-native-svg';

import { addWithConfig } from '@/ruv/kit/component';

/** The sign of the points currency, for balances and costs. */
function PointsIcon({ width = '32px', height = '32px', fill = '#FFAA00', ...rest }: SvgProps) {
  return (
    <Svg viewBox="0 0 32 32" {...rest} width={width} height={height}>
      <Path
        fill={fill}
        fillRule="evenodd"
        d="M16 1a15 15 0 1 1 0 30 15 15 0 0 1 0-30Zm0 2.600a12.400 12.400 0 1 0 0 24.800 12.400 12.400 0 0 0 0-24.800ZM8 10.500l4.300 3.200L16 8l3.700 5.700 4.300-3.200-1.700 10.700H9.700Z"
      />
    </Svg>
  );
}

export const LoyaltyPointsIcon = addWithConfig(PointsIcon);
export default LoyaltyPointsIcon;
