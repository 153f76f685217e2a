import Svg, { Circle, G, Path } from 'react-native-svg';

import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { primitive } from '@/ruv/themes/zu/primitives';
import { POINTS_MARK } from '@/ruv/themes/shared/icons';

/** On what earns more points. */
export const MenuAcceleratorBadgeSvg = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill={primitive.zu.$mirelColor} />
    <G transform="translate(4 4) scale(0.5)">
      <Path fill={primitive.zu.$dodBrown} fillRule="evenodd" d={POINTS_MARK} />
    </G>
  </Svg>
);

/** Says on it how many, so that it has no mark of its own. */
export const MenuAcceleratorBadgeBigSvg = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={20} fill={primitive.zu.$mirelColor} />
    <Circle cx={20} cy={20} r={17} fill="none" stroke={primitive.zu.$mayoEggWhite} />
  </Svg>
);

/** Beside words about points. */
export const MenuAcceleratorMirelSvg = () => <LoyaltyPointsIcon width="16px" height="16px" />;
