import Svg, { Circle, Path } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

export const CircularWarningIcon = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40" aria-hidden>
    <Circle cx={20} cy={20} r={20} fill={primitive.zu.$dasquinOrange} />
    <Path d="M20 11v10" stroke="white" strokeWidth={4} strokeLinecap="round" />
    <Circle cx={20} cy={28} r={2.5} fill="white" />
  </Svg>
);
