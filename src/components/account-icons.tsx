import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { Box, type BoxProps } from '@/ruv/components/box';
import { resolveValue } from '@/ruv/kit/resolve-value';
import { primitive } from '@/ruv/themes/zu/primitives';

const BROWN = primitive.zu.$dodBrown;
const line = { stroke: BROWN, strokeWidth: 1.8, strokeLinecap: 'round', fill: 'none' } as const;

interface DrawingProps extends BoxProps {
  size?: '$4' | '$6';
  children: ReactNode;
}

/** Rows say in words what their icon shows. */
function Drawing({ size = '$6', children, ...box }: DrawingProps) {
  const length = resolveValue('width', size) as number;
  return (
    <Box aria-hidden {...box}>
      <Svg width={length} height={length} viewBox="0 0 24 24" fill={BROWN}>
        {children}
      </Svg>
    </Box>
  );
}

export const AccountIcon = () => (
  <Drawing>
    <Circle cx={12} cy={7.5} r={4.5} />
    <Path d="M3 21c0-5 4-7.500 9-7.500s9 2.500 9 7.500Z" />
  </Drawing>
);

export const PaymentMethodsIcon = () => (
  <Drawing>
    <Path
      fillRule="evenodd"
      d="M4 4h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V6c0-1.100.900-2 2-2Zm0 2v2h16V6Zm0 5v7h16v-7Z"
    />
  </Drawing>
);

export const PartnershipsIcon = () => (
  <Drawing top="$1">
    <Path d="M1 6.500 5 5v10l-4 1Zm22 0L19 5v10l4 1Z" />
    <Path
      {...line}
      strokeLinejoin="round"
      d="M6 6.500h4.500L12 7.500l1.500-1H18m-6 1L8.500 11c1 1.500 3 1.300 4-.200l1-.800 4.500 4c.800 1-.500 2.200-1.500 1.500m-2-1.500 1.500 1.500c.600 1-.700 2-1.700 1.300l-1.300-1.300 1 1c.500 1-.800 1.800-1.700 1.200L6 14"
    />
  </Drawing>
);

export const RecentOrdersIcon = () => (
  <Drawing>
    <Path
      {...line}
      strokeLinejoin="round"
      d="M4.500 8h15l1 13h-17ZM8.500 10.500V6.500a3.500 3.500 0 0 1 7 0v4"
    />
    <Path {...line} strokeLinejoin="round" d="m9 15.500 2.200 2.200 4-4" />
  </Drawing>
);

export const CommunicationPreferencesIcon = () => (
  <Drawing>
    <Rect {...line} x={2.5} y={5} width={19} height={14} rx={2} />
    <Path {...line} strokeLinejoin="round" d="m3.500 7 8.500 6.500L20.500 7" />
  </Drawing>
);

export const SubmitFeedbackIcon = () => (
  <Drawing>
    <Path {...line} strokeLinejoin="round" d="M3 4.500h18v12.500H11L6.500 21v-4H3Z" />
    <Circle cx={8} cy={10.75} r={1.2} />
    <Circle cx={12} cy={10.75} r={1.2} />
    <Circle cx={16} cy={10.75} r={1.2} />
  </Drawing>
);

/** The spark beside the word "new". */
export const NewBadgeIcon = () => (
  <Drawing size="$4">
    <Path d="M12 2c1 6 4 9 10 10-6 1-9 4-10 10-1-6-4-9-10-10 6-1 9-4 10-10Z" />
  </Drawing>
);
