import { useState, type ReactNode } from 'react';
import { Animated, type ViewProps } from 'react-native';

import { makeRuvComponent } from '@/ruv/kit/component';

import { useAnimatedSwitch } from './use-animated-switch';

const DEGREES_PER_SECOND = 800;

interface Rotation {
  isRotated: boolean;
  fromDeg: number;
  toDeg: number;
}

export function useRotateAnimation({ isRotated, fromDeg, toDeg }: Rotation) {
  const duration = (Math.abs(toDeg - fromDeg) / DEGREES_PER_SECOND) * 1000;
  const value = useAnimatedSwitch(isRotated, duration);
  const [rotateData] = useState(() =>
    value.interpolate({ inputRange: [0, 1], outputRange: [`${fromDeg}deg`, `${toDeg}deg`] }),
  );
  return rotateData;
}

type RotatingViewProps = Partial<Rotation> & Omit<ViewProps, 'style'> & { children?: ReactNode };

function RotatingView({
  isRotated = false,
  fromDeg = 0,
  toDeg = 180,
  children,
  ...view
}: RotatingViewProps) {
  const rotate = useRotateAnimation({ isRotated, fromDeg, toDeg });
  return (
    <Animated.View {...view} style={{ transform: [{ rotate }] }}>
      {children}
    </Animated.View>
  );
}

/** Turns what it holds: a chevron that opens, a plus that becomes a cross. */
export const RotateAnimatedView = makeRuvComponent(RotatingView);
