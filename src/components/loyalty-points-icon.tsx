import Svg, { Path, type SvgProps } from 'react-native-svg';

import { addWithConfig } from '@/ruv/kit/component';
import { resolveValue } from '@/ruv/kit/resolve-value';
import { POINTS_MARK } from '@/ruv/themes/shared/icons';

/** The sign of the points currency, for balances and costs. */
function PointsIcon({ width = '32px', height = '32px', fill = '#FFAA00', ...rest }: SvgProps) {
  return (
    <Svg
      viewBox="0 0 32 32"
      {...rest}
      width={resolveValue('width', width) as number}
      height={resolveValue('height', height) as number}
    >
      <Path fill={fill} fillRule="evenodd" d={POINTS_MARK} />
    </Svg>
  );
}

export const LoyaltyPointsIcon = addWithConfig(PointsIcon);
export default LoyaltyPointsIcon;
