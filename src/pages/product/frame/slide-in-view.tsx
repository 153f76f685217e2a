import { useEffect, useState, type ReactNode } from 'react';
import { Animated, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';

/** Where a step comes from when it slides in. */
export type FlowDirection = 'forward' | 'backward';

/** How long a step takes to appear, in milliseconds. */
const FADE_IN_ANIMATION_DURATION = 700;
const SLIDE_IN_ANIMATION_DURATION = 300;

/** What comes next appears from the right, what came before from the left, each when it mounts. */
export function SlideInView({
  direction,
  style,
  children,
}: {
  /** Without one it is there at once. */
  direction?: FlowDirection;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const { width } = useWindowDimensions();
  const [{ opacity, translateX }] = useState(() => ({
    opacity: new Animated.Value(direction ? 0 : 1),
    translateX: new Animated.Value(direction ? (direction === 'forward' ? width : -width) : 0),
  }));
  useEffect(() => {
    const run = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver });
    const appearance = Animated.parallel([
      run(opacity, 1, FADE_IN_ANIMATION_DURATION),
      run(translateX, 0, SLIDE_IN_ANIMATION_DURATION),
    ]);
    appearance.start();
    return () => appearance.stop();
  }, [opacity, translateX]);
  return (
    <Animated.View style={[style, { opacity, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
