import type { ReactNode } from 'react';
import Svg, { Circle } from 'react-native-svg';

import { Center } from '@/ruv/components/box';

interface Props {
  /** px, as the stroke. */
  size: number;
  strokeWidth: number;
  bgColor: string;
  pgColor: string;
  progressPercent: number;
  children: ReactNode;
}

/** A ring that fills clockwise from the top, around its content. */
export function CircularProgress({
  size,
  strokeWidth,
  bgColor,
  pgColor,
  progressPercent,
  children,
}: Props) {
  const centre = size / 2;
  const radius = (size - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;
  const ring = { cx: centre, cy: centre, r: radius, strokeWidth, fill: 'none' } as const;
  return (
    <Center width={`${size}px`} height={`${size}px`}>
      <Svg width={size} height={size} style={{ position: 'absolute' }}>
        <Circle {...ring} stroke={bgColor} />
        <Circle
          {...ring}
          stroke={pgColor}
          strokeDasharray={[circumference, circumference]}
          strokeDashoffset={(circumference * (100 - progressPercent)) / 100}
          strokeLinecap="round"
          transform={`rotate(-90 ${centre} ${centre})`}
        />
      </Svg>
      {children}
    </Center>
  );
}
