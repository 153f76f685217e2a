import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';

/** An offer that has just come by a code drops into the list. */
export function AnimatedOfferItem({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => new Animated.Value(-100));
  useEffect(() => {
    const fall = Animated.parallel([
      Animated.timing(opacity, {
        toValue: 1,
        duration: 1000,
        easing: Easing.in(Easing.bounce),
        useNativeDriver: hasNativeDriver,
      }),
      Animated.spring(offset, {
        toValue: 0,
        speed: 1,
        delay: 300,
        useNativeDriver: hasNativeDriver,
      }),
    ]);
    fall.start();
    return () => fall.stop();
  }, [opacity, offset]);
  return (
    <Animated.View style={{ opacity, transform: [{ translateY: offset }] }}>
      {children}
    </Animated.View>
  );
}
