import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';

interface Props {
  children: ReactNode;
  animate?: boolean;
  /** Milliseconds. */
  duration?: number;
}

/** Lets its children grow into their place. */
export function ZoomInView({ children, animate = true, duration = 300 }: Props) {
  const [scale] = useState(() => new Animated.Value(animate ? 0 : 1));
  useEffect(() => {
    Animated.timing(scale, {
      toValue: 1,
      duration,
      easing: Easing.ease,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [scale, duration]);
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}
